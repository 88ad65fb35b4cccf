/*
 * Checks composing, merging, the accessor and the provider through the module's index. Most
 * expected values are read from the default tokens, so the tables check which token reaches which
 * path and not what the token's value is. The provider tests render a component that records the
 * theme it gets in a shared list, which is emptied before each rendering.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { defaultTokens as tokens } from '../assets/tokens';
import {
  composeTheme,
  createTheme,
  getTheme,
  merge,
  ThemeProvider,
  theme,
  useNivra,
  v3theme,
} from '.';

/**
 * A path into a theme and the value expected there; the tables below are lists of these.
 */
type Row = readonly [path: string, value: unknown];

/**
 * Walks a dotted path. `Object(value)` turns a missing step into an empty object, so a wrong path
 * gives undefined and fails the comparison instead of throwing. A number in a path is an index:
 * `colors.feedback.success.0` reads the first colour of the pair.
 */
function at(from: unknown, path: string): unknown {
  return path.split('.').reduce((value, name) => Reflect.get(Object(value), name), from);
}

/**
 * Four rows for one value: `sides('padding', 12)` expects 12 at `padding.top`, `padding.right`,
 * `padding.bottom` and `padding.left`.
 */
const sides = (path: string, value: number): Row[] =>
  ['top', 'right', 'bottom', 'left'].map((side) => [`${path}.${side}`, value]);

const { borders, colors, elevations, fontSizes, fontWeights, lineHeights, radii, spacing } = tokens;

/**
 * Feedback colours are pairs that can be read by index and by name, so `attention.1` and
 * `attention.dark` expect the same colour.
 */
const roles: Row[] = [
  ['colors.primary', colors.vibin],
  ['colors.secondary', colors.stamina],
  ['colors.text.primary', colors.stamina],
  ['colors.text.secondary', colors.deep],
  ['colors.text.disabled', colors.light],
  ['colors.elements.selectionAndIcons', colors.medium],
  ['colors.elements.lineAndBorders', colors.light],
  ['colors.elements.backgroundAndDisabled', colors.clear],
  ['colors.feedback.success.0', colors.success],
  ['colors.feedback.success.dark', colors.hope],
  ['colors.feedback.informative.light', colors.neutral],
  ['colors.feedback.informative.1', colors.relax],
  ['colors.feedback.attention.light', colors.attention],
  ['colors.feedback.attention.1', colors.verve],
  ['colors.feedback.attention.dark', colors.verve],
  ['colors.feedback.neutral.light', colors.light],
  ['colors.feedback.neutral.dark', colors.medium],
  ['baseFont', tokens.fonts.rubik],
  ['baseFontSize', fontSizes.medium],
  ['v3theme', false],
];

/**
 * Paths start at the card's own record. Numbers written out, such as 16 for `plan.radius`, are
 * expected as they stand, whatever the tokens hold.
 */
const card: Row[] = [
  ['backgroundColor', colors.white],
  ...sides('padding', spacing.small),
  ['radii', radii.small],
  ['elevation', elevations.small],
  ['ribbon.radius', radii.circle],
  ['plan.padding.top', spacing.xxxlarge],
  ['plan.padding.left', spacing.large],
  ['plan.radius', 16],
  ['plan.tag.position.left', spacing.large],
  ['plan.subtitle.margin.bottom', spacing.xxsmall],
  ['plan.subtitle.font.color', colors.deep],
  ['plan.subtitle.font.size', fontSizes.xsmall],
  ['plan.title.color', colors.stamina],
  ['plan.description.color', colors.deep],
  ['plan.price.currency.margin.right', spacing.xxxsmall],
  ['plan.price.margin.top', spacing.xxsmall],
  ['plan.list.item.margin.bottom', spacing.small],
  ['plan.list.item.font.color', colors.stamina],
  ['plan.list.button.font.color', colors.stamina],
  ['plan.list.button.font.weight', fontWeights.medium],
  ['plan.list.button.margin.top', spacing.xsmall],
  ['plan.actions.buttonText.margin.bottom', 0],
  ['gym.checkIn.header.margin.bottom', spacing.small],
  ['gym.checkIn.avatar.border.width', borders.small],
  ['gym.checkIn.title.font.weight', fontWeights.regular],
  ['event.icon.fill', colors.stamina],
  ...sides('event.info.padding', spacing.small),
  ['event.info.name.height', spacing.medium],
  ['event.info.name.fontSize', fontSizes.medium],
  ['event.info.place.color', colors.deep],
  ['event.date.backgroundColor', colors.vibin],
  ['event.date.dayOfWeek.marginBottom', spacing.xxsmall],
  ['event.date.month.fontWeight', fontWeights.medium],
];

