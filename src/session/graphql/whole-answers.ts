import {
  type DocumentNode,
  type FieldNode,
  Kind,
  type NameNode,
  type SelectionSetNode,
} from 'graphql';

/**
 * Root fields that one document alone asks for, and whose records nothing else reads or changes.
 * Taking a search's hundreds of results apart, once for each of its holders, would freeze the screen.
 */
const WHOLE_ANSWERS = new Set(['exploreWidgetsV2']);

/** By the field's name node, which stays the same when a transform copies the field. */
const hidden = new WeakMap<NameNode, SelectionSetNode>();

/** The client tells documents apart by identity, so each is changed only once. */
function changing(change: (field: FieldNode) => FieldNode) {
  const known = new WeakMap<DocumentNode, DocumentNode>();

  function apply(document: DocumentNode): DocumentNode {
    const operation = document.definitions.find((each) => each.kind === Kind.OPERATION_DEFINITION);
    if (!operation) return document;
    const before = operation.selectionSet.selections;
    const selections = before.map((each) =>
      each.kind === Kind.FIELD && WHOLE_ANSWERS.has(each.name.value) ? change(each) : each,
    );
    if (selections.every((each, index) => each === before[index])) return document;
    const changed = { ...operation, selectionSet: { ...operation.selectionSet, selections } };
    const definitions = document.definitions.map((each) => (each === operation ? changed : each));
    return { ...document, definitions };
  }

  return (document: DocumentNode) => {
    const changed = known.get(document) ?? apply(document);
    known.set(document, changed);
    return changed;
  };
}

/** What has no fields, the cache keeps as one value. */
export const asStored = changing((field) => {
  if (!field.selectionSet) return field;
  const name = { ...field.name };
  hidden.set(name, field.selectionSet);
  return { ...field, name, selectionSet: undefined };
});

export const asSent = changing((field) => ({ ...field, selectionSet: hidden.get(field.name) }));
