/*
 * Tests the components' looks and their behaviour on presses, slides and changed props. The rarely
 * used ones are imported from their own module and not from the index, whose lazy versions would
 * suspend on the first render. Many expected values are looked up in the tokens and theme colours,
 * so they follow a changed token, while sizes and opacities written as numbers must be kept in
 * step by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text as FrameworkText } from 'react-native';
import { loadNamespaces } from '@/shell/i18n';
import { defaultTokens, icons } from '../assets';
import { Button, type ButtonProps, Tag, Text } from '.';
import { Chip, List, Result, Slider, Stepper } from './rarely-used';
import { colorOf, defaultTheme, kitTokens, ThemeProvider, themeColors, useTheme } from './theme';
import { typeface } from './theme/typography';

const { fontSizes, lineHeights } = defaultTokens;

beforeAll(() => loadNamespaces('code_cross'));

/** What a control is called does not matter here. */
const label = 'Book';

// Each row names a variant and its tokens for font size and line height. The two can differ:
// display4 takes the size xlarge with the height medium.
test.each([
  ['display1', 'xhuge', 'xhuge'],
  ['display2', 'xxxlarge', 'xxlarge'],
  ['display3', 'xxlarge', 'xlarge'],
  ['display4', 'xlarge', 'medium'],
  ['displayNumber', 'xxxlarge', 'xxlarge'],
  ['h1', 'huge', 'huge'],
  ['h2', 'xxxlarge', 'xxxlarge'],
  ['h3', 'xxlarge', 'xxlarge'],
  ['h4', 'xlarge', 'xlarge'],
  ['h5', 'large', 'large'],
  ['body1', 'medium', 'medium'],
  ['body2', 'small', 'small'],
  ['caption', 'xsmall', 'xsmall'],
  ['overline', 'xsmall', 'xsmall'],
  ['sectionTitle', 'xsmall', 'xsmall'],
  ['smallestException', 'xxsmall', 'xxsmall'],
] as const)('%s has its size and line', (variant, size, height) => {
  render(<Text variant={variant}>{variant}</Text>);
  expect(screen.getByText(variant)).toHaveStyle({
    fontSize: fontSizes[size],
    lineHeight: lineHeights[height],
  });
});

test('on Android the font’s name contains its weight', () => {
  // On Android the weight goes into the family's name and no fontWeight is given; regular adds
  // nothing.
  expect(typeface('Inter', 'bold', 'android')).toEqual({ fontFamily: 'Inter-700' });
  expect(typeface('Inter', 'regular', 'android')).toEqual({ fontFamily: 'Inter' });
  expect(typeface('Inter', 'bold', 'ios')).toEqual({ fontFamily: 'Inter', fontWeight: '700' });
  expect(kitTokens.fontWeights.bold).toBe('700');
});

function Spacing() {
  return <FrameworkText>{useTheme().spacing.medium}</FrameworkText>;
}

// The inner provider does not inherit: it shows the default 20, not the 7 set around it.
test('a provider without a theme gives the default one, also inside another provider', () => {
  const spacing = { ...defaultTheme.spacing, medium: 7 };
  render(
    <ThemeProvider theme={{ ...defaultTheme, spacing }}>
      <Spacing />
      <ThemeProvider>
        <Spacing />
      </ThemeProvider>
    </ThemeProvider>,
  );
  expect(screen.getAllByText(/\d/).map((text) => text.props.children)).toEqual([7, 20]);
});

