import { ApolloLink } from '@apollo/client/link';
import { from, mergeMap } from 'rxjs';

/** A link that has something to do before an operation goes on; its failure fails the operation. */
export function prepareLink(prepare: (operation: ApolloLink.Operation) => Promise<unknown>) {
  return new ApolloLink((operation, forward) =>
    from(prepare(operation)).pipe(mergeMap(() => forward(operation))),
  );
}
