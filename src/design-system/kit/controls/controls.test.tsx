/*
 * Renders the kit's controls and checks them as a member or a screen reader meets them: by text,
 * role, name, state and value. Handlers are mocks, and presses, typing and drags are simulated
 * events. The snackbar tests run on fake timers. The earlier tests look up English names such as
 * "Close" and "Clear", so the test that switches to Portuguese comes after them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { buildCache, buildFallbackLoader, init, loadNamespaces } from '@/shell/i18n';
import { getTheme } from '../../theme';
import { Box, Text } from '../core';
import { Checkbox } from './Checkbox';
import { Dropdown } from './Dropdown';
import { Input } from './Input';
import { List } from './List';
import { Progress } from './Progress';
import { Rating } from './Rating';
import { Result } from './Result';
import { Slider } from './Slider';
import { Snackbar, type SnackbarHandle } from './Snackbar';
import { Stepper } from './Stepper';

beforeAll(() => loadNamespaces('code_cross'));

const { snackbar } = getTheme().components;

describe('a snackbar', () => {
  // Fake timers let a test jump over a snackbar's whole duration. They are put back after each
  // test, so that the tests outside this group run on real time.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Renders a closed snackbar and returns the tools to drive it. `pass` advances the clock inside
  // `act`, so that React has applied the resulting updates before the next check.
  const setUp = (duration: 'fast' | 'slow' | 'indefinite') => {
    const ref = createRef<SnackbarHandle>();
    const onClose = jest.fn();
    render(<Snackbar ref={ref} message="Saved" duration={duration} onClose={onClose} />);
    const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
    // `isShown` is a function because each call has to query the tree as it is at that moment.
    return { ref, onClose, pass, isShown: () => screen.queryByText('Saved') !== null };
  };

  test.each(['fast', 'slow'] as const)(
    'shows %s when it is opened, and goes by itself',
    (duration) => {
      const { ref, onClose, pass, isShown } = setUp(duration);
      expect(isShown()).toBe(false);
      act(() => ref.current?.open());
      // One millisecond before the snackbar would go.
      pass(snackbar.duration[duration] - 1);
      expect(isShown()).toBe(true);
      // Opening it again starts its time anew. With a duration of d it is reopened at d - 1; at d
      // + 1 the first deadline has passed and it still shows; at 2d + 1 it is past the second
      // deadline, 2d - 1, and gone.
      act(() => ref.current?.open());
      pass(2);
      expect(isShown()).toBe(true);
      pass(snackbar.duration[duration]);
      expect(isShown()).toBe(false);
      // Two openings end in one close, so the first timer must not report a close of its own.
      expect(onClose).toHaveBeenCalledTimes(1);
    },
  );

  test('stays until it is closed when its time is indefinite', () => {
    const { ref, onClose, pass, isShown } = setUp('indefinite');
    // Closing a snackbar that is not open must not call the handler.
    act(() => ref.current?.close());
    expect(onClose).not.toHaveBeenCalled();
    act(() => ref.current?.open());
    // An hour in milliseconds.
    pass(3_600_000);
    expect(isShown()).toBe(true);
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(isShown()).toBe(false);
    expect(onClose).toHaveBeenCalledTimes(1);
  });
});

test('a field takes no more than its length, and says how much of it is used', () => {
  const onChangeText = jest.fn();
  const props = { label: 'Title', value: 'Steps', maxLength: 80, onChangeText };
  const { rerender } = render(<Input {...props} />);
  // "Steps" has five characters, out of the 80 allowed.
  expect(screen.getByText('5/80')).toBeVisible();
  // The event hands 81 characters straight to the control's handler, so the cut to 80 has to
  // happen in the control and not in a native field.
  fireEvent.changeText(screen.getByLabelText('Title'), 'x'.repeat(81));
  expect(onChangeText).toHaveBeenCalledWith('x'.repeat(80));

  rerender(<Input {...props} hideMaxLength helper="Seen by all" error="Too short" />);
  expect(screen.queryByText('5/80')).toBeNull();
  // The helper and the error are both given here; the error takes the helper's place.
  expect(screen.queryByText('Seen by all')).toBeNull();
  expect(screen.getByText('Too short')).toBeVisible();
  // React Native knows no `aria-live` on a text, so Android would say nothing.
  expect(screen.getByText('Too short')).toHaveProp('accessibilityLiveRegion', 'polite');
});

test('a field can be emptied while there is something in it', () => {
  const onClean = jest.fn();
  const onChangeText = jest.fn();
  const props = { cleanable: true, onClean, onChangeText };
  const { rerender } = render(<Input {...props} value="" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Input {...props} value="Steps" />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  // Clearing reports an empty text like any other change, and calls `onClean` as well.
  expect(onChangeText).toHaveBeenCalledWith('');
  expect(onClean).toHaveBeenCalled();
});

test('a dropdown shows the chosen option, and passes the whole new option to its handler', () => {
  const options = [
    { label: 'Monday', value: 1, selected: true, open: false },
    { label: 'Tuesday', value: 2, selected: false, open: true },
  ];
  const onChange = jest.fn();
  render(<Dropdown accessibilityLabel="Day" options={options} onChange={onChange} />);
  // While the dropdown is closed, only the chosen option is drawn. Pressing it opens the list, and
  // choosing another closes the list again.
  expect(screen.queryByText('Tuesday')).toBeNull();
  fireEvent.press(screen.getByText('Monday'));
  fireEvent.press(screen.getByText('Tuesday'));
  // The handler receives the option with all its fields, not just its `value`.
  expect(onChange).toHaveBeenCalledWith(options[1]);
  expect(screen.queryByText('Tuesday')).toBeNull();
});

// The track is 240 wide for 24 units, so 10 points make one unit. A move of 26 is 2.6 units, which
// rounds to 3 and takes the minimum from 6 to 9. Long moves stop at the ends of the range, or at
// the other handle: the maximum goes down to 6 and the minimum up to 18, so the two never cross.
test.each([
  ['Maximum', 0, 1000, [6, 24]],
  ['Maximum', 0, -1000, [6, 6]],
  ['Minimum', 0, 1000, [18, 18]],
  ['Minimum', 0, -1000, [0, 18]],
  ['Minimum', 0, 26, [9, 18]],
])('the %s handle moved from %d to %d chooses %j', (name, from, to, values) => {
  const onValuesChange = jest.fn();
  render(
    <Slider min={0} max={24} values={[6, 18]} sliderLength={240} onValuesChange={onValuesChange} />,
  );
  const handle = screen.getByLabelText(name);
  // A drag needs both events: the grant gives the starting point and the move gives the new
  // position.
  fireEvent(handle, 'responderGrant', { nativeEvent: { pageX: from } });
  fireEvent(handle, 'responderMove', { nativeEvent: { pageX: to } });
  expect(onValuesChange).toHaveBeenCalledWith(values);
});

test('a list can be drawn by a box, and its rows have dividers by default', () => {
  render(
    <Box
      as={List<string>}
      mt="large"
      testID="list"
      data={['a', 'b']}
      keyExtractor={String}
      renderItem={({ item }) => (
        <List.Item testID={item} divided={item === 'a' ? undefined : false}>
          <Text>{item}</Text>
        </List.Item>
      )}
    />,
  );
  // The box turns `mt` into a style and passes the list's own props on to it.
  expect(screen.getByTestId('list')).toHaveStyle({ marginTop: 24 });
  // Row "a" passes `undefined`, which leaves the default divider in place; row "b" turns it off
  // with `false`.
  expect(screen.getByTestId('a')).toHaveStyle({ borderBottomWidth: 1 });
  expect(screen.getByTestId('b')).toHaveStyle({ borderBottomWidth: 0 });
});

test('checkboxes and switches tell a screen reader whether they are checked', () => {
  const onChange = jest.fn();
  const onPressIn = jest.fn();
  render(
    <>
      <Checkbox checked accessibilityLabel="Agree" onPressIn={onPressIn} />
      <Checkbox.Switch accessibilityLabel="News" onChange={onChange} />
    </>,
  );
  expect(screen.getByRole('checkbox', { name: 'Agree' })).toBeChecked();
  // No `checked` is given, and the switch must still report a state, namely unchecked.
  expect(screen.getByRole('switch', { name: 'News' })).not.toBeChecked();
  fireEvent.press(screen.getByRole('switch'));
  expect(onChange).toHaveBeenCalledTimes(1);
  fireEvent(screen.getByRole('checkbox'), 'pressIn');
  expect(onPressIn).toHaveBeenCalledTimes(1);
});

test('progress, ratings and steps tell a screen reader their value', () => {
  render(
    <>
      <Box as={Progress} value={12} max={10} variant="hope" height="xxsmall" />
      <Rating value={4.66} />
      <Stepper activeStep={1}>
        <Stepper.Step label="Go" />
        <Stepper.Step label="Check in" />
      </Stepper>
    </>,
  );
  // The value 12 lies above the maximum and is reported as 10.
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ min: 0, max: 10, now: 10 });
  // The rating is rounded to one decimal for its name, from 4.66 to 4.7.
  expect(screen.getByLabelText('4.7/5')).toBeVisible();
  // `activeStep` counts from zero while the name counts from one, so 1 selects the step called
  // "2/2".
  expect(screen.getByLabelText('2/2. Check in')).toBeSelected();
});

const time = '07:30';

test('a result draws its details with the given text component', () => {
  const items = [
    { children: 'Today', variant: 'deep' as const },
    { children: <Text key="t">{time}</Text> },
  ];
  render(
    <Result title="Casa Lume">
      <Result.Details items={items} renderItem={Text.Caption} />
    </Result>,
  );
  // The size comes from `Text.Caption` and the colour from the item's own `variant`.
  expect(screen.getByText('Today')).toHaveStyle({ fontSize: 12, color: getTheme().colors.deep });
  expect(screen.getByText('07:30')).toBeVisible();
});

test('the built-in buttons of a control have names in the member’s language', async () => {
  init({
    namespaces: ['code_cross'],
    staging: false,
    language: 'pt-BR',
    fallbackLoader: buildFallbackLoader(),
    cache: buildCache(),
    enableOTAUpdate: false,
    track: { sendEvent: () => {} },
  });
  // The texts are loaded again after `init`, because the load before the tests ran without this
  // language setting.
  await loadNamespaces('code_cross');
  render(
    <>
      <Input cleanable value="Steps" />
      <Slider min={0} max={24} values={[6, 18]} onValuesChange={jest.fn()} />
    </>,
  );
  // These are the translations of "Clear", "Minimum" and "Maximum".
  for (const name of ['Limpar', 'Mínimo', 'Máximo'])
    expect(screen.getByLabelText(name)).toBeVisible();
});
