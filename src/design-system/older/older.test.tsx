/*
 * Renders the older components inside their theme provider and checks colours, line limits, labels
 * and callbacks against the tokens and the given texts. Pure helpers of the slider are called
 * directly. The field tests hold back the label's animation, and a small stateful form plays the
 * caller that owns the value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { accessibility } from '@/platform/accessibility';
import { loadNamespaces } from '@/shell/i18n';
import { Button } from './button';
import { Card } from './card';
import { Dropdown } from './dropdown';
import { EventCard } from './event-card';
import { CheckIn } from './gym-card';
import { Input } from './input';
import { PlanCard } from './plan-card';
import { Slider } from './slider';
import { marksOf, tooltipFor } from './slider/tooltips';
import { Step, Stepper } from './stepper';
import { Text } from './text';
import { olderTokens, Provider } from './theme';

// Buttons are looked up by translated labels such as Clear and Show password, so the namespace has
// to be loaded before the first render.
beforeAll(() => loadNamespaces('code_cross'));

const { colors } = olderTokens;

const show = (element: ReactElement, theme?: string) =>
  render(<Provider theme={theme}>{element}</Provider>);

test.each([
  [{}, colors.dark],
  [{ variant: 'secondary' }, colors.paris[3]],
  [{ variant: 'secondary', inverted: true }, colors.white],
] as const)('a text with %j has its colour', (props, color) => {
  show(<Text {...props}>Words</Text>);
  expect(screen.getByText('Words')).toHaveStyle({ color });
});

// An empty variant leaves the ground white even with an intensity; with a variant the intensity
// picks the shade, and leaving it out gives shade 3.
test.each([
  [{}, colors.white],
  [{ variant: '', variantIntensity: 1 }, colors.white],
  [{ variant: 'primary' }, colors.madrid[3]],
  [{ variant: 'primary', variantIntensity: 1 }, colors.madrid[1]],
] as const)('a card with %j has its ground', (props, backgroundColor) => {
  show(<Card testID="card" {...props} />);
  expect(screen.getByTestId('card')).toHaveStyle({ backgroundColor });
});

// Even without a colour for its variant, the card must still draw its ribbon.
test('a card whose variant the brand lacks is drawn without a background colour', () => {
  show(<Card testID="card" variant="tertiary" ribbon={{ text: 'New' }} />, 'Gyms');
  expect(screen.getByTestId('card')).not.toHaveStyle({ backgroundColor: colors.white });
  expect(screen.getByText('New')).toBeTruthy();
});

test('a ribbon does not take the colour intensity of its card', () => {
  show(<Card variantIntensity={1} ribbon={{ text: 'New', variant: 'secondary' }} />);
  expect(screen.getByTestId('card-ribbon')).toHaveStyle({ backgroundColor: colors.paris[3] });
  expect(screen.getByText('New')).toHaveStyle({ color: colors.white });
});

test('a plan card omits empty texts, and has a margin after all buttons except the last', () => {
  show(
    <PlanCard testID="plan" variant="primary" variantIntensity={0}>
      <PlanCard.Content title="" price="€ 10" period="" />
      <PlanCard.Actions>
        {['One', 'Two'].map((name) => (
          <Button key={name}>{name}</Button>
        ))}
      </PlanCard.Actions>
    </PlanCard>,
  );
  // Inversion hangs on the variant being set, so an intensity of 0 still gives white text.
  expect(screen.getByText('€ 10')).toHaveStyle({ color: colors.white });
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual([
    '€ 10',
    'One',
    'Two',
  ]);
});

test('event and gym cards cut long texts and show a building for a missing picture', () => {
  show(
    <>
      <EventCard
        event={{ name: 'Yoga', place: 'Park', time: '7:30' }}
        date={{ day: '12', dayOfWeek: 'Fri', month: 'Jun' }}
      />
      <CheckIn name="Gym" address="Quay" distance="1 km" rating={4} />
    </>,
  );
  const lines = ['Yoga', 'Park', 'Gym', 'Quay'].map((text) => screen.getByText(text));
  // No real layout happens here, so the limits are read from the props: one line each on the event
  // card, two on the gym card.
  expect(lines.map((line) => line.props.numberOfLines)).toEqual([1, 1, 2, 2]);
});

// Four steps have three gaps between them, so step 2 stands at 2 / 3 of the line. The width is
// compared as an exact string: 2 / 3 * 100 ends in 66, while 200 / 3 would end in 67.
test.each([
  [0, '0%', 'A'],
  [2, '66.66666666666666%', 'C'],
  [3, '100%', 'D'],
] as const)(
  'at step %i the line is %s long and only that step shows',
  (activeStep, width, content) => {
    show(
      <Stepper activeStep={activeStep}>
        {['A', 'B', 'C', 'D'].map((name) => (
          <Step key={name} label={`Step ${name}`}>
            <Text>{name}</Text>
          </Step>
        ))}
      </Stepper>,
    );
    expect(screen.getByTestId('stepper-progress')).toHaveStyle({ width });
    expect(screen.getAllByText(/^[A-D]$/).map((text) => text.props.children)).toEqual([content]);
  },
);

describe('a slider', () => {
  // One value marks everything below it, so 4 gives 0 to 3; two values mark what lies strictly
  // between them, so 2 and 6 give 3 to 5. From 5 to 1 there are no marks: 1 - 5 + 1 is -3, which
  // Math.max lifts to 0.
  test.each([
    [0, 10, [0], []],
    [0, 10, [4], [0, 1, 2, 3]],
    [0, 10, [2, 6], [3, 4, 5]],
    [5, 1, [3], []],
  ])('from %i to %i at %j marks %j', (min, max, values, active) => {
    const marks = marksOf(min, max, values);
    expect(marks).toHaveLength(Math.max(max - min + 1, 0));
    expect(marks.filter((mark) => mark.active).map(({ mark }) => mark)).toEqual(active);
  });

  test('shows the first visible tooltip that fits the value', () => {
    // Order decides: the first entry is skipped because it is not marked visible, the second fits
    // only the value 0, and the third has no step and fits any value.
    const entries = [
      { title: 'Hidden' },
      { title: 'Zero', step: 0, visible: true },
      { title: 'Any', visible: true },
    ];
    expect([0, 3].map((value) => tooltipFor(entries, value)?.title)).toEqual(['Zero', 'Any']);
    expect(tooltipFor([], 0)).toBeUndefined();
  });

  test('shows its tooltip and its halo only while it is held', () => {
    const onSlidingComplete = jest.fn();
    show(
      <Slider
        accessibilityLabel="Distance"
        values={[4]}
        tooltip={[{ title: 'Distance', visible: true }]}
        onSlidingComplete={onSlidingComplete}
      />,
    );
    const handle = screen.getByLabelText('Distance');
    const isHeld = () => ['marker-halo', 'slider-tooltip'].map((id) => !!screen.queryByTestId(id));
    expect(isHeld()).toEqual([false, false]);
    fireEvent(handle, 'responderGrant', { nativeEvent: { pageX: 0 } });
    expect(isHeld()).toEqual([true, true]);
    // Moving 56 points to the right takes the value from 4 to 6, which the release then reports.
    fireEvent(handle, 'responderMove', { nativeEvent: { pageX: 56 } });
    fireEvent(handle, 'responderRelease', { nativeEvent: { pageX: 56 } });
    expect(isHeld()).toEqual([false, false]);
    expect(onSlidingComplete).toHaveBeenCalledWith([6], 0);
  });
});

/**
 * Owns the value as a screen would. Without clears no onClean is passed, so pressing the clear
 * button changes nothing.
 */
