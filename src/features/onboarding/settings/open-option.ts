import { keycloak } from '@/session/identity';
import { NavigationService } from '@/shell/navigation-service';
import type { Option } from './section-option';

export function openOption(action: Option['action']): void {
  if (action.__typename === 'SettingsIdentityPage') {
    keycloak.openUrlID(action.urlId);
    return;
  }
  if (action.__typename === 'SettingsScreen') {
    const params = typeof action.params === 'object' ? (action.params ?? {}) : {};
    NavigationService.navigate({ name: action.screen, params });
    return;
  }
  NavigationService.navigate({
    name: 'Webview',
    params: { url: action.url, transition: 'modal' },
  });
}
