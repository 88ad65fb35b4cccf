/*
 * Wraps a horizontal FlatList with the padding and gap of the profile and puts each item in a
 * WhatCanBeDrawn of its own.
 */
import { FlatList, type FlatListProps } from 'react-native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { useNivra } from '@/design-system/kit';

/** A section's list that scrolls sideways, aligned with its heading. */
export function Strip<Item>({
  gap = 'small',
  contentContainerStyle,
  renderItem,
  ...props
}: FlatListProps<Item> & { gap?: 'zero' | 'small' | 'medium' }) {
  const { spacing } = useNivra();
  // The caller's props come last and can replace the defaults. renderItem and
  // contentContainerStyle are taken out of them beforehand, or they would undo the wrapper and the
  // padding.
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        { paddingHorizontal: spacing.medium, gap: spacing[gap] },
        contentContainerStyle,
      ]}
      renderItem={(entry) => (
        <WhatCanBeDrawn data={entry.item}>{renderItem?.(entry)}</WhatCanBeDrawn>
      )}
      {...props}
    />
  );
}
