/*
 * Handles the failures that come back from the frontdoor gateway. After a 401 it refreshes the
 * token and, if that works, forwards the same operation once more. Other errors pass on to the
 * caller, and are also tracked if the config says so.
 */
import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { ApolloLink } from '@apollo/client/link';
import { ErrorLink } from '@apollo/client/link/error';
import { defer, EMPTY, from, mergeMap } from 'rxjs';
import { appState } from '@/platform/app-state';
import { execute, RefreshTokenError } from '@/session/tokens';
import { logoutUser } from '@/session/user';
import { logger, trackEvent } from '@/shell/reporting';
import type { LinkStore } from '../link-store';

const place = '[mirel] frontdoor - onErrorLink:';

/** Analytics takes at most 100 characters as a parameter of an event. */
export function substringEventParams(text: string) {
  return text.slice(0, 100);
}

export function onErrorLink(store: LinkStore) {
  // Tells by its result, not by throwing, whether the operation can be forwarded again. Only
  // `AUTH_ERROR` logs the member out; after another failure, such as a lost connection, the
  // session stays.
  async function refresh() {
    try {
      await execute();
      return true;
    } catch (error) {
      const code = error instanceof RefreshTokenError ? error.code : undefined;
      const origin = `${place} RefreshToken.execute (${code})`;
      logger.error(origin, { error, message: error instanceof Error ? error.message : undefined });
      if (code === 'AUTH_ERROR') await store.dispatch(logoutUser(origin));
      return false;
    }
  }

  return new ErrorLink(({ error, operation, forward }) => {
    if (ServerError.is(error) && error.statusCode === 401) {
      logger.warning(`${place} 401`);
      return defer(() => from(refresh())).pipe(
        mergeMap((isRefreshed) => (isRefreshed ? forward(operation) : EMPTY)),
      );
    }
    if (store.getState().config.enableFtdErrorCapture) trackFailure(error, operation);
  });
}

function trackFailure(error: Error, { operationName }: ApolloLink.Operation) {
  // At most one of the two messages below is filled: an answer with GraphQL errors leaves the
  // network message empty, and any other error leaves the GraphQL message empty.
  const graphQLErrors = CombinedGraphQLErrors.is(error) ? error.errors : undefined;
  trackEvent('ftd_on_error_link', {
    operation_name: operationName ?? 'UnknownOperation',
    network_error_message: graphQLErrors ? '' : substringEventParams(error.message),
    graphql_error_message: substringEventParams(graphQLErrors?.[0]?.message ?? ''),
    app_state_value: appState.current() ?? '',
  });
}
