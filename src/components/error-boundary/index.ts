export {
  ERROR_CAUSES,
  ERROR_COPIES,
  ErrorBoundaryFallback,
  type ErrorCause,
  type FallbackProps,
  NetworkOrUnknownErrorAlert,
} from './error-alert';
export { JOURNEYS, OWNERS } from './owners';
export {
  safelySetContextRouteParams,
  safelySetCustomTags,
  safelySetScopeTags,
} from './report-scope';
export { errorBoundaryTrackingParams } from './tracking-params';
export { type ErrorBoundaryOptions, withErrorBoundary } from './with-error-boundary';
