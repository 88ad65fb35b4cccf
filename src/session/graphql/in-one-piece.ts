import { ApolloLink } from '@apollo/client/link';
import { type DocumentNode, Kind } from 'graphql';

/**
 * The same query without the fields of its answer. The cache then keeps the answer as one value, as
 * it does with scalars: splitting hundreds of results into records would freeze the screen. Run it
 * with the original query as `sentAs` in the context, which is what the server gets.
 */
export function inOnePiece<Document extends DocumentNode>(query: Document): Document {
  const definitions = query.definitions.flatMap((definition) => {
    if (definition.kind !== Kind.OPERATION_DEFINITION) return [];
    const { selectionSet } = definition;
    const selections = selectionSet.selections.map((field) => ({
      ...field,
      selectionSet: undefined,
    }));
    return [{ ...definition, selectionSet: { ...selectionSet, selections } }];
  });
  return { ...query, definitions };
}

export const sentAsLink = new ApolloLink((operation, forward) => {
  const { sentAs } = operation.getContext();
  if (sentAs) operation.query = operation.client.cache.transformDocument(sentAs);
  return forward(operation);
});
