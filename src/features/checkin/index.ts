export { useNavigateToCheckInSteps } from './activities/use-navigate-to-check-in-steps';
export { useCheckInBooking } from './booked/use-check-in-booking';
export { useNavigateToClassSlotDetails } from './booked/use-navigate-to-class-slot-details';
export { composeAttendanceFingerprint } from './core/fingerprint';
export { type ErrorAction, handleFeedback } from './core/handle-feedback';
export { storeLastValidPosition } from './core/last-valid-position';
export {
  isApproximate,
  isLocationRefused,
  trackPosition,
  useCheckInLocation,
} from './core/location';
export {
  CHECK_IN_BOOKING_ORIGIN,
  CHECK_IN_STEPS_ORIGIN,
  CHECK_IN_STEPS_TRACE_ORIGIN,
} from './core/origins';
export {
  checkinWalkinDataTracker,
  useDefaultTrackings,
  useUserTrackerData,
} from './core/tracker-data';
export { useFeedback } from './core/use-feedback';
export { useCheckInRequirementsValidation } from './requirements/use-requirements-validation';
export { type TicketNews, useTicketNews } from './state/latest-ticket';
