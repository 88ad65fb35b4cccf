import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

interface Row<Item> {
  item: Item;
  index: number;
}

type Scrolls = Omit<
  ScrollViewProps,
  | 'children'
  | 'horizontal'
  | 'maintainVisibleContentPosition'
  | 'refreshControl'
  | 'style'
  | 'stickyHeaderIndices'
>;

/** Only a list in one column can start further down. */
type Shape =
  | { initialScrollIndex?: number; horizontal?: false; numColumns?: 1 }
  | { initialScrollIndex?: never; horizontal?: boolean; numColumns?: number };

/** What the library offers and browsers have too. */
export type FlashListProps<Item> = Scrolls &
  Shape & {
    data: readonly Item[] | undefined;
    renderItem: (row: Row<Item>) => ReactElement | null;
    keyExtractor?: (item: Item, index: number) => string;
    ListHeaderComponent?: ComponentType | ReactElement | null;
    ListFooterComponent?: ComponentType | ReactElement | null;
    ListEmptyComponent?: ComponentType | ReactElement | null;
    ItemSeparatorComponent?: ComponentType;
    onEndReached?: () => void;
    /** How far from its end the list asks for more, as a part of its own height. */
    onEndReachedThreshold?: number;
    refreshing?: boolean;
    onRefresh?: () => void;
    /** The first row in sight keeps its place while rows above it come and go, unless disabled. */
    maintainVisibleContentPosition?: { disabled: boolean };
    /** For phones, which draw the rows near those in sight, and use them again for others. */
    drawDistance?: number;
    extraData?: unknown;
    getItemType?: (item: Item, index: number) => string | number | undefined;
  };

/** A long list. */
export type FlashList = <Item>(props: FlashListProps<Item>) => ReactNode;
