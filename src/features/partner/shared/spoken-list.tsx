import type { ReactNode } from 'react';
import { WhatCanBeDrawn } from '@/components/error-boundary';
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

const Entry = ({ draw }: { draw: () => ReactNode }) => <Box role="listitem">{draw()}</Box>;

/**
 * A short list without scrolling of its own. It is not accessible on iOS, where that would hide its
 * items.
 */
export function SpokenList<Item>({ items, keyOf, children, ...box }: SpokenListProps<Item>) {
  return (
    <Box accessible={os === 'android'} accessibilityRole="list" {...box}>
      <WhatCanBeDrawn data={items}>
        {items.map((item, index) => (
          <Entry key={keyOf(item)} draw={() => children(item, index)} />
        ))}
      </WhatCanBeDrawn>
    </Box>
  );
}
