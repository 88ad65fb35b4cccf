import type { ViewHolderCollectionProps } from '@shopify/flash-list/dist/recyclerview/ViewHolderCollection';

/** The drawn rows, by the place of their item in the list. */
type Rows = ViewHolderCollectionProps<unknown>['refHolder'];

/** The drawn rows of each list, by the record that it keeps of them. */
export const rowsOf = new WeakMap<object, Rows>();

function elementOf(rows: Rows, index: number) {
  const row: unknown = rows.get(index)?.current;
  return row instanceof HTMLElement ? row : undefined;
}

/** The place of the row that has the focus, or in which something has it. */
export function focusedRow(rows: Rows): number | undefined {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return undefined;
  return [...rows.keys()].find((index) => elementOf(rows, index)?.contains(focused));
}

/**
 * A row that is given another item stays where it is in the page, and Tab and screen readers follow
 * the page. What is moved there loses the focus, so the others are put around the row that has it.
 */
export function putInOrder(rows: Rows): void {
  const inOrder = [...rows.keys()]
    .sort((one, other) => one - other)
    .flatMap((index) => elementOf(rows, index) ?? []);
  // A press on what is moved between down and up would come to nothing.
  if (inOrder.some((row) => row.matches(':active'))) return;
  const focused = inOrder.findIndex((row) => row.contains(document.activeElement));
  const fixed = focused < 0 ? inOrder.length >> 1 : focused;
  let last = inOrder[fixed];
  for (const row of inOrder.slice(fixed + 1)) {
    if (last?.nextSibling !== row) last?.after(row);
    last = row;
  }
  let first = inOrder[fixed];
  for (const row of inOrder.slice(0, fixed).reverse()) {
    if (first?.previousSibling !== row) first?.before(row);
    first = row;
  }
}
