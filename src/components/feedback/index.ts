export { Button, ButtonContent, ButtonText } from './buttons';
export {
  COPIES,
  type FeedbackContent,
  handleCustomError,
  handleNetworkError,
  handleTimeoutError,
  handleUnknownError,
  translateFeedback,
} from './error-contents';
export { Feedback } from './feedback';
export { FeedbackAlert } from './feedback-alert';
export {
  buildFeedbackContent,
  feedbackErrorType,
  handleGenericError,
} from './tracked-error-contents';
