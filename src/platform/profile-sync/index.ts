import { collect } from '../collector';
import type { ProfileSync } from './types';

export type * from './types';

export const profileSync: ProfileSync = {
  async enableExternalSourcesSync({ environment }) {
    collect('user', { service: 'profile-sync', enabled: true, environment });
  },
  async disableExternalSourcesSync() {
    collect('user', { service: 'profile-sync', enabled: false });
  },
};
