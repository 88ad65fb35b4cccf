import type { ApolloClient, ObservableQuery, OperationVariables } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { canonicalStringify } from '@apollo/client/utilities';
import { tap } from 'rxjs';
import { settle } from './answer';

const answeredAt = new Map<string, number>();

const keyOf = (name = '', variables: OperationVariables = {}) =>
  name + canonicalStringify(variables);

/**
 * Notes how old an answer is, whoever asked for it and however long the cache keeps it. A refusal
 * leaves the earlier answer on show, and so its age.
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

/** The ways in which a query on show is kept true. */
export const refreshing = ({ client, observable }: Shown) => ({
  answeredAt: () => answeredAt.get(keyOf(observable.queryName, observable.variables)),
  refresh() {
    const { query, variables, context, errorPolicy, fetchPolicy } = observable.options;
    // Either of them keeps a failure from the screen, which `refetch` would show in place of the data.
    return settle(
      fetchPolicy === 'no-cache'
        ? observable.fetchMore({ updateQuery: (_, { fetchMoreResult }) => fetchMoreResult })
        : client.query({ query, variables, context, errorPolicy, fetchPolicy: 'network-only' }),
    );
  },
});
