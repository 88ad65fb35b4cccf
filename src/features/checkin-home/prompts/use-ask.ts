import type { ApolloClient, OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { type Answer, settle } from '@/session/graphql';

/** Asks once and never rejects. The request outlives its asker, which every reload of the tab ends. */
export function useAsk() {
  const client = useApolloClient();
  return <Data, Variables extends OperationVariables>(
    options: ApolloClient.QueryOptions<Data, Variables>,
  ): Promise<Answer<Data>> => settle(client.query(options));
}
