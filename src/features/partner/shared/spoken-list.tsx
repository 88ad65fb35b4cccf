import type { ReactNode } from 'react';
import { Box, type BoxProps } from '@/design-system/kit';
import { os } from '@/platform/os';
import type { Translate } from '@/shell/i18n';

/** The position of an item in its list, for screen readers. */
export const placeText = (t: Translate, index: number, total: number) =>
  t('accessibility.list.item_count', { current_item: index + 1, total_items: total });

interface SpokenListProps<Item> extends Omit<BoxProps, 'children'> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  children: (item: Item, index: number) => ReactNode;
}

/**
 * A short list without scrolling of its own. It is not accessible on iOS, where that would hide its
 * items.
 */
export function SpokenList<Item>({ items, keyOf, children, ...box }: SpokenListProps<Item>) {
  return (
    <Box accessible={os === 'android'} accessibilityRole="list" {...box}>
      {items.map((item, index) => (
        <Box key={keyOf(item)} role="listitem">
          {children(item, index)}
        </Box>
      ))}
    </Box>
  );
}
