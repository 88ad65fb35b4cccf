/*
 * Draws text in the variants of the theme's typography. Each variant calls `useVariant` with its
 * name, which combines three layers: the typographic style, the style props and the caller's
 * `style`. `Text` itself is the "body1" variant and carries the others as properties, so that they
 * are written as `Text.H4` and the like.
 */
import type { ComponentPropsWithRef, ReactElement } from 'react';
import { Text as FrameworkText, type TextStyle } from 'react-native';
import { type TypographyName, useNivra } from '../../theme';
import { keepShortWords } from './short-words';
import { splitProps } from './split-props';
import {
  type Color,
  type FontStep,
  type StyleProps,
  type StyleTable,
  styleTable,
} from './style-props';
import { type FontWeight, typography } from './typography';

type Align = TextStyle['textAlign'];
type LineHeight = FontStep | number;

export type TextProps = StyleProps &
  Omit<ComponentPropsWithRef<typeof FrameworkText>, keyof StyleProps> & {
    bold?: boolean;
    inverted?: boolean;
    color?: Color;
    /** The same as `color`. */
    variant?: Color;
    /**
     * Goes to `typography` together with `bold`, `inverted` and `fontWeight`, and so shapes the
     * variant's base style. `fontSize` and `lineHeight` go through the table instead and override
     * that base.
     */
    size?: 'small' | 'regular' | FontStep;
    fontSize?: FontStep | number;
    fontWeight?: FontWeight;
    textAlign?: Align;
    ta?: Align;
    align?: Align;
    lineHeight?: LineHeight;
    lh?: LineHeight;
  };

/**
 * Extends the shared table with the props of text. Each entry gives a scale and the style property
 * to set, so aliases such as `ta` and `align` end in the same `textAlign`. A later entry replaces
 * an earlier one of the same name.
 */
export const textTable: StyleTable = new Map([
  ...styleTable,
  ['color', ['colors', 'color']],
  ['variant', ['colors', 'color']],
  ['textAlign', ['none', 'textAlign']],
  ['ta', ['none', 'textAlign']],
  ['align', ['none', 'textAlign']],
  ['fontSize', ['fontSizes', 'fontSize']],
  ['lineHeight', ['lineHeights', 'lineHeight']],
  ['lh', ['lineHeights', 'lineHeight']],
]);

/** So large that a line holds few words. */
const HEADLINES: ReadonlySet<TypographyName> = new Set([
  'display1',
  'display2',
  'display3',
  'display4',
  'h4',
  'h5',
]);

/**
 * `displayName` is optional because a plain function has none until `named` sets it.
 */
interface TextComponent {
  (props: TextProps): ReactElement;
  displayName?: string;
}

/**
 * The props named here are taken out before `splitProps` runs, so they reach neither the style
 * table nor the framework's text.
 */
function useVariant(
  name: TypographyName,
  { bold, inverted, size, fontWeight, style, children, ...props }: TextProps,
): ReactElement {
  const theme = useNivra();
  const { style: own, rest } = splitProps(theme, textTable, props);
  const type = typography(theme, name, { bold, inverted, size, fontWeight });
  // Later styles win: style props override the variant, and the caller's `style` overrides both.
  // With neither, the variant's style is passed without an array.
  return (
    <FrameworkText {...rest} style={own || style ? [type, own, style] : type}>
      {HEADLINES.has(name) ? keepShortWords(children) : children}
    </FrameworkText>
  );
}

/**
 * Gives an arrow function the name that React's tools show, and returns the same function.
 */
function named(displayName: string, component: TextComponent): TextComponent {
  return Object.assign(component, { displayName });
}

/**
 * Each variant is a component of its own and wraps no other, because a screen shows hundreds of
 * texts.
 */
export const Text = Object.assign(
  named('Text', (props) => useVariant('body1', props)),
  {
    Display1: named('Text.Display1', (props) => useVariant('display1', props)),
    Display2: named('Text.Display2', (props) => useVariant('display2', props)),
    Display3: named('Text.Display3', (props) => useVariant('display3', props)),
    Display4: named('Text.Display4', (props) => useVariant('display4', props)),
    DisplayNumber: named('Text.DisplayNumber', (props) => useVariant('displaynumber', props)),
    H4: named('Text.H4', (props) => useVariant('h4', props)),
    H5: named('Text.H5', (props) => useVariant('h5', props)),
    Body1: named('Text.Body1', (props) => useVariant('body1', props)),
    Body2: named('Text.Body2', (props) => useVariant('body2', props)),
    Caption: named('Text.Caption', (props) => useVariant('caption', props)),
    Overline: named('Text.Overline', (props) => useVariant('overline', props)),
    SectionTitle: named('Text.SectionTitle', (props) => useVariant('sectiontitle', props)),
    SmallestException: named('Text.SmallestException', (props) =>
      useVariant('smallestexception', props),
    ),
    Small: named('Text.Small', (props) => useVariant('small', props)),
    Tiny: named('Text.Tiny', (props) => useVariant('tiny', props)),
    Medium: named('Text.Medium', (props) => useVariant('medium', props)),
    Regular: named('Text.Regular', (props) => useVariant('regular', props)),
  },
);
