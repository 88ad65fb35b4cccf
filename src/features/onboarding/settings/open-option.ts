import { keycloak } from '@/session/identity';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import type { Option } from './section-option';

/** What a press on an option does. Undefined if this version of the app can't do it. */
export function openerOf(action: Option['action']): (() => void) | undefined {
  switch (action.__typename) {
    case 'SettingsIdentityPage':
      return () => keycloak.openUrlID(action.urlId);
    case 'SettingsScreen': {
      const destination = toDestination(action.screen, action.params);
      return destination && (() => NavigationService.navigate(destination));
    }
    case 'SettingsWebPage':
      return () =>
        NavigationService.navigate({
          name: 'Webview',
          params: { url: action.url, transition: 'modal' },
        });
    default:
      return undefined;
  }
}
