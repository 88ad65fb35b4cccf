/*
 * Shows the chosen option in a field and opens a menu of all options at the field's place. A press
 * mounts `DropdownMenu` at once, still invisible, and measures the field; the result then moves
 * the menu there and shows it. The choice itself belongs to the owner, who marks it with
 * `selected` in the options.
 */
import { type ReactElement, useRef, useState } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { type BoxProps, Icon, PressTarget, Text } from '../core';
import { DropdownMenu, type Place } from './DropdownMenu';

export type DropdownOption = { label: string; value: string | number; selected?: boolean };

type DropdownProps<Option extends DropdownOption> = Omit<
  BoxProps,
  'as' | 'children' | 'ref' | 'style'
> & {
  /**
   * If several are marked as selected, the first one counts, here and in the menu. If none is, the
   * field stays empty.
   */
  options: readonly Option[];
  onChange: (option: Option) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The position until the field is measured; the menu is invisible there. */
const NOWHERE: Place = { x: 0, y: 0, width: 0, height: 0 };

export function Dropdown<Option extends DropdownOption>({
  options,
  onChange,
  disabled = false,
  style,
  ...props
}: DropdownProps<Option>): ReactElement {
  const { border, color, height, padding, radius, readOnly } = useNivra().components.dropdown;
  const frame = useRef<View>(null);
  // Also tells whether the menu is open: undefined means closed, and even `NOWHERE` counts as
  // open.
  const [place, setPlace] = useState<Place>();
  const chosen = options.find((option) => option.selected);

  const open = () => {
    setPlace(NOWHERE);
    // Measured at each opening, since scrolling or a resize may have moved the field. The answer
    // comes through a callback, hence the provisional place before it. It is in window
    // coordinates, as `placeMenu` expects.
    frame.current?.measureInWindow((x, y, width, tall) => setPlace({ x, y, width, height: tall }));
  };
  // Closes the menu and reports the option, even if it was already chosen. The label changes only
  // when the owner passes options with a new `selected`.
  const choose = (option: Option) => {
    setPlace(undefined);
    onChange(option);
  };

  return (
    <>
      <PressTarget
        ref={frame}
        accessibilityRole="combobox"
        accessibilityState={{ expanded: Boolean(place), disabled }}
        accessibilityValue={{ text: chosen?.label }}
        disabled={disabled}
        onPress={open}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="xxsmall"
        minHeight={height}
        ph={padding}
        b={border.width}
        bc={place ? border.focused : border.color}
        bRadius={radius}
        bg={disabled ? readOnly.backgroundColor : 'white'}
        {...props}
        style={style}
      >
        <Text.Body1 numberOfLines={1} flexShrink={1} color={disabled ? 'medium' : color}>
          {chosen?.label}
        </Text.Body1>
        <Icon as={place ? icons.ChevronUp : icons.ChevronDown} size="medium" fill={border.color} />
      </PressTarget>
      {place && (
        <DropdownMenu
          name={props.accessibilityLabel}
          place={place}
          options={options}
          onChoose={choose}
          onClose={() => setPlace(undefined)}
        />
      )}
    </>
  );
}

Dropdown.displayName = 'Dropdown';
