/*
 * Types that the explore widgets share, with one helper that picks items out of a mixed list. The
 * type name ties them together: ItemOf narrows the union for the compiler, and itemsOf applies the
 * same choice at run time.
 */
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Widget, WidgetItem } from '../query/types';
import type { PressedItem as RoutedItem } from '../results/navigate-to-entity';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export type ItemOf<Name extends WidgetItem['__typename']> = Extract<
  WidgetItem,
  { __typename: Name }
>;

export interface PressedItem extends RoutedItem {
  __typename?: string;
  productPlans?: string[] | null;
  entityType?: string | null;
  index?: number;
}

/** The properties that the list passes to its rows. */
export interface RowProps {
  index: number;
  hasDivisor: boolean;
  /** Whether the member has a plan. If not, a button for offers covers the end of the page. */
  isOfferDetailsAvailable: boolean;
  hasDateFilter: boolean;
  collapse?: boolean;
  viewedWidget: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
  onCloseWidget: (widgetId: string) => void;
  onCloseWidgetItem: (widgetId: string, widgetItemId: string) => void;
}

export interface WidgetProps extends Widget, RowProps {
  showExclusivePartners: boolean;
  onItemPress: (item: PressedItem) => void;
  onScrollEndDrag: (event: ScrollEvent) => void;
}

/**
 * Keeps the order of the items. Several names give a union of their types, and no names give an
 * empty list, since some() is false for an empty array.
 */
export function itemsOf<Name extends WidgetItem['__typename']>(
  items: readonly WidgetItem[],
  ...names: Name[]
): ItemOf<Name>[] {
  return items.filter((item): item is ItemOf<Name> =>
    names.some((name) => name === item.__typename),
  );
}
