import { keycloak } from '@/session/identity';
import { trackRouteNavigationStarted } from '@/shell/navigation-service';
import type { PathHandler } from './types';

/** Opens a page of the identity server, named by its id. */
export const urlIdWithActionToken: PathHandler = {
  path: /^\/url-id-with-action-token\/*\?.*url-id=(.*?)(?:&|$)/,
  async callback({ match: [, urlId = ''] }) {
    await keycloak.openUrlID(urlId);
    trackRouteNavigationStarted({
      screen: 'KeycloakOpenUrlID',
      type: 'url-id-with-action-token',
    });
  },
};
