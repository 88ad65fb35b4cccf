/*
 * Makes the tracking functions of the review sheet from event names, so that they share one
 * payload shape.
 */
import { trackEvent } from '@/shell/reporting';
import { STORE_REVIEW_TYPE, type StoreReviewFlow } from './context';

/**
 * The name is bound first and the flow comes later, which lets the sheet pass these functions
 * around uncalled. With `CHECK_IN`, the payload is that flow and the type `IN_APP`.
 */
const event = (name: string) => (flow: StoreReviewFlow) =>
  trackEvent(name, { flow, type: STORE_REVIEW_TYPE.IN_APP });

export const StoreReviewTracking = {
  trackModalOpen: event('store_review_view'),
  trackRatePress: event('store_review_rate_press'),
  trackInAppReviewSuccess: event('store_review_success'),
  trackInAppReviewFailure: event('store_review_failure'),
  trackInAppReviewCanceled: event('store_review_canceled'),
  trackInAppReviewUnknown: event('store_review_unknown'),
  trackInAppReviewError: event('store_review_error'),
  trackNotNowPress: event('store_review_not_now_press'),
  trackModalClosePress: event('store_review_close'),
  trackModalDismiss: event('store_review_dismiss'),
};
