import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation as useClientMutation } from '@apollo/client/react';
import { useCallback } from 'react';
import { type Answer, settle } from './answer';
import { askAgain } from './refresh';

type ClientMutation<
  Data,
  Variables extends OperationVariables,
> = useClientMutation.MutationFunction<Data, Variables>;

type Mutate<Data, Variables extends OperationVariables> = (
  ...options: Parameters<ClientMutation<Data, Variables>>
) => Promise<Answer<Data>>;

interface MutationOptions<Data, Variables extends OperationVariables>
  extends Pick<useClientMutation.Options<Data, Variables>, 'optimisticResponse'> {
  /**
   * The queries whose answers it makes old. They are requested again at once wherever they are open:
   * soon there may be no connection. After a failure too, because the server may have carried out
   * a request whose answer was lost. A constant, or the function changes with each render.
   */
  changes?: readonly string[];
}

/** Apollo's hook, with a function that never rejects: a failure is the `error` of its answer. */
export function useMutation<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: MutationOptions<NoInfer<Data>, NoInfer<Variables>>,
): [Mutate<Data, Variables>, useClientMutation.Result<Data>];
export function useMutation(
  document: TypedDocumentNode<unknown, OperationVariables>,
  { changes, ...options }: MutationOptions<unknown, OperationVariables> = {},
): [Mutate<unknown, OperationVariables>, useClientMutation.Result] {
  const [mutate, result] = useClientMutation(document, options);
  const { client } = result;
  const send = useCallback<Mutate<unknown, OperationVariables>>(
    (...own) => settle(mutate(...own)).finally(() => changes && askAgain(client, changes)),
    [mutate, client, changes],
  );
  return [send, result];
}