// ButtonText adds the digits 80 to a colour. With a short one such as #ABC this would give #ABC80,
// which is no valid colour.
test('colours to which opacity digits are added have exactly six digits', () => {
  for (const color of [colorOf('primary'), colorOf('secondary'), themeColors.uplift]) {
    expect(color).toMatch(/^#[\dA-F]{6}$/i);
  }
  expect(colorOf('text.secondary')).toBe(themeColors.deep);
});

describe('a button', () => {
  // Draws a button with a mock handler and returns the mock. An icon button gets no label.
  const show = (props: ButtonProps) => {
    const onPress = jest.fn();
    render(
      <Button onPress={onPress} {...props}>
        {props.variant === 'icon' ? undefined : label}
      </Button>,
    );
    return onPress;
  };

  // The button table's primary and secondary resolve to vibin and stamina, as the rows below
  // expect.
  const { white, vibin, stamina, light, clear } = themeColors;

  // Each row gives the props, the label's colour and styles of the frame. The frame is matched
  // only in part, so a row lists just what matters to it.
  test.each([
    [{}, white, { backgroundColor: vibin }],
    [{ disabled: true }, light, { backgroundColor: clear }],
    [{ variant: 'outline' }, vibin, { borderColor: vibin, borderWidth: 1, borderRadius: 999 }],
    [{ variant: 'outline', disabled: true }, light, { borderColor: clear }],
    [{ variant: 'outline', type: 'secondary' }, stamina, { borderColor: stamina }],
    [{ type: 'inverted', disabled: true }, stamina, { backgroundColor: white, opacity: 0.75 }],
    [{ loading: true }, white, { opacity: 0.75, paddingLeft: 0 }],
    [{ loading: true, size: 'large' }, white, { opacity: 0.75, paddingLeft: 8 }],
    [{ variant: 'text', type: 'inverted', disabled: true }, white, { opacity: 0.75 }],
    [{ variant: 'link', type: 'secondary' }, stamina, {}],
  ] as const)('with %j has its colours', (props, color, frame) => {
    show(props);
    expect(screen.getByText(label)).toHaveStyle({ color });
    expect(screen.getByTestId('button')).toHaveStyle(frame);
  });

  // In turn: no table entry for secondary with the default variant, no icon given, and no entry
  // for inverted icon buttons.
  test.each([
    { type: 'secondary' },
    { variant: 'icon' },
    { variant: 'icon', type: 'inverted', icon: icons.Close },
  ] as const)('with %j does not exist', (props) => {
    show(props);
    expect(screen.queryByTestId('button')).toBeNull();
  });

  // A loading link still takes its press, unlike the other loading buttons here.
  test.each([
    [{}, 1],
    [{ disabled: true }, 0],
    [{ loading: true }, 0],
    [{ loading: true, variant: 'link' }, 1],
    [{ disabled: true, variant: 'link' }, 0],
    [{ loading: true, variant: 'icon', icon: icons.Close }, 0],
  ] as const)('with %j takes %i presses', (props, times) => {
    const onPress = show(props);
    fireEvent.press(screen.getByTestId('button'));
    expect(onPress).toHaveBeenCalledTimes(times);
  });

  test('of text turns half transparent while it is held', () => {
    show({ variant: 'text' });
    fireEvent(screen.getByTestId('button'), 'pressIn');
    expect(screen.getByText(label)).toHaveStyle({ color: `${vibin}80` });
    fireEvent(screen.getByTestId('button'), 'pressOut');
    expect(screen.getByText(label)).toHaveStyle({ color: vibin });
  });

  test.each([
    ['small', 40],
    ['large', 48],
  ] as const)('with an icon is round, %s being %i wide', (size, width) => {
    show({ variant: 'icon', icon: icons.Close, size });
    expect(screen.getByTestId('button')).toHaveStyle({ width, height: width });
  });
});

test('a tag keeps its background colour, and takes the caller’s margins', () => {
  render(
    <Tag testID="tag" variant="success" style={{ backgroundColor: 'red', marginTop: 3 }}>
      {label}
    </Tag>,
  );
  expect(screen.getByTestId('tag')).toHaveStyle({
    backgroundColor: themeColors.success,
    marginTop: 3,
  });
});

// Selected wins over disabled: with both, the content is white and not light.
test.each([
  [{}, 'secondary', 12],
  [{ disabled: true }, 'light', 12],
  [{ disabled: true, selected: true }, 'white', 12],
] as const)('a chip with %j has its content colour', (props, color, fontSize) => {
  render(<Chip {...props}>{label}</Chip>);
  expect(screen.getByText(label)).toHaveStyle({ color: colorOf(color), fontSize });
});

test('an accordion shows its rows and says so when its caller opens it', () => {
  // The same tree is drawn twice with a different value, as the accordion holds no open state of
  // its own.
  const rows = (expanded: boolean) => (
    <List.Accordion accessibilityLabel="Gyms" expanded={expanded}>
      <List.Item title="River Park" />
    </List.Accordion>
  );
  const { rerender } = render(rows(false));
  expect(screen.getByLabelText('Gyms')).toBeCollapsed();
  expect(screen.queryByText('River Park')).toBeNull();
  rerender(rows(true));
  expect(screen.getByLabelText('Gyms')).toBeExpanded();
  expect(screen.getByText('River Park')).toBeTruthy();
});

// Five items are given each time. A limit of 2 leaves 3 to be counted, and with dots none follows
// the last drawn item. Limit 0 draws all five without a count.
test.each([
  [{ limit: 2 }, ['a', 'b', '+ 3']],
  [{ limit: 3, dots: true }, ['a', '•', 'b', '•', 'c', '+ 2']],
  [{ limit: 0 }, ['a', 'b', 'c', 'd', 'e']],
])('details with %j read %j', (props, texts) => {
  const items = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id, children: id }));
  render(<Result.Details items={items} renderItem={Text} {...props} />);
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(texts);
});

