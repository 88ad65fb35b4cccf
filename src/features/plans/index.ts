export { markFamilyMemberDotSeen, useFamilyMemberDot } from './entry-point-check/family-member-dot';
export { useCheckFamilyMemberNewEntryPointAvailability } from './entry-point-check/use-check-availability';
export {
  AddFamilyMemberNotification,
  type NotificationHandle,
} from './family-member/add-family-member-notification';
export { baseExperimentEvent } from './family-member/journeys';
export {
  FamilyMemberNotificationProvider,
  useFamilyMemberNotification,
} from './family-member/provider';
export {
  useFamilyMemberNotificationConfig,
  useUpdateFamilyMemberNotification,
} from './family-member/use-notification-config';
export { JourneyValues } from './family-member/values';
export {
  familyMemberReducer,
  fmNewEntryPointAvailable,
  fmShouldHiddenSuspendedFeedback,
  fmShouldShowAddFamilyMemberNotification,
  fmShowFamilyMemberDot,
  setVariables,
} from './family-member-slice';
export { ExploreEligibilityOfferDocument } from './offer-button/documents.generated';
export { OfferDetailsButton } from './offer-button/offer-details-button';
export {
  addLastVisitedFacilityId,
  lastVisitedFacilitiesSlice,
} from './recommendation/last-visited-facilities';
export { RecommendationPreview } from './recommendation/preview/recommendation-preview';
export { DEFAULT_EVENT_PARAMS, PageViewTracker, selectPlan } from './recommendation/tracking';
export {
  useIntentBasedPlanRecommendation,
  useRecommendationPreviewQuery,
} from './recommendation/use-recommendation';
export { useUserAccount } from './suspended/use-user-account';
