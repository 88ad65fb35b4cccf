import { fakeDevice, noteRequest } from '../fake-device/index.web';
import type { InAppReview } from './types';

export type * from './types';

/** Shows nothing and reports success, as a store often does, because a page is in no store. */
export const InAppReviewModule: InAppReview = {
  async requestReview() {
    noteRequest('store-review');
    const { storeReview = 'SUCCESS' } = fakeDevice();
    if (storeReview === 'failing') throw new Error('The store does not answer');
    return storeReview;
  },
};
