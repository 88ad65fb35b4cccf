export type { DecliningUsageDetails } from './declining-usage/types';
export {
  FeedbackSnackbar,
  FeedbackSnackbarProvider,
  useFeedbackSnackbarContext,
} from './feedback-snackbar/feedback-snackbar';
export {
  decliningUsageReducer,
  hasPendingPushDecliningUsage,
  hasPendingPushRating,
  hasPendingPushWhatsNext,
  ratingsReducer,
  SET_PENDING_PUSH_DECLINING_USAGE,
  SET_PENDING_PUSH_RATING,
  SET_PENDING_PUSH_WHATS_NEXT,
  setPendingPushDecliningUsage,
  setPendingPushRating,
  setPendingPushWhatsNext,
  whatsNextReducer,
} from './pending-pushes';
export { RatePartnerType } from './ratings/rate-partner-type';
export type { RatedPartnerDetails, RatingsParams } from './ratings/types';
export { SelectActivitiesContainer } from './select-activities/card/container';
export { STORE_REVIEW_FLOW } from './store-review/context';
export { StoreReviewBottomSheetExperiment } from './store-review/experiment';
export { StoreReviewProvider } from './store-review/provider';
export { useWhatsNextV2 } from './whats-next/newer/use-whats-next-v2';
export { useWhatsNext } from './whats-next/older/use-whats-next';
