/*
 * Lists the options in a transparent modal beside the field that opened it. `placeMenu` turns the
 * field's place and the window's size into a position and a greatest height, and longer lists
 * scroll. Each row stores its view in `rows`, through which the selected row gets the focus on
 * opening and the arrow keys move it. Choosing and closing are only reported: the parent unmounts
 * the menu.
 */
import { type ReactElement, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, type View } from 'react-native';
import { Modal } from '@/platform/modal';
import { ArrivingView } from '@/platform/motion';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { Box, Icon, PressTarget, Text } from '../core';
import type { DropdownOption } from './Dropdown';
import { moveByArrows } from './move-by-arrows';

/** The field's position and size in the window. */
export type Place = { x: number; y: number; width: number; height: number };

type DropdownMenuProps<Option> = {
  name: string | undefined;
  place: Place;
  options: readonly Option[];
  onChoose: (option: Option) => void;
  onClose: () => void;
};

const LEAST_WIDTH = 200;
const MOST_HEIGHT = 344;
const GAP = 8;

/** Puts the menu below the field, or above it if there is more room. */
function placeMenu({ x, y, width, height }: Place, screen: { width: number; height: number }) {
  // The room on this side of the field, less one gap to the field and one to the window's edge.
  const below = screen.height - y - height - 2 * GAP;
  const above = y - 2 * GAP;
  const wide = Math.max(width, LEAST_WIDTH);
  // Moves the menu left if it would pass the right edge: at x = 300 in a window 400 wide, a menu
  // of 200 starts at 192. The outer `max` wins in a window too narrow for both, so the left edge
  // stays in view.
  const left = Math.max(Math.min(x, screen.width - wide - GAP), GAP);
  // Below is preferred if it offers the full height or at least as much room as above. In a window
  // 800 tall, a field at y = 600 with height 48 has 136 below and 584 above; 136 is less than 344,
  // so the menu goes above.
  const fitsBelow = below >= Math.min(MOST_HEIGHT, above);
  // Either `top` or `bottom` is set, not both. Above the field the menu hangs on its lower edge,
  // so that a short list still ends one gap from the field; in the example `bottom` is 800 - 600 +
  // 8 = 208.
  return {
    left,
    width: wide,
    maxHeight: Math.min(MOST_HEIGHT, fitsBelow ? below : above),
    ...(fitsBelow ? { top: y + height + GAP } : { bottom: screen.height - y + GAP }),
  };
}

/** The role "listbox" exists in browsers only; React Native's types don't have it. */
function asListbox(name: string | undefined): { [name: string]: unknown } {
  return { role: 'listbox', 'aria-label': name };
}

export function DropdownMenu<Option extends DropdownOption>({
  name,
  place,
  options,
  onChoose,
  onClose,
}: DropdownMenuProps<Option>): ReactElement {
  // The compiler wrongly thinks that the arrow keys' callback reads the ref while rendering.
  'use no memo';
  const { t } = useTranslation('code_cross');
  const { list, option: row } = useNivra().components.dropdown;
  const rows = useRef<(View | null)[]>([]);
  // It is -1 when nothing is selected. Then no row is marked, and `onShow` finds no view to focus.
  const selected = options.findIndex((option) => option.selected);

  // The closing area comes before the menu and so lies beneath it, taking the presses beside the
  // list. It is kept out of the tab order. The menu has opacity 0 while the place has no width, so
  // it doesn't flash in the corner before the field is measured.
  return (
    <Modal
      transparent
      visible
      aria-label={name}
      onRequestClose={onClose}
      onShow={() => rows.current[selected]?.focus()}
    >
      <Pressable
        accessibilityLabel={t('accessibility.control.close')}
        accessibilityRole="button"
        tabIndex={-1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <Box
        as={ArrivingView}
        position="absolute"
        {...placeMenu(place, useWindowDimensions())}
        bg="white"
        bRadius={list.radius}
        elevation={list.elevation}
        overflow="hidden"
        opacity={place.width > 0 ? 1 : 0}
      >
        <ScrollView {...asListbox(name)}>
          {options.map((option, index) => (
            <PressTarget
              key={option.value}
              ref={(view) => {
                // React passes null when the row goes away, so a slot can be empty and the focus
                // calls use `?.`.
                rows.current[index] = view;
              }}
              role="option"
              accessibilityState={{ selected: index === selected }}
              onPress={() => onChoose(option)}
              {...moveByArrows(index, options.length, (next) => rows.current[next]?.focus())}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              gap="xxsmall"
              minHeight={row.minHeight}
              ph="small"
              bg={index === selected ? row.selected : 'white'}
            >
              <Text.Body1 bold={index === selected} flexShrink={1}>
                {option.label}
              </Text.Body1>
              {index === selected && <Icon as={icons.Check} size="medium" fill="primary" />}
            </PressTarget>
          ))}
        </ScrollView>
      </Box>
    </Modal>
  );
}
