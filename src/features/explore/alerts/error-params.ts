import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client';

export type QueryFailure = ErrorLike;

export const getGraphQLErrorMessage = (error: QueryFailure) =>
  CombinedGraphQLErrors.is(error) ? error.errors[0]?.message : undefined;

/** Whatever is not the service's own answer went wrong on the way. */
function networkErrorOf(error: QueryFailure) {
  if (CombinedGraphQLErrors.is(error)) return '';
  const statusCode = 'statusCode' in error ? error.statusCode : undefined;
  return { name: error.name, message: error.message, statusCode };
}

/** What the page view of an error says of it, on the list as on the map. */
export const errorParams = (error: QueryFailure) => ({
  message: error.message,
  networkError: JSON.stringify(networkErrorOf(error)),
  graphQLError: getGraphQLErrorMessage(error),
});