// The fill is the index over the count less one: step 2 of 5 gives 2 / 4 = 50%. Index 9 of 3 is
// held at 100%, and a single step, where the divisor would be 0, counts as full.
test.each([
  [0, 3, '0%'],
  [1, 3, '50%'],
  [2, 5, '50%'],
  [9, 3, '100%'],
  [1, 1, '100%'],
] as const)('at step %i of %i the line is filled by %s', (activeIndex, count, width) => {
  const items = Array.from({ length: count }, (_, id) => ({ id, text: `${id}` }));
  render(<Stepper items={items} activeIndex={activeIndex} />);
  expect(screen.getByTestId('stepper-fill')).toHaveStyle({ width });
});

describe('a slider', () => {
  // Tests have no real layout, so this event supplies the track's width.
  const layout = { nativeEvent: { layout: { width: 100, height: 44 } } };
  // Grabs the handle at 0 and moves it, but leaves the release to the caller, so that a test can
  // look at the slider while it is held.
  const slide = (name: string, way: number) => {
    const handle = screen.getByLabelText(name);
    fireEvent(handle, 'responderGrant', { nativeEvent: { pageX: 0 } });
    fireEvent(handle, 'responderMove', { nativeEvent: { pageX: way } });
    return () => fireEvent(handle, 'responderRelease', { nativeEvent: { pageX: way } });
  };

  test('reports a pair in which only the moved end is new', () => {
    const onValueChange = jest.fn();
    render(
      <Slider.Ranged
        value={[2, 4]}
        onValueChange={onValueChange}
        tooltipProps={{ showRibbon: true }}
      />,
    );
    const [track] = screen.getByTestId('ranged-slider').children;
    if (typeof track === 'object') fireEvent(track, 'layout', layout);
    expect(screen.queryByTestId('slider-tooltip')).toBeNull();

    const release = slide('Maximum', 20);
    // A move of 20 on the track of 100 takes the maximum from 4 to 6. The second argument is the
    // index of the moved end.
    expect(onValueChange).toHaveBeenLastCalledWith([2, 6], 1);
    expect(screen.getByText('Current Step')).toBeTruthy();
    release();
    expect(screen.queryByTestId('slider-tooltip')).toBeNull();
  });

  test('with one value reports its start and its end as changes too', () => {
    const onValueChange = jest.fn();
    render(<Slider.Simple accessibilityLabel="Level" value={3} onValueChange={onValueChange} />);
    // Moves by 0 and releases at once: one call comes from the grab and one from the release, and
    // the move adds none.
    slide('Level', 0)();
    expect(onValueChange.mock.calls).toEqual([
      [[3], 0],
      [[3], 0],
    ]);
  });

  test.each([
    [undefined, '1', 2],
    [3, '3', 2],
    [[2, 7], '2 - 7', 0],
  ])('in a container at %j shows %s', (sliderValue, title, marks) => {
    render(
      <Slider.Container sliderValue={sliderValue} trackMarks={[3, 5]}>
        <Slider />
      </Slider.Container>,
    );
    expect(screen.getByText(title)).toBeTruthy();
    // The pattern counts every mark whose ID contains active-mark, while the exact string below
    // counts only the active one. At 3, one of the two marks is active.
    expect(screen.queryAllByTestId(/active-mark/)).toHaveLength(marks);
    if (title === '3') expect(screen.getAllByTestId('active-mark')).toHaveLength(1);
  });
});
