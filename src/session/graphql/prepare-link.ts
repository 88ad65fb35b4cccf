import { ApolloLink } from '@apollo/client/link';
import { from, mergeMap } from 'rxjs';

/**
 * A link that waits for `prepare` before it sends an operation. If `prepare` fails, so does the
 * operation.
 */
export function prepareLink(prepare: (operation: ApolloLink.Operation) => Promise<unknown>) {
  return new ApolloLink((operation, forward) =>
    from(prepare(operation)).pipe(mergeMap(() => forward(operation))),
  );
}
