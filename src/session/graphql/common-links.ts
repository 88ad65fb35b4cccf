import { ApolloLink } from '@apollo/client/link';
import { RetryLink } from '@apollo/client/link/retry';
import { defer, finalize, Observable, takeUntil, tap, throwError, timeout } from 'rxjs';
import { errorReports } from '@/platform/error-reports';
import { constants } from '@/session/network';
import { tokenStore } from '@/session/tokens';
import { PerformanceTraces } from '@/shell/helpers';
import { link as bffLink } from './bff';
import { link as frontdoorLink } from './frontdoor';
import { isForFrontdoor } from './gateway';
import type { LinkStore } from './link-store';

const signOut = new Observable<void>((subscriber) => tokenStore.onRemove(() => subscriber.next()));

/**
 * Stops requests that are running when the member signs out. A late answer would fill the emptied
 * cache again, and a retry would be sent in the name of the next member.
 */
export const sessionLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(takeUntil(signOut)),
);

/** Times an operation under the name that its caller gave. */
export const traceRequestMiddleware = new ApolloLink((operation, forward) => {
  const { trace } = operation.getContext();
  if (!trace) return forward(operation);
  return defer(() => {
    PerformanceTraces.startTracing(trace);
    return forward(operation);
  }).pipe(finalize(() => PerformanceTraces.stopTracing(trace)));
});

/** Adds each operation to the breadcrumbs of the next error report. */
export const sentryLink = new ApolloLink((operation, forward) => {
  const leave = (level: 'info' | 'error', data?: Record<string, unknown>) =>
    errorReports.addBreadcrumb({
      category: 'graphql',
      level,
      message: operation.operationName,
      data,
    });
  return defer(() => {
    leave('info');
    return forward(operation);
  }).pipe(tap({ error: (error) => leave('error', { error: String(error) }) }));
});

/** Tries after the first one, for the queries that a screen can't do without: `context.retry`. */
export const QUERY_RETRY = 3;

export const retryLink = new RetryLink({
  delay: { initial: 100, max: Number.POSITIVE_INFINITY, jitter: true },
  attempts: (failedTries, operation) => failedTries <= (operation.getContext().retry ?? 0),
});

export const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({
      first: constants.DEFAULT_REQUESTS_TIMEOUT,
      with: () => throwError(() => new Error('Timeout exceeded')),
    }),
  ),
);

/** Each operation goes to the gateway that it was written for. */
export function httpLink(store: LinkStore) {
  return ApolloLink.split(isForFrontdoor, frontdoorLink(store), bffLink(store));
}
