import {
  Children,
  type ComponentPropsWithRef,
  type ElementType,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useNivra } from '../../theme';
import { type ButtonKind, colorsOf, frameOf } from './button-look';
import { Icon } from './Icon';
import { resolveColor } from './resolve';
import { splitProps } from './split-props';
import { type Color, type StyleProps, styleTable } from './style-props';
import { Text } from './Text';

type PressableProps = ComponentPropsWithRef<typeof Pressable>;

export type ButtonProps = StyleProps &
  Omit<PressableProps, keyof StyleProps | 'style' | 'children' | 'disabled'> & {
    children?: ReactNode;
    style?: StyleProp<ViewStyle>;
    disabled?: boolean;
    /** As wide as its container. */
    full?: boolean;
    small?: boolean;
    secondary?: boolean;
    inverted?: boolean;
    icon?: ElementType;
    numberOfLines?: number;
    color?: Color;
  };

function isPlainText(children: ReactNode): boolean {
  return !Children.toArray(children).some(isValidElement);
}

function useButton(
  kind: ButtonKind,
  {
    children,
    color,
    disabled = false,
    full = false,
    icon,
    inverted = false,
    numberOfLines,
    secondary = false,
    small = false,
    style,
    ...props
  }: ButtonProps,
): ReactElement {
  const theme = useNivra();
  const { style: own, rest } = splitProps(theme, styleTable, props);
  const colors = colorsOf(theme, kind, { disabled, inverted, secondary });
  const content = color && !disabled ? resolveColor(theme, color) : colors.content;
  const Label = small ? Text.Body2 : Text.Body1;

  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={kind === 'link' ? 8 : undefined}
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [
        styles.frame,
        frameOf(theme, kind, { full, small }),
        {
          backgroundColor: pressed ? colors.pressed : colors.background,
          borderColor: colors.border,
        },
        own,
        style,
      ]}
    >
      {icon && <Icon as={icon} fill={content} size={small ? 'small' : 'medium'} />}
      {isPlainText(children) ? (
        <Label bold color={content} textAlign="center" flexShrink={1} numberOfLines={numberOfLines}>
          {children}
        </Label>
      ) : (
        children
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

type ButtonComponent = { (props: ButtonProps): ReactElement; displayName?: string };

function named(displayName: string, component: ButtonComponent): ButtonComponent {
  return Object.assign(component, { displayName });
}

export const FilledButton = named('Button', (props) => useButton('filled', props));
export const LinkButton = named('Button.Link', (props) => useButton('link', props));
export const TextButton = named('Button.Text', (props) => useButton('text', props));
export const OutlineButton = named('Button.Outline', (props) => useButton('outline', props));
