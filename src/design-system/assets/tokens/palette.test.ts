/*
 * Checks that the theme's colours contrast enough with the grounds they are listed with. Each
 * table row names a use, its colour and its grounds, and `contrast` compares them pair by pair
 * through `luminance`. The colours come from the composed theme, so the way it assigns the palette
 * is tested as well.
 */
import { composeTheme } from '../../theme';
import { defaultTokens } from '.';
import { hexToRgb } from './hex-to-rgb';

/**
 * The relative luminance of WCAG, from 0 for black to 1 for white. It reads pairs of hex digits,
 * so the colour must be written as `#RRGGBB`.
 */
function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = (color.match(/[\da-f]{2}/gi) ?? []).map((pair) => {
    const share = Number.parseInt(pair, 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/**
 * Sorting puts the darker colour first, so the order of the arguments doesn't matter. White on
 * black gives 1.05 / 0.05 = 21, a colour on itself gives 1.
 */
function contrast(one: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const { colors, components } = composeTheme(defaultTokens);
const { feedback, text } = colors;
const grounds = [colors.white, colors.sand, colors.clear, colors.clearNew];

/**
 * These must reach 4.5 to 1, the least that WCAG's level AA asks for text of normal size.
 */
const readable: [what: string, ink: string, on: readonly string[]][] = [
  ['texts', text.primary, [...grounds, colors.light, colors.lightNew, colors.neon, colors.energy]],
  ['secondary texts', text.secondary, [...grounds, colors.lightest, colors.lightNew]],
  ['placeholders', components.input.placeholder, grounds],
  ['links', colors.primary, grounds],
  ['labels on buttons', colors.white, [colors.primary, colors.secondary, colors.verve]],
  ['labels of disabled buttons', components.button.disabled.content, [colors.lightest]],
  ['good news', feedback.success.dark, [...grounds, feedback.success.light]],
  ['notes', feedback.informative.dark, [...grounds, feedback.informative.light]],
  ['warnings', feedback.attention.dark, [...grounds, feedback.attention.light]],
  ['violet tones', colors.deepNew, [...grounds, colors.neutralNew]],
];

test.each(readable)('%s can be read', (_what, ink, on) => {
  for (const ground of on) {
    expect({ ink, ground, isReadable: contrast(ink, ground) >= 4.5 }).toMatchObject({
      isReadable: true,
    });
  }
});

/**
 * For shapes rather than running text, 3 to 1 is enough.
 */
const visible: [what: string, color: string, on: readonly string[]][] = [
  ['frames of controls', colors.elements.selectionAndIcons, grounds],
  ['the focus ring', colors.relaxNew, [...grounds, colors.stamina]],
  ['white symbols on badges', colors.white, [colors.upliftNew, colors.brandingVerve, colors.vibin]],
  ['icons of neutral notes', feedback.neutral.dark, [feedback.neutral.light]],
];

test.each(visible)('%s can be seen', (_what, color, on) => {
  for (const ground of on) expect(contrast(color, ground)).toBeGreaterThanOrEqual(3);
});

test('a colour at an opacity', () => {
  expect(hexToRgb('#1C1443', 0.4)).toBe('rgba(28,20,67,0.4)');
  // A colour that isn't written as six hex digits comes back as it was given.
  expect(hexToRgb('transparent', 0.4)).toBe('transparent');
});
