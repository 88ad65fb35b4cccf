import type { ViewStyle } from 'react-native';
import type { Paint } from '../../assets/tokens';
import type { ComposedTheme } from '../../theme';

export type ButtonKind = 'filled' | 'outline' | 'text' | 'link';

type Scheme = { background: Paint; content: Paint; pressed: string; border: Paint };
type Options = { disabled: boolean; inverted: boolean; secondary: boolean };

export function colorsOf(
  { components }: ComposedTheme,
  kind: ButtonKind,
  { disabled, inverted, secondary }: Options,
): Scheme {
  const look = components.button;
  const schemes = kind === 'filled' || kind === 'outline' ? look[kind] : look.plain;
  const scheme = schemes[inverted ? 'inverted' : secondary ? 'secondary' : 'default'];
  if (!disabled) return scheme;
  return {
    ...scheme,
    content: look.disabled.content,
    background: kind === 'filled' ? look.disabled.background : scheme.background,
    border: kind === 'outline' ? look.disabled.border : scheme.border,
  };
}

/**
 * The size and padding of a button's frame. A link is part of a line of text and has no padding at
 * its sides.
 */
export function frameOf(
  { components, spacing }: ComposedTheme,
  kind: ButtonKind,
  { full, small }: { full: boolean; small: boolean },
): ViewStyle {
  const { borderWidth, gap, height, padding, radius } = components.button;
  const size = small ? 'small' : 'default';
  return {
    minHeight: height[kind === 'link' && small ? 'link' : size],
    paddingHorizontal: kind === 'link' ? spacing.zero : padding[size],
    paddingVertical: spacing.xxxsmall,
    borderRadius: kind === 'link' ? spacing.xxxsmall : radius,
    borderWidth: kind === 'outline' ? borderWidth : 0,
    gap,
    ...(full ? { alignSelf: 'stretch' } : {}),
  };
}

const LEAST_TARGET = 44;

/** How far the touch area of a low link reaches above and below it. */
export function reachOf({ components }: ComposedTheme, kind: ButtonKind, small: boolean): number {
  return kind === 'link' && small ? (LEAST_TARGET - components.button.height.link) / 2 : 0;
}
