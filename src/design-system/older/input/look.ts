/*
 * Turns the theme and a field's state into styles for the input, its label, its note and its
 * corner button. Most colours are settled by listing candidates from weakest to strongest, where
 * false means that a candidate does not apply. The functions hold no state, so they can be called
 * afresh on every render.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { OlderTheme } from '../theme';

export type FieldState = {
  focused: boolean;
  typed: boolean;
  disabled: boolean;
  hasError: boolean;
};

/** The last colour that is set counts: disabled over an error, an error over the focus. */
function lastOf(...colors: (string | false)[]): string | undefined {
  // For a focused field with an error the border candidates are default, typed and negative, and
  // negative wins; without the error the last one is false and typed wins.
  return colors.findLast((color) => color !== false) || undefined;
}

/**
 * Returns false when neither applies, so that an earlier candidate stays in force.
 */
function statusColor(theme: OlderTheme, { disabled, hasError }: FieldState): string | false {
  if (disabled) return theme.colors.disabled.background;
  return hasError && (theme.colors.negative[1] ?? false);
}

/**
 * An error colours the border but not the typed text, which changes only with focus, content and
 * the disabled state.
 */
export function fieldStyle(theme: OlderTheme, state: FieldState): TextStyle {
  const { border, font, padding } = theme.components.input;
  const { focused, typed, disabled } = state;
  return {
    width: '100%',
    paddingTop: padding.top,
    paddingBottom: padding.bottom,
    paddingLeft: padding.left,
    borderRadius: border.radius,
    borderWidth: border.width,
    borderColor: lastOf(
      border.color.default,
      focused && border.color.typed,
      statusColor(theme, state),
    ),
    color: lastOf(
      font.color.default,
      (focused || typed) && font.color.focus,
      disabled && theme.colors.disabled.background,
    ),
    fontFamily: theme.baseFont.family,
    fontSize: font.size,
    fontWeight: font.weight,
    backgroundColor: theme.colors.gray.surface,
  };
}

export function labelStyle(theme: OlderTheme, state: FieldState): TextStyle {
  const { label } = theme.components.input;
  const { focused, typed } = state;
  // Weight and accent colour follow focus alone; the side padding also stays on for a field with
  // text, whose label remains raised.
  return {
    fontFamily: theme.baseFont.family,
    fontWeight: label.font.weight[focused ? 'typed' : 'default'],
    color: lastOf(label.color.default, focused && label.color.focus, statusColor(theme, state)),
    backgroundColor: theme.colors.gray.surface,
    ...(focused || typed
      ? { paddingLeft: label.padding.left, paddingRight: label.padding.right }
      : {}),
  };
}

export function noteStyle(theme: OlderTheme, state: FieldState): TextStyle {
  const { helper } = theme.components.input;
  return {
    fontSize: helper.font.size,
    color: lastOf(helper.color, statusColor(theme, state)),
  };
}

/** The corner that holds the control at a field's end. */
export function cornerStyle({ spacing }: OlderTheme): ViewStyle {
  return {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingRight: spacing.medium,
    paddingLeft: spacing.xsmall,
  };
}

export function cornerColor(theme: OlderTheme, { disabled = false, focused = false }): string {
  const { color } = theme.components.input.font;
  if (disabled) return theme.colors.disabled.background;
  return focused ? color.focus : color.default;
}
