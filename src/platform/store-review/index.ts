import * as kit from 'expo-store-review';
import type { InAppReview } from './types';

export type * from './types';

/**
 * Never answers "CANCELED", because neither store tells whether its dialog was shown or what the
 * member did.
 */
export const InAppReviewModule: InAppReview = {
  async requestReview(isRehearsal) {
    if (isRehearsal) return 'SUCCESS';
    if (!(await kit.isAvailableAsync())) return 'FAILURE';
    await kit.requestReview();
    return 'SUCCESS';
  },
};
