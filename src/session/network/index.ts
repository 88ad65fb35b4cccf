export {
  checkForTimeoutOrNetworkError,
  hasErrorMessage,
  hasErrorType,
  hasNetworkErrorProperty,
  isNetworkError,
  isNetworkErrorOrTimeout,
  isTimeoutError,
  NETWORK_ERROR,
} from './classifiers';
export { default as constants, PERSISTED_COOKIES, UTM_MEDIUM, UTM_SOURCE } from './constants';
export { exchangeWithin } from './exchange-within';
export { callIfConnected, hasConnection, networkError } from './gate';
export { useCall } from './use-call';
