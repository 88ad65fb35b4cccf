import type { ElementType, ReactElement } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useNivra } from '../../theme';
import type { ButtonProps } from './Button';
import { Icon } from './Icon';
import { splitProps } from './split-props';
import { styleTable } from './style-props';

export type IconButtonProps = Omit<ButtonProps, 'children' | 'full' | 'icon' | 'numberOfLines'> & {
  icon: ElementType;
  primary?: boolean;
};

/** A round press target that holds nothing but an icon; its name is the accessibility label. */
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
  const theme = useNivra();
  const { style: own, rest } = splitProps(theme, styleTable, props);
  const { disabled: unused, icon: schemes, round } = theme.components.button;
  const kind = inverted ? 'inverted' : primary ? 'primary' : secondary ? 'secondary' : 'default';
  const { background, content, pressed: pressedColor } = schemes[kind];
  const size = round[small ? 'small' : 'default'];

  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [
        styles.frame,
        { width: size, height: size },
        { backgroundColor: pressed ? pressedColor : background },
        own,
        style,
      ]}
    >
      <Icon
        as={icon}
        fill={disabled ? unused.content : (color ?? content)}
        size={small ? 'medium' : 'large'}
      />
    </Pressable>
  );
}

IconButton.displayName = 'Button.Icon';

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
});
