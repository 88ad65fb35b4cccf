import type { ApolloLink } from '@apollo/client/link';

/**
 * The code generation writes into each operation whose schema it was checked against (codegen.ts).
 * Only a document that was made by hand needs the `frontdoor` flag in its context.
 */
export function isForFrontdoor(operation: ApolloLink.Operation): boolean {
  for (const definition of operation.query.definitions) {
    if ('gateway' in definition) return definition.gateway === 'frontdoor';
  }
  return Boolean(operation.getContext().frontdoor);
}