/**
 * The native card has a record of its own, with margins and line heights that the rows above don't
 * check for the plain card.
 */
const cardNative: Row[] = [
  ['plan.title.margin.bottom', spacing.xxsmall],
  ['plan.title.lineHeight', lineHeights.medium],
  ['plan.description.color', colors.deep],
  ['plan.price.margin.bottom', spacing.large],
  ['plan.list.margin.top', spacing.large],
  ['plan.list.item.icon.margin.right', spacing.xxsmall],
  ['plan.actions.buttonText.margin.top', spacing.xsmall],
  ['plan.actions.margin.top', spacing.xxsmall],
];

describe('a composed theme', () => {
  const composed = composeTheme(tokens);

  test.each([
    ['roles', composed, roles],
    ['card record', composed.components.card, card],
    ['native card record', composed.components.cardnative, cardNative],
  ])('its %s', (_name, record, rows) => {
    // The rows are rebuilt with the values found, so one failure lists all paths that differ, by
    // name.
    expect(rows.map(([path]) => [path, at(record, path)])).toEqual(rows);
  });

  test('holds a record for each of the 39 components, under lower-case names', () => {
    const names = Object.keys(composed.components);
    expect(names).toHaveLength(39);
    expect(names.filter((name) => name !== name.toLowerCase())).toEqual([]);
    expect(names).toContain('navigationmenu');
  });

  test('is new every time and leaves the tokens as they were', () => {
    // The tokens are compared as text, because comparing the object with itself after a change in
    // place would find no difference.
    const before = JSON.stringify(tokens);
    expect(composeTheme(tokens)).not.toBe(composed);
    expect(JSON.stringify(tokens)).toBe(before);
  });

  // The card takes its background from `colors.white`, so the new white shows that components are
  // built from the merged colours. The radius of 4 shows that an override of a component's record
  // still wins over the built one, which has 16. With the old white put back, the colours must
  // equal those of the plain theme.
  test('applies a variant’s colours to the components, and changes nothing else', () => {
    const { colors: changed, components } = composeTheme(tokens, {
      colors: { white: '#FFFFF0' },
      components: { card: { plan: { radius: 4 } } },
    });
    expect(components.card.backgroundColor).toBe('#FFFFF0');
    expect(components.card.plan.radius).toBe(4);
    expect({ ...changed, white: colors.white }).toEqual(composed.colors);
  });

  // An override by name must change the list entry as well: `medium` is the step of 20, so 21
  // appears in its place among the values. In the pair, `dark` is the second colour, and the first
  // stays as it was.
  test('takes single steps of a scale and single colours of a pair', () => {
    const changed = composeTheme(tokens, {
      spacing: { medium: 21 },
      colors: { feedback: { attention: { dark: '#C00000' } } },
    });
    expect([...changed.spacing]).toEqual([...spacing].map((step) => (step === 20 ? 21 : step)));
    expect(changed.spacing.small).toBe(spacing.small);
    expect([...changed.colors.feedback.attention]).toEqual([colors.attention, '#C00000']);
  });
});

