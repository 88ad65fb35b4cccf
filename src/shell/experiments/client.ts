import { createExperimentClient, type ExperimentDecision } from '@/platform/experiments';
import { ENVS } from '@/shell/config';
import { storage } from '@/shell/storage';

export const OPTIMIZELY_UPDATE_INTERVAL = 1_800_000;

export type ExperimentAttributes = Readonly<Record<string, unknown>>;

export interface ExperimentUser {
  id: string;
  attributes: ExperimentAttributes;
}

const service = createExperimentClient({
  sdkKey: ENVS.OPTIMIZELY_SDK_KEY ?? '',
  datafileRefreshMs: OPTIMIZELY_UPDATE_INTERVAL,
  userProfileServiceOptions: {
    get: (key) => storage.getString(key),
    set: (key, value) => storage.set(key, value),
  },
});

let user: ExperimentUser | undefined;
let updates = 0;

service.onUpdate(() => {
  updates += 1;
});

export const notEnabled: ExperimentDecision = { enabled: false, variationKey: null };

/** The app's one client of the experiment service. */
export const experimentClient = {
  /** Absent until the signed-in area knows who the member is. */
  getUserContext() {
    const current = user;
    return current && { id: current.id, getAttributes: () => current.attributes };
  },

  setUser(next: ExperimentUser | undefined) {
    user = next;
    if (next) service.createUser(next.id, next.attributes);
  },

  /** The given attributes win over the user's own. */
  decide(flagKey: string, attributes: ExperimentAttributes = {}): ExperimentDecision {
    if (!user) return notEnabled;
    return service.createUser(user.id, { ...user.attributes, ...attributes }).decide(flagKey);
  },

  trackEvent(name: string, tags?: Record<string, unknown>) {
    if (user) service.createUser(user.id, user.attributes).trackEvent(name, tags);
  },

  /** How often the service's data has arrived. */
  getUpdates: () => updates,

  onUpdate: service.onUpdate,
};
