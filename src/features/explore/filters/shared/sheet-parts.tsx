/*
 * Provides the parts that the filter sheets share: a selectable row and a body that stays clear of
 * the bottom inset. ChoiceRow passes the list item's own properties through and adds the title,
 * the check mark and the selected state for screen readers.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ModalBottomSheet } from '@/components/sheets';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';

/**
 * Kept outside the component, so each render passes the same object.
 */
const ABOVE_HOME_BAR = { bottom: true };

type RowProps = ComponentProps<typeof ModalBottomSheet.ListItem>;

export type RowAccessibility = Pick<
  RowProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'
>;

interface ChoiceRowProps extends Omit<RowProps, 'children'> {
  title: string;
  isSelected: boolean;
  /** Shown under the title. */
  children?: ReactNode;
}

/** A row of a list from which one is chosen. Without children it is 72 high. */
export function ChoiceRow({ title, isSelected, children, ...row }: ChoiceRowProps) {
  // Only a radio button reports `checked`. With other roles it stays undefined, and the choice is
  // told by `selected` alone.
  const isRadio = row.accessibilityRole === 'radio';
  // The row's properties are spread last, so an accessibilityState from the caller replaces this
  // one entirely.
  return (
    <ModalBottomSheet.ListItem
      accessibilityState={{ selected: isSelected, checked: isRadio ? isSelected : undefined }}
      {...row}
    >
      <Box flex={1} mr="xsmall">
        <Text.Body1 bold numberOfLines={1} lineHeight={24} color={isSelected ? 'vibin' : 'stamina'}>
          {title}
        </Text.Body1>
        {children}
      </Box>
      {isSelected && <Icon as={icons.Check} size="large" fill="vibin" />}
    </ModalBottomSheet.ListItem>
  );
}

export function SheetBody({ children }: { children: ReactNode }) {
  return <SafeAreaView insets={ABOVE_HOME_BAR}>{children}</SafeAreaView>;
}
