/*
 * Provides the text components of the older design, one for each entry in the theme's text record.
 * Each wraps the framework's text with a style computed from the nearest older theme. The plain
 * component uses the paragraph entry and carries the others as properties.
 */
import type { ComponentPropsWithRef, ReactElement } from 'react';
import { Text as FrameworkText, type TextStyle } from 'react-native';
import { type OlderTheme, useOlderTheme } from '../theme';
import { toneOf, type Variant } from '../tone';

type Look = { inverted?: boolean; variant?: Variant };

type TextProps = Look & ComponentPropsWithRef<typeof FrameworkText>;

/**
 * Follows the keys of the theme's text record, so a new size there can be used here at once.
 */
type Entry = keyof OlderTheme['components']['text'];

/**
 * `inverted` wins over `variant`: with both set the text is white. With neither it has the theme's
 * dark colour.
 */
export function textStyle(theme: OlderTheme, entry: Entry, { inverted, variant }: Look): TextStyle {
  const { fontsize, lineHeight, fontWeight } = theme.components.text[entry];
  const color = variant ? toneOf(theme, variant, 3) : theme.colors.dark;
  return {
    margin: 0,
    padding: 0,
    fontFamily: theme.baseFont.family,
    fontSize: fontsize,
    lineHeight,
    fontWeight,
    color: inverted ? theme.colors.white : color,
  };
}

interface TextComponent {
  (props: TextProps): ReactElement;
  displayName?: string;
}

/**
 * Calls a hook, so it may run only while a component renders. The caller's `style` comes last and
 * overrides the theme.
 */
function useStyledText(
  entry: Entry,
  { inverted, variant, style, ...others }: TextProps,
): ReactElement {
  const own = textStyle(useOlderTheme(), entry, { inverted, variant });
  return <FrameworkText {...others} style={[own, style]} />;
}

/**
 * Sets the name on the function itself and returns that same function, since an arrow function
 * passed as an argument has no name to show in developer tools.
 */
function named(displayName: string, component: TextComponent): TextComponent {
  return Object.assign(component, { displayName });
}

export const H1 = named('Text.H1', (props) => useStyledText('h1', props));
export const H2 = named('Text.H2', (props) => useStyledText('h2', props));
export const H3 = named('Text.H3', (props) => useStyledText('h3', props));
export const H4 = named('Text.H4', (props) => useStyledText('h4', props));
export const Small = named('Text.Small', (props) => useStyledText('small', props));
export const Tiny = named('Text.Tiny', (props) => useStyledText('tiny', props));

/**
 * Carrying the sizes as properties allows `Text.Small` with a single import.
 */
export const Text = Object.assign(
  named('Text', (props) => useStyledText('p', props)),
  { H1, H2, H3, H4, Small, Tiny },
);

export default Text;
