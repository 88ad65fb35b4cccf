import { createExperimentClient, type ExperimentDecision } from '@/platform/experiments';
import { ENVS } from '@/shell/config';
import { getRecord, set } from '@/shell/storage';

export const OPTIMIZELY_UPDATE_INTERVAL = 1_800_000;

export type ExperimentAttributes = Readonly<Record<string, unknown>>;

export interface ExperimentUser {
  id: string;
  attributes: ExperimentAttributes;
}

const profileKey = (userId: string) => `experiment-profile/${userId}`;

const service = createExperimentClient({
  sdkKey: ENVS.OPTIMIZELY_SDK_KEY ?? '',
  datafileRefreshMs: OPTIMIZELY_UPDATE_INTERVAL,
  userProfileStore: {
    lookup: (userId) => getRecord(profileKey(userId)) ?? null,
    save: (profile) => set(profileKey(profile.user_id), profile),
  },
});

let user: ExperimentUser | undefined;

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
    if (!user) return { enabled: false, variationKey: null, ruleKey: null };
    return service.createUser(user.id, { ...user.attributes, ...attributes }).decide(flagKey);
  },

  trackEvent(name: string, tags?: Record<string, unknown>) {
    if (user) service.createUser(user.id, user.attributes).trackEvent(name, tags);
  },

  onUpdate: service.onUpdate,
};
