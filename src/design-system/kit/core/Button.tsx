/*
 * Builds four buttons from one hook, `useButton`, which differ only in the `kind` they pass. The
 * kind and the flags select colours, frame and touch area in `button-look`, and `PressTarget`
 * handles presses and accessibility. Inside it come the icon, the label and, while loading, a
 * spinner laid over both.
 */
import {
  Children,
  type ElementType,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hexToRgb, LoadingAnimation } from '../../assets';
import { useNivra } from '../../theme';
import { type ButtonKind, colorsOf, frameOf, reachOf } from './button-look';
import { Icon } from './Icon';
import { PressTarget, type PressTargetProps } from './PressTarget';
import { resolveColor } from './resolve';
import type { Color } from './style-props';
import { Text } from './Text';

export type ButtonProps = Omit<PressTargetProps, 'children' | 'style' | 'reach'> & {
  children?: ReactNode;
  /** The same as `children`. */
  label?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** As wide as its container. */
  full?: boolean;
  /**
   * Besides the frame and touch area, this selects the smaller text and icon, and a spinner of 20
   * instead of 24.
   */
  small?: boolean;
  /** The default look. */
  primary?: boolean;
  secondary?: boolean;
  inverted?: boolean;
  /** Ignores presses, and shows a spinner in place of the label. */
  loading?: boolean;
  icon?: ElementType;
  numberOfLines?: number;
  color?: Color;
};

/**
 * `Children.toArray` drops null and booleans, so empty content counts as plain. Text and numbers
 * such as "Save " and 3 share one label, while a single element among them makes the button draw
 * its children as given.
 */
function isPlainText(children: ReactNode): boolean {
  return !Children.toArray(children).some(isValidElement);
}

/**
 * `label` counts only when `children` is undefined. `primary` is taken out just to keep it from
 * `PressTarget`; it changes nothing, as the primary look is what remains without the other flags.
 */
function useButton(
  kind: ButtonKind,
  {
    accessibilityState,
    label,
    children = label,
    color,
    disabled = false,
    full = false,
    icon,
    inverted = false,
    loading = false,
    numberOfLines,
    primary: _primary,
    secondary = false,
    small = false,
    style,
    ...props
  }: ButtonProps,
): ReactElement {
  const theme = useNivra();
  // `loading` is not passed here: a loading button ignores presses but keeps the colours of an
  // enabled one.
  const colors = colorsOf(theme, kind, { disabled, inverted, secondary });
  // A colour from the caller gives way to the disabled look.
  const content = color && !disabled ? color : colors.content;
  const Label = small ? Text.Body2 : Text.Body1;
  // This is `false` while not loading, which React Native skips in a style.
  const covered = loading && styles.covered;

  return (
    <PressTarget
      reach={reachOf(theme, kind, small)}
      accessibilityState={loading ? { ...accessibilityState, busy: true } : accessibilityState}
      {...props}
      disabled={disabled || loading}
      style={({ pressed }) => [
        styles.frame,
        frameOf(theme, kind, { full, small }),
        {
          backgroundColor: pressed ? colors.pressed : colors.background,
          borderColor: colors.border,
        },
        style,
      ]}
    >
      {icon && <Icon as={icon} fill={content} size={small ? 'small' : 'medium'} style={covered} />}
      {isPlainText(children) ? (
        <Label
          bold
          color={content}
          textAlign="center"
          flexShrink={1}
          numberOfLines={numberOfLines}
          style={covered}
        >
          {children}
        </Label>
      ) : (
        children
      )}
      {loading && (
        <View style={[StyleSheet.absoluteFill, styles.ring]}>
          <LoadingAnimation
            size={small ? 20 : 24}
            color={resolveColor(theme, content)}
            trackColor={hexToRgb(resolveColor(theme, content), 0.3)}
          />
        </View>
      )}
    </PressTarget>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  /** The label is hidden but keeps its space, so that the button keeps its size and its name. */
  covered: { opacity: 0 },
  ring: { alignItems: 'center', justifyContent: 'center' },
});

type ButtonComponent = { (props: ButtonProps): ReactElement; displayName?: string };

/**
 * Sets the name on the function itself and returns that same function, so no wrapper is added to
 * the tree.
 */
function named(displayName: string, component: ButtonComponent): ButtonComponent {
  return Object.assign(component, { displayName });
}

/**
 * `useButton` calls hooks, so these functions must be rendered as components and not called
 * directly.
 */
export const FilledButton = named('Button', (props) => useButton('filled', props));
export const LinkButton = named('Button.Link', (props) => useButton('link', props));
export const TextButton = named('Button.Text', (props) => useButton('text', props));
export const OutlineButton = named('Button.Outline', (props) => useButton('outline', props));
