/**
 * Works out how many rows a widget's columns get and cuts the items into such columns;
 * getMultilineWidgetLayout has to run first, since its row count depends on the number of items
 * and arrangeMultiLineItems slices by it.
 */
interface Layout {
  numColumns: number;
  numRows: number;
}

type Size = { columns?: number | null; rows?: number | null } | null | undefined;

function getWidgetNumberOfRows({ length }: readonly unknown[], { numColumns, numRows }: Layout) {
  if (length === 1) return 1;
  if (numRows > 2 && length > 5) return numRows;
  // Rounds down, so an odd item opens a third column: 5 items get 2 rows and stand as 2, 2, 1.
  if (numRows <= 2 && numColumns === 2) return Math.floor(length / 2);
  return Math.ceil(length / numColumns);
}

export function getMultilineWidgetLayout(size: Size, items: readonly unknown[]): Layout {
  // With ||, a 0 counts as missing just like null: columns become 6 and rows 3.
  const layout = { numColumns: size?.columns || 6, numRows: size?.rows || 3 };
  return { ...layout, numRows: getWidgetNumberOfRows(items, layout) };
}

/** Arranges items in columns, which are filled from top to bottom. */
export function arrangeMultiLineItems<Item>({ numRows }: Layout, items: readonly Item[]): Item[][] {
  // No items means 0 rows, and 0 / 0 would be NaN; the check keeps the length at 0.
  const length = items.length && Math.ceil(items.length / numRows);
  return Array.from({ length }, (_, column) =>
    items.slice(column * numRows, (column + 1) * numRows),
  );
}
