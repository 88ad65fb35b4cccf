import { type DefinitionNode, type DocumentNode, Kind } from 'graphql';

function named(definition: DefinitionNode, value: string): DefinitionNode {
  if (definition.kind !== Kind.OPERATION_DEFINITION) return definition;
  const directives = definition.directives?.map((directive) =>
    directive.name.value === 'flow'
      ? {
          ...directive,
          arguments: directive.arguments?.map((argument) => ({
            ...argument,
            value: { kind: Kind.STRING, value } as const,
          })),
        }
      : directive,
  );
  return { ...definition, directives };
}

/**
 * Copies of a document with different names in the `flow` directive. Each copy is created once,
 * because Apollo starts a query anew when it gets a new document.
 */
export function byFlow<Document extends DocumentNode>(document: Document) {
  const copies = new Map<string, Document>();
  return (flow: string): Document => {
    const copy = copies.get(flow) ?? {
      ...document,
      definitions: document.definitions.map((definition) => named(definition, flow)),
    };
    copies.set(flow, copy);
    return copy;
  };
}