function Form({ clears }: { clears: boolean }) {
  const [value, setValue] = useState('Marta');
  return (
    <Input
      label="Name"
      maxLength={20}
      value={value}
      onChangeText={setValue}
      onClean={clears ? setValue : undefined}
    />
  );
}

describe('a field', () => {
  // The label stays where it is until this is known.
  beforeEach(() => {
    // A promise that never settles keeps the label's effect from starting an animation that could
    // outlast the test.
    jest.spyOn(accessibility, 'isReduceMotionEnabled').mockReturnValue(new Promise(() => {}));
  });

  const field = () => screen.getByLabelText('Name');

  // The error takes the place of the helper text, and for the border being disabled beats the
  // error.
  test.each([
    [{}, colors.gray[4]],
    [{ error: 'Taken', helper: 'As on your card' }, colors.negative[1]],
    [{ error: 'Taken', disabled: true }, colors.gray[4]],
  ])('with %j has its border', (props, borderColor) => {
    show(<Input label="Name" {...props} />);
    expect(field()).toHaveStyle({ borderColor });
    expect(screen.queryByText('As on your card')).toBeNull();
  });

  test('counts the characters, and leaves clearing to its caller', () => {
    const { rerender } = show(<Form clears={false} />);
    fireEvent.changeText(field(), 'abc');
    expect(screen.getByText('3/20')).toBeTruthy();
    fireEvent.press(screen.getByLabelText('Clear'));
    expect(field().props.value).toBe('abc');
    // The same component in the same place keeps its state, so abc is still there when onClean
    // becomes available.
    rerender(
      <Provider>
        <Form clears />
      </Provider>,
    );
    fireEvent.press(screen.getByLabelText('Clear'));
    expect(field().props.value).toBe('');
    expect(screen.queryByLabelText('Clear')).toBeNull();
  });

  test('hides a password until it is asked to show it', () => {
    show(<Input.Password label="Name" value="secret" />);
    expect(field().props.secureTextEntry).toBe(true);
    fireEvent.press(screen.getByLabelText('Show password'));
    expect(field().props.secureTextEntry).toBe(false);
    // The field has text yet offers no clear button, since that corner belongs to the visibility
    // button.
    expect(screen.queryByLabelText('Clear')).toBeNull();
  });
});

describe('a dropdown', () => {
  const options = [
    { label: 'Lisbon', value: 1 },
    { label: 'Porto', value: 2 },
  ];

  test('reports what is pressed, shows it and closes', () => {
    const onChange = jest.fn();
    show(<Dropdown label="City" options={options} onChange={onChange} />);
    // Nothing is chosen yet, so the accessible name is the prompt alone; after the choice it is
    // prompt and option.
    fireEvent.press(screen.getByLabelText('City'));
    fireEvent.press(screen.getByText('Porto'));
    expect(onChange).toHaveBeenCalledWith(options[1]);
    expect(screen.getByLabelText('City, Porto')).toBeTruthy();
    expect(screen.queryByText('Lisbon')).toBeNull();
  });

  test('does not open while it is disabled, and still shows the chosen option', () => {
    show(
      <Dropdown label="City" disabled options={[{ label: 'Porto', value: 2, selected: true }]} />,
    );
    fireEvent.press(screen.getByLabelText('City, Porto'));
    // An open sheet would list Porto a second time, so a single match shows that it stayed closed.
    expect(screen.getAllByText('Porto')).toHaveLength(1);
    expect(screen.getByText('Porto')).toHaveStyle({ color: colors.dark });
  });
});
