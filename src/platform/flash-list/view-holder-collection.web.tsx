import {
  ViewHolderCollection as Bare,
  type ViewHolderCollectionProps,
} from '@shopify/flash-list/dist/recyclerview/ViewHolderCollection';
import { createContext, use, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { edgeOf, focusedRow, putInOrder, rowsOf } from './rows.web';

/** How long the list must be still before its rows are sorted, which would slow down scrolling. */
const REST_MS = 150;

/** How many items the list has. Only a few of them are in the page. */
const ItemCount = createContext(0);

/**
 * By this role screen readers find their place again when the rows are sorted. Without it they go on
 * at another row.
 */
function Row({ index, ...props }: ViewProps & { index: number }) {
  const place = { 'aria-posinset': index + 1, 'aria-setsize': use(ItemCount) };
  return <View {...props} {...place} role="listitem" />;
}

export function ViewHolderCollection<Item>(props: ViewHolderCollectionProps<Item>) {
  const { refHolder, renderStack, data } = props;
  /** The row to which the Tab key leads, until it is drawn. */
  const awaited = useRef<{ index: number; side: 'first' | 'last' }>(undefined);

  useLayoutEffect(() => {
    rowsOf.set(renderStack, refHolder);
  }, [renderStack, refHolder]);

  useEffect(() => {
    const rest = setTimeout(() => putInOrder(refHolder), REST_MS);
    return () => clearTimeout(rest);
  });

  useEffect(() => {
    if (!awaited.current) return;
    const { index, side } = awaited.current;
    const control = edgeOf(refHolder, index, side);
    if (!control) return;
    awaited.current = undefined;
    control.focus();
  });

  /** On a busy machine Tab is pressed before the next row is there, and would leave the list. */
  const beforeTab = useEffectEvent((event: KeyboardEvent) => {
    awaited.current = undefined;
    if (event.key !== 'Tab') return;
    putInOrder(refHolder);
    const focused = focusedRow(refHolder);
    if (focused === undefined) return;
    const index = focused + (event.shiftKey ? -1 : 1);
    if (!data?.[index] || refHolder.has(index)) return;
    const { activeElement } = document;
    if (edgeOf(refHolder, focused, event.shiftKey ? 'first' : 'last') !== activeElement) return;
    event.preventDefault();
    awaited.current = { index, side: event.shiftKey ? 'last' : 'first' };
    // The list draws what is near the part in sight.
    activeElement?.scrollIntoView({ block: 'nearest' });
  });
  useEffect(() => {
    const shown = new AbortController();
    const options = { capture: true, signal: shown.signal };
    document.addEventListener('keydown', (event) => beforeTab(event), options);
    return () => shown.abort();
  }, []);

  return (
    <ItemCount value={data?.length ?? 0}>
      <View role={data?.length ? 'list' : undefined}>
        <Bare {...props} CellRendererComponent={Row} />
      </View>
    </ItemCount>
  );
}
