/*
 * Lets a screen ask the shared context for a review once its condition holds. For the experiment,
 * the config picks the flow that may ask and the delay, and the component renders nothing.
 */
import { use } from 'react';
import { useWhen } from '@/components/hooks';
import { useConfig } from '@/store';
import { type ReviewRequest, STORE_REVIEW_FLOW, StoreReviewContext } from './context';

/**
 * A config value that isn't listed gives undefined, which equals no flow, so nothing is requested.
 */
const STORE_REVIEW_EXPERIMENT_VARIANT: ReadonlyMap<unknown, string> = new Map([
  ['booking', STORE_REVIEW_FLOW.BOOKING],
  ['checkin', STORE_REVIEW_FLOW.CHECK_IN],
]);

type Wish = ReviewRequest & { canRequest: boolean };

export function useStoreReview({ canRequest, ...request }: Wish) {
  const { isEnabled, requestReview } = use(StoreReviewContext);
  // The first request sets `isEnabled`, which stops later ones.
  useWhen(canRequest && !isEnabled, () => requestReview(request));
}

/**
 * Requests a review when `canRequest` becomes true, if the experiment has chosen this screen for
 * it.
 */
export function StoreReviewBottomSheetExperiment({ canRequest, ...request }: Wish) {
  const flow = STORE_REVIEW_EXPERIMENT_VARIANT.get(useConfig('storeReviewExperimentVariant'));
  const timeout = Number(useConfig('storeReviewExperimentTimeoutInMs'));
  useStoreReview({ ...request, timeout, canRequest: canRequest && flow === request.flow });
  return null;
}
