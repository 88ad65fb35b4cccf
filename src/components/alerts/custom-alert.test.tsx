import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CustomAlert } from './custom-alert';

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 24, right: 0, bottom: 0, left: 0 };

function alert(title: string, hideAlert: () => void, hasAlert = true) {
  return (
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <CustomAlert autoClose closeTime={2500} {...{ title, hasAlert, hideAlert }} />
    </SafeAreaProvider>
  );
}

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

it.each([
  ['login_generic_error', 'Something went wrong'],
  ['constructor', 'constructor'],
  ['toString', 'toString'],
  ['Hello <b>you</b>', 'Hello <b>you</b>'],
])('shows "%s" as "%s"', async (title, text) => {
  render(alert(title, jest.fn()));
  await act(async () => {});
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it('closes when the first alert has had its time, and gives the next one its whole time', async () => {
  const hide = jest.fn();
  const { rerender } = render(alert('one', hide));
  await act(async () => jest.advanceTimersByTime(1000));
  rerender(alert('two', hide));
  await act(async () => jest.advanceTimersByTime(1499));
  expect(hide).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(1));
  expect(hide).toHaveBeenCalledTimes(1);

  rerender(alert('two', hide, false));
  rerender(alert('three', hide));
  await act(async () => jest.advanceTimersByTime(2499));
  expect(hide).toHaveBeenCalledTimes(1);
  await act(async () => jest.advanceTimersByTime(1));
  expect(hide).toHaveBeenCalledTimes(2);
});
