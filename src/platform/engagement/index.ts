import { collect } from '../collector';
import type { Engagement } from './types';

export type * from './types';

let enabled = false;

/** Sends a record only while the service is configured and not switched off. */
function report(record: Record<string, unknown>) {
  if (enabled) collect('user', { service: 'engagement', ...record });
}

export const engagement: Engagement = {
  configure(apiKey, userId) {
    enabled = apiKey !== '';
    if (userId) report({ userId });
  },
  disable() {
    report({ disabled: true });
    enabled = false;
  },
  changeUser: (userId) => report({ userId }),
  setCustomAttribute: (name, value) => report({ attribute: name, value }),
  setPushSubscription: (type) => report({ pushSubscription: type }),
  registerPushToken: (token) => report({ pushToken: token }),
};
