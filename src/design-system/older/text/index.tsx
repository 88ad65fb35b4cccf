import type { ComponentPropsWithRef, ReactElement } from 'react';
import { Text as FrameworkText, type TextStyle } from 'react-native';
import { type OlderTheme, useOlderTheme } from '../theme';
import { toneOf, type Variant } from '../tone';

type Look = { inverted?: boolean; variant?: Variant };

export type TextProps = Look & ComponentPropsWithRef<typeof FrameworkText>;

type Entry = keyof OlderTheme['components']['text'];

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

type TextComponent = { (props: TextProps): ReactElement; displayName?: string };

function styledText(displayName: string, entry: Entry): TextComponent {
  const Styled: TextComponent = ({ inverted, variant, style, ...others }) => (
    <FrameworkText
      {...others}
      style={[textStyle(useOlderTheme(), entry, { inverted, variant }), style]}
    />
  );
  return Object.assign(Styled, { displayName });
}

export const H1 = styledText('Text.H1', 'h1');
export const H2 = styledText('Text.H2', 'h2');
export const H3 = styledText('Text.H3', 'h3');
export const H4 = styledText('Text.H4', 'h4');
export const Small = styledText('Text.Small', 'small');
export const Tiny = styledText('Text.Tiny', 'tiny');

export const Text = Object.assign(styledText('Text', 'p'), { H1, H2, H3, H4, Small, Tiny });

export default Text;
