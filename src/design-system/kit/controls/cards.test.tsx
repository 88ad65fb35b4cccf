/*
 * Renders event cards, plan lines and chips, and checks what they show and which handler a press
 * reaches. The colour of a day's dot is checked by calling its function directly. Several tests
 * render once and then rerender with other props, so their mocks keep counting across both steps.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { icons } from '../../assets';
import { getTheme } from '../../theme';
import { Chips } from './Chips';
import { getIndicatorColor } from './DateTile';
import { EventCard } from './EventCard';
import { PlanCard } from './PlanCard';

const { colors } = getTheme();
const label = 'Near me';
const date = { day: '14', dayOfWeek: 'Tue', month: 'Oct' };
const event = { name: 'Morning flow', place: 'Casa Lume', time: '07:30' };

// An active day has a white dot with or without an event. The event matters only on an inactive
// day, where it changes "light" to "primary".
test.each([
  [true, true, 'white'],
  [true, false, 'white'],
  [false, true, 'primary'],
  [false, false, 'light'],
])('a day that is active: %s, with an event: %s, has a %s dot', (active, hasEvent, color) => {
  expect(getIndicatorColor(active, hasEvent)).toBe(color);
});

test('a day shows its month only while it cannot be pressed', () => {
  const { rerender } = render(<EventCard small active date={date} />);
  expect(screen.getByText('Oct')).toHaveStyle({ color: colors.white });
  // The fixture holds "Tue" and a string query is case-sensitive, so the card must change the text
  // itself, not just its style.
  expect(screen.getByText('TUE')).toBeVisible();
  rerender(<EventCard small date={date} onPress={jest.fn()} testID="day" />);
  expect(screen.queryByText('Oct')).toBeNull();
  expect(screen.getByText('14')).toHaveStyle({ color: colors.secondary });
  // This would also pass if the state were `false`; the check of `accessibilityState` below tells
  // `false` from `undefined`.
  expect(screen.getByTestId('day')).not.toBeSelected();
  // Otherwise a browser makes a toggle button of it.
  expect(screen.getByTestId('day').props.accessibilityState?.selected).toBeUndefined();
});

test('the link on an event card has its own press handler', () => {
  const onPress = jest.fn();
  const onLinkPress = jest.fn();
  const handlers = { onPress, onLinkPress };
  const { rerender } = render(<EventCard date={date} event={event} {...handlers} />);
  // A link handler without a `link` text adds no button, so the card itself is the one that is
  // found.
  expect(screen.getAllByRole('button')).toHaveLength(1);

  rerender(<EventCard date={date} event={event} link="Details" {...handlers} />);
  fireEvent.press(screen.getByText('Details'));
  // The first number counts presses of the card, the second those of the link: one press must not
  // reach both.
  expect([onPress.mock.calls.length, onLinkPress.mock.calls.length]).toEqual([0, 1]);
  fireEvent.press(screen.getByText('Morning flow'));
  expect([onPress.mock.calls.length, onLinkPress.mock.calls.length]).toEqual([1, 1]);
});

test('a line of a plan has a link only when there is something to press', () => {
  const buttonProps = { children: 'See the apps' };
  const { rerender } = render(<PlanCard.ListItem text="Apps" buttonProps={buttonProps} />);
  expect(screen.queryByText('See the apps')).toBeNull();

  const onPress = jest.fn();
  rerender(
    <PlanCard.ListItem
      text="Apps"
      variant="feedback.attention.dark"
      icon={icons.Check}
      buttonProps={{ ...buttonProps, onPress }}
    />,
  );
  expect(screen.getByText('Apps')).toHaveStyle({ color: colors.verve });
  fireEvent.press(screen.getByText('See the apps'));
  expect(onPress).toHaveBeenCalled();
});

// The counter shows up to 999 as it is, and 1000 becomes "+999". Zero, a disabled chip and an
// unselected chip show no counter.
test.each([
  [{ selected: true, counter: 999 }, '999'],
  [{ selected: true, counter: 1000 }, '+999'],
  [{ selected: true, counter: 0 }, undefined],
  [{ selected: true, counter: 5, disabled: true }, undefined],
  [{ counter: 5 }, undefined],
])('a chip with %j counts %s', (props, shown) => {
  render(<Chips {...props}>{label}</Chips>);
  // The label has no digit, so the pattern can find just the counter. Without one, both sides
  // become the string "undefined".
  expect(String(screen.queryByText(/\d/)?.props.children)).toBe(String(shown));
});

test('a chip puts its first icon after the label and the second before it', () => {
  render(<Chips icons={[() => 'after', () => 'before']}>{label}</Chips>);
  // The tree is serialised in drawing order and on a single line, so the pattern checks the order
  // of the three texts.
  expect(JSON.stringify(screen.toJSON())).toMatch(/before.*Near me.*after/);
});

test('a disabled chip can still be pressed, and `onPress` goes before `onToggle`', () => {
  const onToggle = jest.fn();
  const onPress = jest.fn();
  const { rerender } = render(
    <Chips disabled onToggle={onToggle}>
      {label}
    </Chips>,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(onToggle).toHaveBeenCalledTimes(1);

  rerender(
    <Chips accessibilityRole="checkbox" onToggle={onToggle} onPress={onPress}>
      {label}
    </Chips>,
  );
  fireEvent.press(screen.getByRole('checkbox', { name: label }));
  // The mock still holds the press from before the rerender, so a count of one means that this
  // press did not reach `onToggle`.
  expect(onToggle).toHaveBeenCalledTimes(1);
  expect(onPress).toHaveBeenCalledTimes(1);
});
