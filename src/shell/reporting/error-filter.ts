import { LinkError } from '@apollo/client/errors';
import type { ErrorEvent } from '@/platform/error-reports';
import { trackEvent } from './tracking';

/** Failures of the member's network: expected, and too many to be worth a report. */
const knownNetworkFailures = new Set([
  'Timeout exceeded',
  '[RefreshTokenError] UNKOWN_NETWORK_ERROR',
  '[RefreshTokenError] INTERNET_UNREACHEABLE',
  'Network request failed',
]);

const isKnownNetworkFailure = ({ name, message }: Error) =>
  knownNetworkFailures.has(message) || message === `${name}: Network request failed`;

/** Drops the known failures of GraphQL operations; the same failure of another request is sent. */
export function filterErrorEvent(
  event: ErrorEvent,
  hint: { originalException?: unknown },
): ErrorEvent | null {
  const thrown = hint.originalException;
  if (!(thrown instanceof Error && LinkError.is(thrown) && isKnownNetworkFailure(thrown))) {
    return event;
  }
  trackEvent('sentry_discarded_error', { error_name: thrown.name, error_message: thrown.message });
  return null;
}