test('the values of a scale increase, and can be read by name and by index', () => {
  for (const scale of [spacing, fontSizes, lineHeights, fontWeights]) {
    // Both sides are copied, since `sort` works in place and would reorder the scale itself. The
    // comparison by difference is needed because the default order is that of text, which puts 16
    // before 4.
    expect([...scale]).toEqual([...scale].sort((a, b) => a - b));
  }
  expect(fontWeights[3]).toBe(fontWeights.semiBold);
});

test('merging replaces arrays and merges objects', () => {
  // `a` is a record on both sides, so it keeps `b`, while its list `[1, 2]` gives way to `[3]` as
  // a whole. The second check makes sure that merging copies the nested record and leaves `first`
  // alone.
  const first = { a: { b: 1, c: [1, 2] }, d: 1 };
  expect(merge(first, { a: { c: [3] }, e: 2 })).toEqual({ a: { b: 1, c: [3] }, d: 1, e: 2 });
  expect(first).toEqual({ a: { b: 1, c: [1, 2] }, d: 1 });
});

test('the accessor reads the same path of the props', () => {
  const nivra = getTheme({ theme: v3theme });
  const props = { theme: { nivra } };
  expect(theme(props)).toBe(nivra);
  expect(theme.spacing.medium(props)).toBe(spacing.medium);
  // Reading a path twice must give the same function, so that an accessor keeps its identity
  // between renders.
  expect(theme.spacing.medium).toBe(theme.spacing.medium);
  expect(theme.components.card.event.info.name.height(props)).toBe(spacing.medium);
  expect(theme.colors(props).secondary).toBe(colors.stamina);
  // The accessor lists the names of the real scale, and a name that the scale lacks gives
  // undefined rather than an accessor.
  expect(Object.keys(theme.radii)).toEqual(Object.keys(radii));
  expect(Reflect.get(theme.spacing, 'gigantic')).toBeUndefined();
});

/**
 * Shared by the tests below and filled by `Look`, with one entry for each time it renders.
 */
const seen: ReturnType<typeof useNivra>[] = [];

function Look() {
  seen.push(useNivra());
  return null;
}

function themesOf(element: ReactElement) {
  seen.length = 0;
  render(element);
  // A copy, because the next call empties the shared list and would take an earlier result with
  // it.
  return [...seen];
}

/**
 * An undefined locale lets the provider's default apply, so `under()` and `under('pt-BR')` must
 * find the same record.
 */
const under = (locale?: string) => (
  <ThemeProvider locale={locale}>
    <Look />
  </ThemeProvider>
);

describe('the provider', () => {
  test('composes once for each locale and variant', () => {
    const [first] = themesOf(under());
    expect(first).toEqual(composeTheme(tokens));
    expect(themesOf(under('pt-BR'))[0]).toBe(first);
    // The unknown locale is composed separately, so it is compared by value: its theme equals the
    // default one without having to be the same object.
    expect(themesOf(under('xx'))).toEqual([first]);
  });

  // The inner provider has no variant and must not take over that of the outer one. The outer
  // `Look` renders first, hence true before false.
  test('gives each subtree its own variant', () => {
    const nested = (
      <ThemeProvider theme={v3theme}>
        <Look />
        {under()}
      </ThemeProvider>
    );
    expect(themesOf(nested).map((found) => found.v3theme)).toEqual([true, false]);
  });

  // The first variant returns an acceptable record but wasn't made by `createTheme`; the second
  // was, but answers with a string. `JSON.parse` hides that string from the type checker.
  test.each([
    [
      'a plain function',
      () => ({}),
      "Invalid 'theme' parameter. Expected one generated by createTheme() function.\n" +
        '    Did you sent a function directly to <ThemeProvider />?\n    ',
    ],
    [
      'a variant that answers a text',
      createTheme(() => JSON.parse('"blue"')),
      "Invalid 'theme' return value. Expected 'object', got string.",
    ],
  ])('refuses %s', (_name, variant, message) => {
    // `Object(...)` drops the type of the options, which would otherwise not let the plain
    // function through.
    expect(() => getTheme(Object({ theme: variant }))).toThrow(new TypeError(message));
  });
});
