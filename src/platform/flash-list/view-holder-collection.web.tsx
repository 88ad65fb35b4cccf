import {
  ViewHolderCollection as Bare,
  type ViewHolderCollectionProps,
} from '@shopify/flash-list/dist/recyclerview/ViewHolderCollection';
import { useEffect, useLayoutEffect } from 'react';
import { putInOrder, rowsOf } from './rows.web';

/** How long the list must be still before its rows are sorted, which would slow down scrolling. */
const REST_MS = 150;

export function ViewHolderCollection<Item>(props: ViewHolderCollectionProps<Item>) {
  const { refHolder, renderStack } = props;

  useLayoutEffect(() => {
    rowsOf.set(renderStack, refHolder);
  }, [renderStack, refHolder]);

  useEffect(() => {
    const rest = setTimeout(() => putInOrder(refHolder), REST_MS);
    return () => clearTimeout(rest);
  });

  // Sorts before Tab is handled too, since it may be pressed sooner.
  useEffect(() => {
    const shown = new AbortController();
    const beforeTab = ({ key }: KeyboardEvent) => key === 'Tab' && putInOrder(refHolder);
    document.addEventListener('keydown', beforeTab, { capture: true, signal: shown.signal });
    return () => shown.abort();
  }, [refHolder]);

  return <Bare {...props} />;
}
