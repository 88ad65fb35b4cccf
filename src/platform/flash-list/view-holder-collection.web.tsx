import {
  ViewHolderCollection as Bare,
  type ViewHolderCollectionProps,
} from '@shopify/flash-list/dist/recyclerview/ViewHolderCollection';
import { useEffect, useLayoutEffect } from 'react';
import { putInOrder, rowsOf } from './rows.web';

/** Rows are moved in the page once the list rests, so that scrolling stays light. */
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

  // The next press of Tab may come sooner, and goes by the order that it finds.
  useEffect(() => {
    const shown = new AbortController();
    const beforeTab = ({ key }: KeyboardEvent) => key === 'Tab' && putInOrder(refHolder);
    document.addEventListener('keydown', beforeTab, { capture: true, signal: shown.signal });
    return () => shown.abort();
  }, [refHolder]);

  return <Bare {...props} />;
}
