import { buildConstants } from '../build-constants';
import { collect } from '../collector';
import { getInstallationId } from '../installation';
import type { Analytics } from './types';

export type * from './types';

/** Whether analytics is set up. It is from the start if the build has the service's address. */
let created = Boolean(buildConstants.COLLECT_URL);

export const analytics: Analytics = {
  hasDefaultApp: () => created,
  async createDefaultApp() {
    created = true;
  },
  async logEvent(name, params) {
    if (name === 'screen_view') collect('view', { name: params.firebase_screen, params });
    else collect('event', { name, params });
  },
  async setUserId(id) {
    collect('user', { service: 'analytics', userId: id });
  },
  async setUserProperties(properties) {
    collect('user', { service: 'analytics', properties });
  },
  getAppInstanceId: async () => getInstallationId(),
  crashLog: {
    async setUserId(id) {
      collect('user', { service: 'crash-log', userId: id });
    },
    async setAttributes(attributes) {
      collect('user', { service: 'crash-log', attributes });
    },
    log: (message) => collect('error', { service: 'crash-log', message }),
  },
};
