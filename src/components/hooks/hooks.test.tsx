/*
 * Checks three pieces of the hooks: stored values that are shared between mounted holders, screen
 * insets that are learnt once per landscape side, and countdowns that hold to elapsed time. The
 * storage tests wait for real promises, while the countdown tests move a faked clock by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { asyncStore } from '@/platform/async-store';
import { AsyncStorageKeysDictionary } from '@/shell/constants';
import { learnServiceTime } from '@/shell/dates';
import { useAsyncStorage } from './use-async-storage';
import { learnInsets } from './use-custom-safe-area-insets';
import { useSecondsLeft } from './use-seconds-left';

const { nativeKey } = AsyncStorageKeysDictionary.SHOW_CLAIM_FES;
/**
 * An empty async `act` lets waiting promises finish and applies their state updates before the
 * next check.
 */
const settle = () => act(async () => {});

describe('useAsyncStorage', () => {
  // Each call mounts a holder of its own for the same key, as two screens would.
  const hold = () => renderHook(() => useAsyncStorage('SHOW_CLAIM_FES')).result;

  // The store outlives a test, so a value left behind would be read by the next one.
  afterEach(() => asyncStore.removeItem(nativeKey));

  it('shows a new value on every screen at once, also where the old one was being read', async () => {
    // Values are stored as JSON, so the inner quotes belong to the text.
    await asyncStore.setItem(nativeKey, '"once"');
    const one = hold();
    await settle();
    expect(one.current).toEqual(['once', expect.any(Function), false]);

    const two = hold();
    // Nothing has settled since `two` was mounted, so its first read is still under way. The check
    // after `settle` proves that the old value, arriving late, does not replace the new one.
    act(() => one.current[1]('never'));
    expect([one.current[0], two.current[0]]).toEqual(['never', 'never']);
    await settle();
    expect(two.current).toEqual(['never', expect.any(Function), false]);
    expect(await asyncStore.getItem(nativeKey)).toBe('"never"');
  });

  // In order: nothing stored, JSON that holds no value, text that cannot be parsed, and valid JSON
  // of a kind this key does not take.
  it.each([[null], ['null'], ['{broken'], ['[1]']])(
    'goes on with the default for %s',
    async (text) => {
      if (text) await asyncStore.setItem(nativeKey, text);
      const holder = hold();
      expect(holder.current[2]).toBe(true);
      await settle();
      expect(holder.current).toEqual([undefined, expect.any(Function), false]);
    },
  );
});

it('learns the insets of each landscape side once', () => {
  const upright = { top: 47, right: 0, bottom: 34, left: 0 };
  const turned = { top: 0, right: 47, bottom: 21, left: 47 };
  const first = { PORTRAIT: upright, 'LANDSCAPE-LEFT': upright, 'LANDSCAPE-RIGHT': upright };
  const learned = learnInsets(first, 'LANDSCAPE-LEFT', turned);
  expect(learned).toEqual({ ...first, 'LANDSCAPE-LEFT': turned });
  // `toBe` asks for the very same object: a second reading for a side already learnt changes
  // nothing, and neither does one for portrait.
  expect(learnInsets(learned, 'LANDSCAPE-LEFT', { ...turned, top: 5 })).toBe(learned);
  expect(learnInsets(learned, 'PORTRAIT', turned)).toBe(learned);
});

it('counts down no faster than the clock, however late its ticks come', () => {
  jest.useFakeTimers();
  const countdown = renderHook(() => useSecondsLeft(2)).result;
  const counted = [countdown.current];
  // The first tick comes 600 ms late, after 1600 ms, when 0.4 seconds remain and count as 1. After
  // 2600 ms the count is 0, and it stays there.
  for (const late of [600, 0, 0]) {
    jest.setSystemTime(Date.now() + late);
    act(() => jest.advanceTimersByTime(1000));
    counted.push(countdown.current);
  }
  // Real timers return before the check, so a failure does not leave faked ones to the next test.
  jest.useRealTimers();
  expect(counted).toEqual([2, 1, 0, 0]);
});

it('counts on when the phone’s clock is set back', () => {
  jest.useFakeTimers();
  learnServiceTime(new Date().toUTCString(), Date.now());
  const countdown = renderHook(() => useSecondsLeft(20)).result;
  // The clock goes back by seven minutes, but just 5 seconds of timers run afterwards, so 20 - 5 =
  // 15 must be left.
  jest.setSystemTime(Date.now() - 420_000);
  act(() => jest.advanceTimersByTime(5000));
  expect(countdown.current).toBe(15);
  jest.useRealTimers();
});
