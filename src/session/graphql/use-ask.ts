import type { ApolloClient, OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { type Answer, settle } from './answer';

/**
 * Sends a query and never rejects. The request is not tied to the component, which may be gone
 * before the answer comes, as with each reload of the check-in tab.
 */
export function useAsk() {
  const client = useApolloClient();
  return <Data, Variables extends OperationVariables>(
    options: ApolloClient.QueryOptions<Data, Variables>,
  ): Promise<Answer<Data>> => settle(client.query(options));
}
