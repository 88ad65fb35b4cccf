import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { getHeight } from './sizes';
import { usePanelPhase } from './use-panel-phase';

test.each([
  [600, 596],
  [640, 596],
  [800, 756],
])('in a window %s high the tallest sheet is %s high', (height, expected) => {
  const window = { width: 390, height, scale: 1, fontScale: 1 };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  expect(getHeight('tall')).toBe(expected);
  expect(getHeight('small')).toBe(336);
});

test('the window comes before the panel and stays until the panel has left', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(usePanelPhase, { initialProps: false });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const state = () => [result.current.isWindowShown, result.current.isUp];
  expect(state()).toEqual([false, false]);

  rerender(true);
  expect(state()).toEqual([true, false]);
  wait(50);
  expect(state()).toEqual([true, true]);

  rerender(false);
  expect(state()).toEqual([true, false]);
  rerender(true);
  act(() => result.current.settle());
  expect(state()).toEqual([true, false]);
  wait(50);
  expect(state()).toEqual([true, true]);

  rerender(false);
  act(() => result.current.settle());
  expect(state()).toEqual([false, false]);

  rerender(true);
  wait(20);
  rerender(false);
  wait(1000);
  expect(state()).toEqual([false, false]);
});
