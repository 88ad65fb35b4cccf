export interface QueryFailure {
  message: string;
  networkError?: unknown;
  graphQLErrors?: readonly { message: string }[];
}

export const getGraphQLErrorMessage = (error: QueryFailure) => error.graphQLErrors?.[0]?.message;

/** What the page view of an error says of it, on the list as on the map. */
export const errorParams = (error: QueryFailure) => ({
  message: error.message,
  networkError: JSON.stringify(error.networkError ?? ''),
  graphQLError: getGraphQLErrorMessage(error),
});
