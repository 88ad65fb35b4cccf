import * as kit from 'expo-store-review';
import type { InAppReview } from './types';

export type * from './types';

/** Neither store tells whether it showed its dialog or what the member did: none is "CANCELED". */
export const InAppReviewModule: InAppReview = {
  async requestReview(isRehearsal) {
    if (isRehearsal) return 'SUCCESS';
    if (!(await kit.isAvailableAsync())) return 'FAILURE';
    await kit.requestReview();
    return 'SUCCESS';
  },
};
