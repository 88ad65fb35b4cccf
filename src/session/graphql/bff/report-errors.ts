/*
 * Reports GraphQL errors to tracking and the log, and logs header sizes when a request was too
 * large.
 */
import type { ServerError } from '@apollo/client/errors';
import type { ApolloLink } from '@apollo/client/link';
import type { GraphQLFormattedError } from 'graphql';
import { logger, trackEvent } from '@/shell/reporting';
import type { Headers } from './auth-headers';

const unknown = 'N/A';

export const graphQLErrorsReporter = {
  handle(
    errors: readonly GraphQLFormattedError[],
    { operationName, variables }: Pick<ApolloLink.Operation, 'operationName' | 'variables'>,
  ) {
    for (const { path, message, locations, extensions } of errors) {
      // Only the first location and the first step of the path are reported: `['user', 'orders',
      // 0]` gives `user`.
      const [location] = locations ?? [];
      const params = {
        path: path?.[0] ?? unknown,
        message,
        location: location ? `line: ${location.line}; column: ${location.column}` : unknown,
        extensionCode: extensions?.code ?? unknown,
      };
      trackEvent('gql_error', params);
      // The variables go to the log only; the tracked event does without them.
      logger.error(`An error occurred in ${operationName ?? unknown} operation`, {
        ...params,
        variables: variables ?? unknown,
      });
    }
  },
};

/** Tells which header made the request too large. */
export function logHeaderMaxLengthError(
  error: ServerError,
  { variables, extensions, operationName, getContext }: ApolloLink.Operation,
) {
  const headers: Headers = getContext().headers ?? {};
  // Numbers and booleans count as 0 here, but their text is part of the total, as are names and
  // punctuation: `{"dpr":3}` gives `dpr_length` 0 and a total of 9.
  const sizes = Object.entries(headers).map(([name, value]) => [
    `${name}_length`,
    typeof value === 'string' ? value.length : 0,
  ]);
  logger.error(error.bodyText, error, {
    headerSize: Object.fromEntries(sizes),
    totalHeaderSize: JSON.stringify(headers).length,
    operation: { variables, extensions, operationName },
  });
}
