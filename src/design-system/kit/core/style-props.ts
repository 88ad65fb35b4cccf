/*
 * Defines the style properties that components accept, with their short names, and the table that
 * resolves them. `StyleProps` and `styleTable` are built from the same objects, so that a name
 * added to one of these is known to both. `splitProps` looks each property up in such a table: a
 * match is resolved in its token group and written under its style name, and the rest is passed
 * on.
 */
import type { DimensionValue, FlexStyle, ViewStyle } from 'react-native';
import type { Paint, PaletteName, StepOf, TokenSet } from '../../assets/tokens';

type Mood = 'success' | 'informative' | 'attention' | 'neutral';
/**
 * A length such as "208px", which becomes 208 unless the group has a token of that name.
 */
type Points = `${number}px`;

export type Spacing = StepOf<'spacing'> | number | Points;
export type Radius = keyof TokenSet['radii'] | number | Points;
export type Border = keyof TokenSet['borders'] | number | Points;
/**
 * There is no "px" form here: `shadow` takes a token name or a number, and whatever leads to no
 * positive number gives no shadow.
 */
type Elevation = keyof TokenSet['elevations'] | 'zero' | number;
export type FontStep = StepOf<'fontSizes'>;
/**
 * Names are paths into the theme's colours. `feedback.success.light` and `feedback[success].light`
 * split into the same three steps, and a value that leads to no colour is used as it stands.
 */
export type Color =
  | PaletteName
  | 'primary'
  | 'secondary'
  | `text.${'primary' | 'secondary' | 'disabled'}`
  | `elements.${'selectionAndIcons' | 'lineAndBorders' | 'backgroundAndDisabled'}`
  | `feedback${`.${Mood}` | `[${Mood}]`}.${'light' | 'dark'}`
  | Paint;

/**
 * Several names may set one style, as `mv`, `my` and `marginVertical` do. If an element has more
 * than one of them, the last in the order of its properties wins. Sizes and offsets use the
 * spacing steps too.
 */
const spacingProps = {
  m: 'margin',
  mt: 'marginTop',
  mr: 'marginRight',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mh: 'marginHorizontal',
  mv: 'marginVertical',
  my: 'marginVertical',
  margin: 'margin',
  marginTop: 'marginTop',
  marginRight: 'marginRight',
  marginBottom: 'marginBottom',
  marginLeft: 'marginLeft',
  marginHorizontal: 'marginHorizontal',
  marginVertical: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pr: 'paddingRight',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  ph: 'paddingHorizontal',
  pv: 'paddingVertical',
  py: 'paddingVertical',
  padding: 'padding',
  paddingTop: 'paddingTop',
  paddingRight: 'paddingRight',
  paddingBottom: 'paddingBottom',
  paddingLeft: 'paddingLeft',
  paddingHorizontal: 'paddingHorizontal',
  paddingVertical: 'paddingVertical',
  gap: 'gap',
  rowGap: 'rowGap',
  columnGap: 'columnGap',
  top: 'top',
  right: 'right',
  bottom: 'bottom',
  left: 'left',
  w: 'width',
  h: 'height',
  width: 'width',
  height: 'height',
  minWidth: 'minWidth',
  minHeight: 'minHeight',
  maxWidth: 'maxWidth',
  maxHeight: 'maxHeight',
} as const;

const colorProps = {
  bg: 'backgroundColor',
  bgColor: 'backgroundColor',
  backgroundColor: 'backgroundColor',
  background: 'backgroundColor',
  bc: 'borderColor',
  borderColor: 'borderColor',
} as const;

const radiusProps = {
  bRadius: 'borderRadius',
  borderRadius: 'borderRadius',
  borderTopLeftRadius: 'borderTopLeftRadius',
  borderTopRightRadius: 'borderTopRightRadius',
  borderBottomLeftRadius: 'borderBottomLeftRadius',
  borderBottomRightRadius: 'borderBottomRightRadius',
} as const;

const borderProps = {
  b: 'borderWidth',
  borderWidth: 'borderWidth',
  borderTopWidth: 'borderTopWidth',
  borderBottomWidth: 'borderBottomWidth',
} as const;

/**
 * These take no tokens, but they must be in the table, or `splitProps` would pass them on as
 * ordinary properties. `as const` keeps the names as literals, which `Pick` needs below.
 */
const LAYOUT_PROPS = [
  'flex',
  'flexDirection',
  'alignItems',
  'justifyContent',
  'alignSelf',
  'flexWrap',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'display',
  'position',
  'overflow',
  'zIndex',
  'opacity',
  'pointerEvents',
  'aspectRatio',
] as const;

type LayoutProps = Pick<FlexStyle & ViewStyle, (typeof LAYOUT_PROPS)[number]>;

/**
 * `DimensionValue` admits values such as "100%" and "auto" beside the steps.
 */
type SpacingProps = { [Name in keyof typeof spacingProps]?: Spacing | DimensionValue };

export type StyleProps = SpacingProps &
  LayoutProps & { [Name in keyof typeof colorProps]?: Color } & {
    [Name in keyof typeof radiusProps]?: Radius;
  } & { [Name in keyof typeof borderProps]?: Border } & { elevation?: Elevation };

/**
 * Apart from 'none', each name is also a key of the theme, where the tokens are looked up.
 */
export type TokenGroup =
  'spacing' | 'colors' | 'radii' | 'borders' | 'elevations' | 'fontSizes' | 'lineHeights' | 'none';

/** For each property the group of tokens that its names come from, and the style that it sets. */
export type StyleTable = ReadonlyMap<string, readonly [TokenGroup, string]>;

type Row = readonly [string, readonly [TokenGroup, string]];

/**
 * Gives a whole object one group: `{ mt: 'marginTop' }` with 'spacing' becomes `['mt', ['spacing',
 * 'marginTop']]`.
 */
function rows(group: TokenGroup, props: Record<string, string>): Row[] {
  return Object.entries(props).map(([name, style]) => [name, [group, style]]);
}

/**
 * A name may stand in one group only, because a later row would replace an earlier one. Layout
 * names map to themselves.
 */
export const styleTable: StyleTable = new Map([
  ...rows('spacing', spacingProps),
  ...rows('colors', colorProps),
  ...rows('radii', radiusProps),
  ...rows('borders', borderProps),
  ...rows('elevations', { elevation: 'boxShadow' }),
  ...rows('none', Object.fromEntries(LAYOUT_PROPS.map((name) => [name, name]))),
]);
