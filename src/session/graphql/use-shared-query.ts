import type {
  ApolloClient,
  DefaultContext,
  ErrorLike,
  ObservableQuery,
  OperationVariables,
  TypedDocumentNode,
  WatchQueryFetchPolicy,
} from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { canonicalStringify } from '@apollo/client/utilities';
import { useSyncExternalStore } from 'react';
import { type Answer, settle, shownOf } from './answer';

interface SharedOptions<Variables> {
  variables?: Variables;
  fetchPolicy?: WatchQueryFetchPolicy;
  context?: DefaultContext;
}

interface SharedResult<Data> {
  data?: Data;
  error?: ErrorLike;
  loading: boolean;
}

interface SharedState<Data> extends SharedResult<Data> {
  called: boolean;
  refetch(): Promise<Answer<Data>>;
}

type Document = TypedDocumentNode<unknown, OperationVariables>;
type Options = SharedOptions<OperationVariables>;

const resultOf = (raw: ObservableQuery.Result<unknown>): SharedResult<unknown> => {
  const { data, error } = shownOf(raw);
  return { data, error, loading: raw.loading };
};

function watch(client: ApolloClient, query: Document, options: Options, forget: () => void) {
  const observable = client.watchQuery({ ...options, query });
  const listeners = new Set<() => void>();
  let subscription: { unsubscribe(): void } | undefined;
  let result = resultOf(observable.getCurrentResult());

  function take(raw: ObservableQuery.Result<unknown>) {
    const next = resultOf(raw);
    const { data, error, loading } = result;
    if (next.data === data && next.error === error && next.loading === loading) return;
    result = next;
    for (const listener of listeners) listener();
  }

  /** Waits a moment, because other components with the same query often follow at once. */
  function endUnlessUsed() {
    setTimeout(() => {
      if (listeners.size > 0) return;
      subscription?.unsubscribe();
      subscription = undefined;
      forget();
    });
  }

  // React may discard a component that it has rendered, without ever mounting it.
  endUnlessUsed();

  return {
    client,
    getResult: () => result,
    refetch: () => settle(observable.refetch()),
    subscribe(listener: () => void) {
      listeners.add(listener);
      // The client completes its queries when a member signs out. The next member must not find the
      // old answer, even if a component still shows it.
      if (!subscription) subscription = observable.subscribe({ next: take, complete: forget });
      // Sends a failed query again for a new component, as `useQuery` does. Otherwise it would stay
      // failed for as long as the screen is open.
      else if (observable.getCurrentResult().error) void settle(observable.refetch());
      // An answer may have come since this component was rendered.
      listener();
      return () => {
        listeners.delete(listener);
        endUnlessUsed();
      };
    },
  };
}

const watches = new WeakMap<Document, Map<string, ReturnType<typeof watch>>>();

function findWatch(client: ApolloClient, document: Document, options: Options) {
  const ofDocument = watches.get(document) ?? new Map<string, ReturnType<typeof watch>>();
  watches.set(document, ofDocument);
  const key = canonicalStringify([options.variables, options.fetchPolicy]);
  const known = ofDocument.get(key);
  if (known?.client === client) return known;
  const created = watch(client, document, options, () => {
    if (ofDocument.get(key) === created) ofDocument.delete(key);
  });
  ofDocument.set(key, created);
  return created;
}

/**
 * For a query that dozens of components on a screen need, such as the member's. They share one
 * watcher of the cache, while each `useQuery` has its own.
 */
export function useSharedQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  ...options: Record<string, never> extends Variables
    ? [options?: SharedOptions<NoInfer<Variables>>]
    : [options: SharedOptions<NoInfer<Variables>> & { variables: NoInfer<Variables> }]
): SharedState<Data>;
export function useSharedQuery(document: Document, options: Options = {}): SharedState<unknown> {
  const { subscribe, getResult, refetch } = findWatch(useApolloClient(), document, options);
  const { data, error, loading } = useSyncExternalStore(subscribe, getResult);
  return { data, error, loading, called: true, refetch };
}
