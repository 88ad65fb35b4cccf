export {
  ErrorBoundaryFallback,
  type FallbackProps,
  NetworkOrUnknownErrorAlert,
} from './error-alert';
export { ERROR_CAUSES, ERROR_COPIES, getErrorCause } from './error-copies';
export { JOURNEYS, OWNERS } from './owners';
export {
  safelySetContextRouteParams,
  safelySetCustomTags,
  safelySetScopeTags,
} from './report-scope';
export { errorBoundaryTrackingParams } from './tracking-params';
export { WhatCanBeDrawn } from './what-can-be-drawn';
export { withErrorBoundary } from './with-error-boundary';
