export { markFamilyMemberDotSeen, useFamilyMemberDot } from './entry-point-check/family-member-dot';
export { useCheckFamilyMemberNewEntryPointAvailability } from './entry-point-check/use-check-availability';
export {
  type FamilyMemberDots,
  familyMemberReducer,
  fmNewEntryPointAvailable,
  fmShouldHiddenSuspendedFeedback,
  fmShouldShowAddFamilyMemberNotification,
  fmShowFamilyMemberDot,
  setVariables,
} from './family-member-slice';
export { OfferDetailsButton } from './offer-button/offer-details-button';
export { useUserAccount } from './suspended/use-user-account';
