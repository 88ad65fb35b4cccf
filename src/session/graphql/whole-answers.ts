import { type DocumentNode, type FieldNode, Kind, type SelectionNode } from 'graphql';

/**
 * Root fields that one document alone asks for, and whose records nothing else reads or changes.
 * Taking a search's hundreds of results apart, once for each of its holders, would freeze the screen.
 */
export const WHOLE_ANSWERS = new Set([
  'exploreWidgetsV2',
  'exploreClassSchedule',
  'exploreClassScheduleFilters',
  'classSlotDetails',
]);

const isWhole = (selection: SelectionNode): selection is FieldNode =>
  selection.kind === Kind.FIELD && WHOLE_ANSWERS.has(selection.name.value);

function withoutTheirFields(document: DocumentNode): DocumentNode {
  const operation = document.definitions.find((each) => each.kind === Kind.OPERATION_DEFINITION);
  if (!operation?.selectionSet.selections.some(isWhole)) return document;
  const selections = operation.selectionSet.selections.map((selection) =>
    isWhole(selection) ? { ...selection, selectionSet: undefined } : selection,
  );
  const shallow = { ...operation, selectionSet: { ...operation.selectionSet, selections } };
  const definitions = document.definitions.map((each) => (each === operation ? shallow : each));
  return { ...document, definitions };
}

const known = new WeakMap<DocumentNode, DocumentNode>();

/** The document as the cache is to see it: what has no fields, it keeps as one value. */
export function asStored(document: DocumentNode): DocumentNode {
  const stored = known.get(document) ?? withoutTheirFields(document);
  known.set(document, stored);
  return stored;
}
