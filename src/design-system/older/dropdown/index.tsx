/*
 * Draws a pressable selector and, on press, opens a sheet with the options. The choice lives in
 * the component's own state: picking an option stores it, hands it to the caller and closes the
 * sheet, so the selector shows the new choice without fresh options from the parent. Closing the
 * sheet without picking leaves the choice as it was.
 */
import { type ReactElement, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { Pressable } from '@/platform/press-guard';
import { icons } from '../../assets';
import { Text } from '../text';
import { useOlderTheme } from '../theme';
import { BackdropSheet } from './BackdropSheet';
import { type Option, Options } from './Options';

type DropdownProps = Omit<ViewProps, 'children'> & {
  /** The prompt, and the sheet's title. */
  label?: string;
  disabled?: boolean;
  full?: boolean;
  options: readonly Option[];
  onChange?: (option: Option) => void;
  cancelActionLabel?: string;
};

/**
 * With several options marked as selected the first one wins; with none the result is undefined
 * and the selector shows its prompt.
 */
export function getSelectedOption(options: readonly Option[]): Option | undefined {
  return options.find((option) => option.selected);
}

const noop = () => {};

export function Dropdown({
  label = '',
  disabled = false,
  full = false,
  options,
  onChange = noop,
  cancelActionLabel = 'Cancel',
  style,
  ...others
}: DropdownProps): ReactElement {
  const look = useOlderTheme().components.dropdown;
  // The initialiser runs on mount alone, so the selected flags of later options do not move the
  // choice.
  const [chosen, setChosen] = useState(() => getSelectedOption(options));
  const [visible, setVisible] = useState(false);

  const { border, padding, background } = look.selector;
  // A choice outranks the disabled state for border and text, so a disabled selector with a chosen
  // option keeps its selected colours.
  const state = chosen ? look.selected : disabled ? look.disabled : undefined;
  // The arrow ranks them the other way round: disabled comes first, so it shows even when
  // something is chosen.
  const arrow = disabled ? look.disabled : chosen ? look.selected : look;
  const close = () => setVisible(false);

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[label, chosen?.label].filter(Boolean).join(', ')}
        aria-expanded={visible}
        disabled={disabled}
        onPress={() => setVisible(true)}
      >
        <View
          {...others}
          style={[
            {
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'space-between',
              width: full ? '100%' : look.width,
              paddingTop: padding.top,
              paddingRight: padding.right,
              paddingBottom: padding.bottom,
              paddingLeft: padding.left,
              backgroundColor: background,
              borderRadius: border.radius,
              borderWidth: border.width,
              borderColor: (state?.selector ?? look.selector).border.color,
            },
            style,
          ]}
        >
          <Text.Small style={{ flexShrink: 1, color: (state?.input ?? look.input).font.color }}>
            {chosen?.label || label}
          </Text.Small>
          <icons.ArrowDown fill={arrow.arrow.fill} width={20} height={20} />
        </View>
      </Pressable>
      <BackdropSheet visible={visible} title={label} closeLabel={cancelActionLabel} onClose={close}>
        <Options
          options={options}
          selectedOption={chosen}
          onSelect={(option) => {
            setChosen(option);
            onChange(option);
            close();
          }}
        />
      </BackdropSheet>
    </>
  );
}
Dropdown.displayName = 'Dropdown';

export default Dropdown;
