/*
 * Checks the older theme from its tokens up to rendered components. The first tests compare built
 * themes with the tokens they come from, the middle ones cover the lookup by name and the
 * accessor, and the last renders texts and boxes of both design sets. Expected values are mostly
 * taken from the tokens, so changing a colour does not break the tests but choosing another tone
 * does.
 */
import { render, screen } from '@testing-library/react-native';
import { Box, Text as KitText } from '../../kit/core';
import { Text } from '../text';
import type { OlderTheme } from './base';
import { hexToRgb, olderTokens, Provider, spacing, ThemeProvider, theme, themes } from './index';
import { olderTheme } from './themes';

const { colors, fontSizes, fontWeights, lineHeights } = olderTokens;

/**
 * Throws on an unknown name, so a misspelled brand fails with a clear message and not with a later
 * type error.
 */
function brand(name: string): OlderTheme {
  const build = themes[name];
  if (!build) throw new Error(`No theme ${name}`);
  return build(olderTokens);
}

test.each([
  ['Corporate', colors.buenosAires, colors.saoPaulo, undefined],
  ['EndUser', colors.madrid, colors.paris, colors.saoPaulo],
  ['Gyms', colors.newYork, colors.saoPaulo, undefined],
  ['Wellness', colors.paris, colors.madrid, colors.saoPaulo],
])('%s has its own palettes', (name, primary, secondary, tertiary) => {
  const built = brand(name);
  expect(built.colors).toMatchObject({ primary, secondary });
  // For brands without a third palette this expects undefined.
  expect(built.colors.tertiary).toBe(tertiary);
  expect(built.components.button.types.contained.backgroundColor.default).toBe(primary[3]);
  expect(built.components.slider.tooltip.ribbon.backgroundColor).toBe(secondary[3]);
  // JSON writes NaN as null, so this also finds a number that failed to compute anywhere in the
  // records.
  expect(JSON.stringify(built.components)).not.toContain('null');
});

test('the scale answers to positions and names', () => {
  // Spreading works because the scale can be iterated; the names are not among the items.
  expect([...spacing]).toEqual([0, 4, 8, 12, 16, 20, 24, 40, 56, 72]);
  expect([spacing.medium, spacing.huge]).toEqual([16, 72]);
});

test('colours have names of their own beside the palettes', () => {
  const { gray, disabled, rating } = brand('EndUser').colors;
  // The named grays must equal the tones at these positions, in this order.
  expect([gray.surface, gray.background, gray.medium, gray.dark, gray.darker]).toEqual(
    [0, 1, 7, 8, 9].map((tone) => gray[tone]),
  );
  expect(disabled).toEqual({ background: gray[4], content: gray[7] });
  expect(rating).toBe(colors.milan[3]);
});

/**
 * Built once and shared by the tests below, which only read it.
 */
const { components } = brand('EndUser');

test('there is a record for each component, by its name in lower case', () => {
  // The comparison includes the order, which is that of `componentBuilders`.
  expect(Object.keys(components)).toEqual(
    'autocomplete button card checkbox checkboxswitch dropdown grid input list progress radiogroup rating slider stepper tag text textarea'.split(
      ' ',
    ),
  );
  expect(components.textarea).toEqual(components.input);
  // A partial match, because the autocomplete adds `field` and `list` to what it takes from the
  // input.
  expect(components.autocomplete).toMatchObject(components.input);
});

test.each([
  ['h1', 'xxlarge', 'xlarge', 'bold'],
  ['h2', 'xlarge', 'large', 'bold'],
  ['h3', 'large', 'medium', 'bold'],
  ['h4', 'medium', 'small', 'bold'],
  ['p', 'medium', 'small', 'regular'],
  ['small', 'small', 'small', 'regular'],
  ['tiny', 'xsmall', 'xsmall', 'regular'],
] as const)('%s is set in its own size', (entry, size, height, weight) => {
  expect(components.text[entry]).toEqual({
    fontsize: fontSizes[size],
    lineHeight: lineHeights[height],
    fontWeight: fontWeights[weight],
  });
});

// The expected value uses `hexToRgb` too, so this checks the tone and the opacity, not the format
// of the colour.
test('hovered and focused controls have the brand’s colour, half transparent', () => {
  const strongest = colors.madrid[3];
  expect(components.button.types.outline.backgroundColor.hover).toBe(hexToRgb(strongest, 0.3));
  expect(components.checkboxswitch.focus.checked.backgroundColor).toBe(hexToRgb(strongest, 0.2));
});

// Names are case-sensitive, so `wellness` falls back to the default. `toString` exists on every
// plain object and must not be mistaken for a theme.
test.each([
  [undefined, 'EndUser'],
  ['wellness', 'EndUser'],
  ['toString', 'EndUser'],
  ['Wellness', 'Wellness'],
])('a provider named %s gives the theme %s', (name, expected) => {
  expect(olderTheme(name, 'xx-XX')).toEqual(brand(expected));
});

test('an accessor reads the theme among the props of a component', () => {
  const props = { theme: { nivra: brand('Gyms') } };
  // Each leaf of the accessor is a function of the props, and looks for the theme under
  // `theme.nivra`.
  expect(theme.components.button.height.default(props)).toBe(48);
  expect(theme.colors.primary[3](props)).toBe(colors.newYork[3]);
  // `Reflect.get` allows names that the types would reject. The placeholder for `primary` has one
  // tone per letter, seven in all, so positions 0 to 6 exist and 7 does not.
  expect(Reflect.get(theme.colors, 'purple')).toBeUndefined();
  expect(Reflect.get(theme.colors.primary, '7')).toBeUndefined();
});

test('texts and boxes of both sets keep their look below any provider', () => {
  const names = ['older', 'current'];
  const both = (
    <Box testID="box" p="medium">
      <Text.Tiny>{names[0]}</Text.Tiny>
      <KitText.Tiny>{names[1]}</KitText.Tiny>
    </Box>
  );
  // The same tree is rendered below each provider in turn. The styles are read before unmounting
  // and compared as JSON, so equal content is enough and keys set to undefined do not count.
  const looks = [Provider, ThemeProvider].map((Above) => {
    const { unmount } = render(<Above theme="EndUser">{both}</Above>);
    const look = names.map((text) => screen.getByText(text).props.style);
    const box = screen.getByTestId('box').props.style;
    unmount();
    return JSON.stringify([look, box]);
  });
  expect(looks[0]).toBe(looks[1]);
});
