import type { ApolloClient, ObservableQuery, OperationVariables } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { canonicalStringify } from '@apollo/client/utilities';
import { tap } from 'rxjs';
import { settle } from './answer';

const answeredAt = new Map<string, number>();

const keyOf = (name = '', variables: OperationVariables = {}) =>
  name + canonicalStringify(variables);

/**
 * Notes when each query last got an answer without errors, no matter which screen sent it and how
 * long the cache keeps the answer.
 */
export const ageLink = new ApolloLink((operation, forward) => {
  const key = keyOf(operation.operationName, operation.variables);
  const askedAt = Date.now();
  return forward(operation).pipe(
    tap(({ errors }) => {
      if (!errors?.length) answeredAt.set(key, askedAt);
    }),
  );
});

interface Shown {
  client: ApolloClient;
  observable: ObservableQuery<unknown, OperationVariables>;
}

/** Functions that tell how old a query's data are, and request them again. */
export const refreshing = ({ client, observable }: Shown) => ({
  answeredAt: () => answeredAt.get(keyOf(observable.queryName, observable.variables)),
  refresh() {
    const { query, variables, context, errorPolicy, fetchPolicy } = observable.options;
    // Both ways leave the data on show when the request fails; `refetch` would replace it by the
    // error.
    return settle(
      fetchPolicy === 'no-cache'
        ? observable.fetchMore({ updateQuery: (_, { fetchMoreResult }) => fetchMoreResult })
        : client.query({ query, variables, context, errorPolicy, fetchPolicy: 'network-only' }),
    );
  },
});
