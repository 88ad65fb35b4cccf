import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation as useClientMutation } from '@apollo/client/react';
import { useCallback } from 'react';
import { type Answer, settle } from './answer';

type ClientMutation<
  Data,
  Variables extends OperationVariables,
> = useClientMutation.MutationFunction<Data, Variables>;

type Mutate<Data, Variables extends OperationVariables> = (
  ...options: Parameters<ClientMutation<Data, Variables>>
) => Promise<Answer<Data>>;

/** Apollo's hook, with a function that never rejects: a failure is the `error` of its answer. */
export function useMutation<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: Pick<
    useClientMutation.Options<NoInfer<Data>, NoInfer<Variables>>,
    'optimisticResponse'
  >,
): [Mutate<Data, Variables>, useClientMutation.Result<Data>];
export function useMutation(
  document: TypedDocumentNode<unknown, OperationVariables>,
  options: useClientMutation.Options = {},
): [Mutate<unknown, OperationVariables>, useClientMutation.Result] {
  const [mutate, result] = useClientMutation(document, options);
  const send = useCallback<Mutate<unknown, OperationVariables>>(
    (...own) => settle(mutate(...own)),
    [mutate],
  );
  return [send, result];
}
