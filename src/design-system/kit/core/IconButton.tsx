/*
 * Draws one icon centred in a `PressTarget`, with colours and measures from the button part of the
 * theme. The flags select a colour scheme, and `small` selects both the diameter and the icon's
 * size.
 */
import type { ElementType, ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useNivra } from '../../theme';
import type { ButtonProps } from './Button';
import { Icon } from './Icon';
import { PressTarget } from './PressTarget';

/**
 * `icon` is removed and then added again, to make it required.
 */
type IconButtonProps = Omit<
  ButtonProps,
  'children' | 'full' | 'icon' | 'label' | 'loading' | 'numberOfLines'
> & {
  icon: ElementType;
};

/** A round button with just an icon. Its accessibility label is its name. */
export function IconButton({
  color,
  disabled = false,
  icon,
  inverted,
  primary,
  secondary,
  small = false,
  style,
  ...props
}: IconButtonProps): ReactElement {
  // The theme's `disabled` colours are renamed, because the prop already has that name.
  const { disabled: unused, icon: schemes, round } = useNivra().components.button;
  // The first flag that is set wins: `inverted` with `secondary` gives "inverted".
  const kind = inverted ? 'inverted' : primary ? 'primary' : secondary ? 'secondary' : 'default';
  const { background, content, pressed: pressedColor } = schemes[kind];
  const size = round[small ? 'small' : 'default'];

  return (
    <PressTarget
      {...props}
      disabled={disabled}
      style={({ pressed }) => [
        styles.frame,
        { width: size, height: size },
        { backgroundColor: pressed ? pressedColor : background },
        style,
      ]}
    >
      <Icon
        as={icon}
        fill={disabled ? unused.content : (color ?? content)}
        size={small ? 'medium' : 'large'}
      />
    </PressTarget>
  );
}

IconButton.displayName = 'Button.Icon';

/**
 * A radius far above half the button's size makes it a circle.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
});
