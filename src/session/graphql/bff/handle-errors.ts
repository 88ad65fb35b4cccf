/*
 * Decides what follows when a request to the gateway fails. GraphQL errors, from the answer or
 * from the body of a failed response, are reported and go on to the caller. Of the remaining
 * server errors a 401 leads to a new token and a second try, while 413 and 408 are only logged.
 * Failures that never got a server response pass untouched.
 */
import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { ApolloLink } from '@apollo/client/link';
import type { ErrorLink } from '@apollo/client/link/error';
import type { GraphQLFormattedError } from 'graphql';
import { defer, from, mergeMap } from 'rxjs';
import { checkKeycloakEnabled, execute, RefreshTokenError, tokenStore } from '@/session/tokens';
import { logoutUser } from '@/session/user';
import { logger } from '@/shell/reporting';
import type { LinkStore } from '../link-store';
import { graphQLErrorsReporter, logHeaderMaxLengthError } from './report-errors';

/**
 * Gives an empty list for a body that is not JSON, is `null` or has no array of errors, as a
 * proxy's HTML page would.
 */
function readBodyErrors(bodyText: string): readonly GraphQLFormattedError[] {
  try {
    const body: { errors?: readonly GraphQLFormattedError[] } | null = JSON.parse(bodyText);
    return Array.isArray(body?.errors) ? body.errors : [];
  } catch {
    return [];
  }
}

function readGraphQLErrors(error: unknown): readonly GraphQLFormattedError[] {
  if (CombinedGraphQLErrors.is(error)) return error.errors;
  return ServerError.is(error) ? readBodyErrors(error.bodyText) : [];
}

export function handleErrors(store: LinkStore): ErrorLink.ErrorHandler {
  return ({ error, operation, forward }) => {
    const graphQLErrors = readGraphQLErrors(error);
    // Comes before the status checks, so a 401 whose body lists GraphQL errors is reported and not
    // sent again.
    if (graphQLErrors.length > 0) {
      graphQLErrorsReporter.handle(graphQLErrors, operation);
      return;
    }
    if (!ServerError.is(error)) return;
    if (error.statusCode === 401) {
      // Returning an observable makes the error link deliver its result in place of the failure.
      // The second try starts after that link, so another 401 does not lead back here.
      return authorizationErrorHandler(store).handle(operation, forward);
    }
    if (error.statusCode === 413) logHeaderMaxLengthError(error, operation);
    if (error.statusCode === 408) {
      logger.warning('Request timed out at the server', {
        ...error,
        query: operation.operationName ?? 'noOperationName',
      });
    }
  };
}

/**
 * Sends an operation once more with a new token, and returns the result to the caller, even if it
 * fails again.
 */
export function authorizationErrorHandler(store: LinkStore) {
  async function renewHeaders(operation: ApolloLink.Operation) {
    try {
      await execute();
      const { access_info, x_session } = tokenStore.get();
      // The old `jwt` is taken out first, since the new token may be one that goes without it.
      const { jwt: _, ...headers } = operation.getContext().headers ?? {};
      operation.setContext({
        headers: {
          ...headers,
          Authorization: `Bearer ${access_info.access_token}`,
          ...(checkKeycloakEnabled(access_info.access_token) ? {} : { jwt: x_session }),
        },
      });
    } catch (error) {
      if (error instanceof RefreshTokenError && error.code === 'AUTH_ERROR') {
        store.dispatch(logoutUser('authorizationErrorHandler.refresh_token_error'));
      }
      // Thrown again so that `forward` is not reached and the caller learns of the failure.
      throw error;
    }
  }

  return {
    handle(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
      // `defer` starts the renewal on subscription, and `mergeMap` sends the operation only once
      // the new headers are set.
      return defer(() => from(renewHeaders(operation))).pipe(mergeMap(() => forward(operation)));
    },
  };
}
