import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AlwaysPressable, arrive, comeToRest, Pressable, Question } from '.';

jest.unmock('./guard');
jest.mock('../os', () => ({ os: 'android' }));

/** Called back once a busy screen has been drawn. */
let mockWaitingForIt: (() => void) | undefined;
let mockIsBusy = false;
jest.mock('./surface', () => ({
  ...jest.requireActual('./surface'),
  whenDrawn(then: () => void) {
    if (mockIsBusy) mockWaitingForIt = then;
    else then();
  },
}));

let now = 10_000;
const onPress = jest.fn();

beforeEach(() => {
  now += 10_000;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  onPress.mockClear();
});

const button = (words: string, isFinal = false) => (
  <Pressable isFinal={isFinal} onPress={() => onPress(words)}>
    <Text>{words}</Text>
  </Pressable>
);

/** Presses after these times, counted from now. Returns for each whether it counted. */
function press(words: string, ...times: number[]) {
  const start = now;
  return times.map((time) => {
    now = start + time;
    onPress.mockClear();
    fireEvent.press(screen.getByText(words));
    return onPress.mock.calls.length === 1;
  });
}

test('a control that has just appeared takes no press until it stands still', () => {
  render(button('Book class'));
  expect(press('Book class', 340)).toEqual([false]);
  now += 10_000;
  expect(press('Book class', 0, 100, 200)).toEqual([true, true, true]);
});

test('a busy phone that hears late of a press counts it for what was there', () => {
  render(button('Book class'));
  const touch = { nativeEvent: { timestamp: now + 200 } };
  now += 2000;
  fireEvent.press(screen.getByText('Book class'), touch);
  expect(onPress).not.toHaveBeenCalled();
  expect(press('Book class', 0)).toEqual([true]);
});

test('what a busy screen draws late takes no press until it has stood there', () => {
  mockIsBusy = true;
  render(button('Book class'));
  mockIsBusy = false;
  expect(press('Book class', 2000)).toEqual([false]);
  now += 2000;
  mockWaitingForIt?.();
  expect(press('Book class', 340)).toEqual([false]);
  expect(press('Book class', 610)).toEqual([true]);
});

test('a control that becomes another one takes no second press, nor a hammering one', () => {
  render(button('Book class'));
  expect(press('Book class', 1000)).toEqual([true]);
  screen.rerender(button('Cancel booking'));
  expect(press('Cancel booking', 400, 900, 1400, 2001)).toEqual([false, false, false, true]);
});

test('what took the place of another control takes none of the presses that were meant for that', () => {
  const [first, next] = ['Decline Ana', 'Decline Leo'];
  render(
    <>
      {button(first)}
      {button(next)}
    </>,
  );
  expect(press(first, 1000)).toEqual([true]);
  expect(press(next, 500, 1000, 1500, 2000, 2500, 3000, 3601)).toEqual([
    ...Array(6).fill(false),
    true,
  ]);
});

test('whoever keeps pressing is heard after a while, also where the last press counted', () => {
  const hammering = [500, 1000, 1500, 2000, 2490, 3000];
  const heard = [false, false, false, false, false, true];
  const screens = (below: string) => (
    <>
      {button(below)}
      {button('Close ticket')}
    </>
  );
  render(screens('Book class'));
  expect(press('Close ticket', 1000)).toEqual([true]);
  arrive();
  expect(press('Book class', ...hammering)).toEqual(heard);
  screen.rerender(screens('Cancel booking'));
  expect(press('Cancel booking', ...hammering)).toEqual(heard);
});

test('a final answer waits until its question could be read, and again when that changes', () => {
  const ask = (question: string) => (
    <Question>
      <Text>{question}</Text>
      {button('Yes', true)}
    </Question>
  );
  render(ask('Cancel this booking? 9 minutes left'));
  expect(press('Yes', 1010)).toEqual([true]);
  screen.unmount();
  render(ask('Cancel this booking? 9 minutes left'));
  expect(press('Yes', 990, 1980, 2990)).toEqual([false, false, true]);
  screen.rerender(ask('Cancel this booking? 8 minutes left'));
  expect(press('Yes', 10)).toEqual([true]);
  screen.rerender(ask('This is a late cancellation'));
  expect(press('Yes', 990)).toEqual([false]);
});

test.each([
  { what: 'four quick presses', after: [0, 700, 1400, 2100], counts: [] },
  {
    what: 'a press too early, and again and again',
    after: [700, 1500, 2300, 3100],
    counts: [3100],
  },
  { what: 'a pause after an early press', after: [700, 1710], counts: [1710] },
  {
    what: 'hammering without a pause',
    after: [1, 2, 3, 4, 5, 6, 7, 8].map((n) => n * 590),
    counts: [],
  },
  { what: 'a pause after hammering', after: [700, 1500, 2000, 2590, 3200], counts: [3200] },
])('a final answer and $what', ({ after, counts }) => {
  render(button('Yes, cancel booking', true));
  const taken = press('Yes, cancel booking', ...after);
  expect(after.filter((_, index) => taken[index])).toEqual(counts);
});

test('a final answer that was pressed too early is dim until it takes a press', () => {
  jest.useFakeTimers({ doNotFake: ['performance'] });
  const dim = { opacity: 0.4 };
  render(
    <Pressable isFinal testID="answer" onPress={onPress}>
      <Text>Remove</Text>
    </Pressable>,
  );
  expect(press('Remove', 700)).toEqual([false]);
  expect(screen.getByTestId('answer')).toHaveStyle(dim);
  now += 1000;
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByTestId('answer')).not.toHaveStyle(dim);
  jest.useRealTimers();
});

test('what was seen coming takes presses sooner after it has come to rest', () => {
  render(button('Close'));
  for (const [after, counts] of [
    [190, false],
    [210, true],
  ] as const) {
    now += 5000;
    arrive();
    now += 300;
    comeToRest();
    expect(press('Close', after)).toEqual([counts]);
  }
});

test('what comes above the controls or uncovers them holds all but the tabs', () => {
  render(
    <>
      {button('Check in')}
      {button('Send', true)}
      <AlwaysPressable>{button('Explore')}</AlwaysPressable>
    </>,
  );
  now += 5000;
  arrive();
  expect(press('Explore', 10, 20)).toEqual([true, true]);
  expect(press('Check in', 340)).toEqual([false]);
  expect(press('Check in', 610)).toEqual([true]);
  expect(press('Send', 10)).toEqual([false]);
});
