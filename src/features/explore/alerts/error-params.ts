import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client';

export type QueryFailure = ErrorLike;

export const getGraphQLErrorMessage = (error: QueryFailure) =>
  CombinedGraphQLErrors.is(error) ? error.errors[0]?.message : undefined;

/** The network error behind a failed query; empty if the service itself refused it. */
function networkErrorOf(error: QueryFailure) {
  if (CombinedGraphQLErrors.is(error)) return '';
  const statusCode = 'statusCode' in error ? error.statusCode : undefined;
  return { name: error.name, message: error.message, statusCode };
}

/** Parameters of the page view for an error, in the list and on the map. */
export const errorParams = (error: QueryFailure) => ({
  message: error.message,
  networkError: JSON.stringify(networkErrorOf(error)),
  graphQLError: getGraphQLErrorMessage(error),
});
