import { fakeDevice, noteRequest } from '../fake-device/index.web';
import type { InAppReview } from './types';

export type * from './types';

/** A page is in no store. It does what a store often does: it shows nothing and says it went well. */
export const InAppReviewModule: InAppReview = {
  async requestReview() {
    noteRequest('store-review');
    const { storeReview = 'SUCCESS' } = fakeDevice();
    if (storeReview === 'failing') throw new Error('The store does not answer');
    return storeReview;
  },
};
