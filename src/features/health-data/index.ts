export { GoogleFitWidget } from './google-fit/google-fit-widget';
export { HealthDataSync } from './on-boot/health-data-sync';
export { type SyncDataFeedbackRecord, useChallengeSyncDataFeedback } from './page-sync/feedback';
export { useChallengeHealthData } from './page-sync/use-challenge-health-data';
export { consent } from './permission/consent';
export { useActivityPermission } from './permission/use-activity-permission';
export {
  useHealthDataPermission,
  useHealthPermissionAlert,
} from './permission/use-health-data-permission';
export { isGoogleFitAvailable } from './steps/availability';
export { DOWNLOAD_GOOGLE_FIT_TRACES, HEALTH_DATA_TRACES, LOGIN_GOOGLE_FIT_TRACES } from './traces';
