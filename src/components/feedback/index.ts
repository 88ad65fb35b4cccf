export { Button, ButtonContent, ButtonText } from './buttons';
export {
  COPIES,
  copyFor,
  type FeedbackContent,
  handleCustomError,
  handleNetworkError,
  handleTimeoutError,
  handleUnknownError,
  translateFeedback,
} from './error-contents';
export { FailedToLoad } from './failed-to-load';
export { Feedback } from './feedback';
export { FeedbackAlert } from './feedback-alert';
export { FeedbackPage } from './feedback-page';
export {
  buildFeedbackContent,
  feedbackErrorType,
  handleGenericError,
} from './tracked-error-contents';
export { type Failed, useFailedScreen, useFailureScreen, type WaysOut } from './use-failure-screen';
export type { FailureHandlers } from './use-frontdoor-custom-error';
export { useFrontdoorCustomError } from './use-frontdoor-custom-error';
