/**
 * Sorts a caught value of any shape into network failure, timeout or neither. One function decides
 * by type, then message, then the nested networkError, and the predicates at the end only compare
 * its result.
 */
export const NETWORK_ERROR = 'NETWORK_ERROR';

type ErrorClass = 'network' | 'timeout' | false;

/**
 * Messages must match in full: a longer text around one of these gives false.
 */
const classByMessage: Readonly<Record<string, ErrorClass>> = {
  'Network error: Network request failed': 'network',
  'Network request failed': 'network',
  no_internet_custom_alert: 'network',
  '[RefreshTokenError] INTERNET_UNREACHEABLE': 'network',
  'Timeout exceeded': 'timeout',
  'Network request timed out': 'timeout',
};

const networkCodes: ReadonlySet<unknown> = new Set([
  'UNKOWN_NETWORK_ERROR',
  'INTERNET_UNREACHEABLE',
]);

function isObject(x: unknown): x is object {
  return typeof x === 'object' && x !== null;
}

export function hasErrorMessage(x: unknown): x is { message: string } {
  return isObject(x) && 'message' in x && typeof x.message === 'string';
}

export function hasErrorType(x: unknown): x is { type: unknown } {
  return isObject(x) && 'type' in x;
}

export function hasNetworkErrorProperty(
  x: unknown,
): x is { networkError: { statusCode?: unknown; type?: unknown; code?: unknown } } {
  return isObject(x) && 'networkError' in x && isObject(x.networkError);
}

/** A text message decides alone, whatever else the error carries. */
export function checkForTimeoutOrNetworkError(error: unknown): ErrorClass {
  if (hasErrorType(error) && error.type === NETWORK_ERROR) return 'network';
  if (hasErrorMessage(error)) {
    // An own-property check keeps a message such as "toString" from finding what the object
    // inherits.
    return Object.hasOwn(classByMessage, error.message)
      ? (classByMessage[error.message] ?? false)
      : false;
  }
  if (!hasNetworkErrorProperty(error)) return false;
  const { statusCode, type, code } = error.networkError;
  // The status goes first: a 408 is a timeout even if the type or code beside it names a network
  // error.
  if (statusCode === 408) return 'timeout';
  return type === NETWORK_ERROR || networkCodes.has(code) ? 'network' : false;
}

export function isNetworkError(error: unknown) {
  return checkForTimeoutOrNetworkError(error) === 'network';
}

export function isTimeoutError(error: unknown) {
  return checkForTimeoutOrNetworkError(error) === 'timeout';
}

/**
 * Both class names pass, since only false means neither.
 */
export function isNetworkErrorOrTimeout(error: unknown) {
  return checkForTimeoutOrNetworkError(error) !== false;
}
