/*
 * Types a list whose four drag and momentum callbacks take a plain object with `nativeEvent` and
 * `timeStamp`, and whose ref yields an HTML element.
 */
import type { Ref } from 'react';
import type { NativeScrollEvent, ScrollViewProps } from 'react-native';

export type ListEvent =
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd';

type Listener = (event: { nativeEvent: NativeScrollEvent; timeStamp: number }) => void;

export type ListProps = Omit<ScrollViewProps, ListEvent> &
  Partial<Record<ListEvent, Listener>> & { ref?: Ref<HTMLElement | null> };

export interface Scrolling {
  /** Call it after each render of the list. */
  update(): void;
}
