/*
 * Checks that the clock shared by sweeping views is reset when a new view starts it again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { LoopingView } from '.';

test('a loop that was stopped halfway starts from the beginning, and moves by its own width', async () => {
  // This loop never moves the clock, so the position checked at the end comes from the reset
  // alone.
  const loop = { start() {}, stop() {}, reset() {} };
  jest.spyOn(Animated, 'loop').mockReturnValue(loop);
  const timing = jest.spyOn(Animated, 'timing');
  const line = <LoopingView motion="sweep" testID="line" />;
  render(line).unmount();
  const time = timing.mock.lastCall?.[0];
  if (!(time instanceof Animated.Value)) throw new Error('No clock was started');
  // Without the reset the line would be at -130 + 0.9 × 520 = 338 instead of -130.
  time.setValue(0.9);

  render(line);
  await act(async () => {});
  fireEvent(screen.getByTestId('line'), 'layout', { nativeEvent: { layout: { width: 130 } } });
  expect(screen.getByTestId('line')).toHaveStyle({ transform: [{ translateX: -130 }] });
});
