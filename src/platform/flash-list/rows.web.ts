import type { ViewHolderCollectionProps } from '@shopify/flash-list/dist/recyclerview/ViewHolderCollection';

const CONTROLS = 'a[href], button, input, textarea, select, [tabindex]';

/** The drawn rows by the index of their item. */
type Rows = ViewHolderCollectionProps<unknown>['refHolder'];

/** The drawn rows of each list, by its render stack. */
export const rowsOf = new WeakMap<object, Rows>();

function elementOf(rows: Rows, index: number) {
  const row: unknown = rows.get(index)?.current;
  return row instanceof HTMLElement ? row : undefined;
}

/** The index of the row that has the focus or contains it. */
export function focusedRow(rows: Rows): number | undefined {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return undefined;
  return [...rows.keys()].find((index) => elementOf(rows, index)?.contains(focused));
}

/** The control at which the Tab key enters or leaves the row. */
export function edgeOf(rows: Rows, index: number, side: 'first' | 'last') {
  const controls = elementOf(rows, index)?.querySelectorAll<HTMLElement>(CONTROLS) ?? [];
  return [...controls].filter(({ tabIndex }) => tabIndex >= 0).at(side === 'first' ? 0 : -1);
}

/**
 * Sorts the rows' elements by their items, because Tab and screen readers follow the order in the
 * page, and a reused row keeps its old place. Moving an element takes the focus from it, so the
 * focused row stays and the others are moved around it.
 */
export function putInOrder(rows: Rows): void {
  const inOrder = [...rows.keys()]
    .sort((one, other) => one - other)
    .flatMap((index) => elementOf(rows, index) ?? []);
  // Moving an element during a press would cancel the click.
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
