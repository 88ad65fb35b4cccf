import { keycloak } from '@/session/identity';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import type { Option } from './section-option';

export function openOption(action: Option['action']): void {
  if (action.__typename === 'SettingsIdentityPage') {
    keycloak.openUrlID(action.urlId);
    return;
  }
  if (action.__typename === 'SettingsScreen') {
    const destination = toDestination(action.screen, action.params);
    if (destination) NavigationService.navigate(destination);
    return;
  }
  NavigationService.navigate({
    name: 'Webview',
    params: { url: action.url, transition: 'modal' },
  });
}
