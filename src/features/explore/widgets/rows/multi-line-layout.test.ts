/*
 * Checks the layout and the arrangement together: each row gives an item count, a widget size and
 * the expected column heights.
 */
import { arrangeMultiLineItems, getMultilineWidgetLayout } from './multi-line-layout';

test.each([
  [0, undefined, []],
  [1, { columns: 2, rows: 2 }, [1]],
  [5, undefined, [1, 1, 1, 1, 1]],
  [7, { columns: 0, rows: 0 }, [3, 3, 1]],
  [3, { columns: 2, rows: 2 }, [1, 1, 1]],
  [5, { columns: 2, rows: 2 }, [2, 2, 1]],
  [4, { columns: 3, rows: 2 }, [2, 2]],
  [10, { columns: 3, rows: 2 }, [4, 4, 2]],
])('%d items of the size %j stand in columns of %j', (length, size, heights) => {
  // Each item is its own index, so the flattened columns equal the input only if nothing is lost,
  // repeated or reordered.
  const items = Array.from({ length }, (_, index) => index);
  const columns = arrangeMultiLineItems(getMultilineWidgetLayout(size, items), items);
  expect(columns.map((column) => column.length)).toEqual(heights);
  expect(columns.flat()).toEqual(items);
});
