/*
 * Checks how errors are classed and how a gated call ends when offline, in time or too late. Fake
 * timers let the waiting pass at once.
 */
import { collected } from '@/platform/collector/testing';
import { connectivity } from '@/platform/connectivity';
import { callIfConnected, checkForTimeoutOrNetworkError, isNetworkError, networkError } from '.';

// The near misses matter most: a listed code inside an unlisted message gives false, and a message
// that is not in the table hides the 408 beside it.
test.each([
  [networkError(), 'network'],
  [new TypeError('Network request failed'), 'network'],
  [new Error('[RefreshTokenError] INTERNET_UNREACHEABLE'), 'network'],
  [new Error('[RefreshTokenError] UNKOWN_NETWORK_ERROR'), false],
  [new Error('Timeout exceeded'), 'timeout'],
  [new Error('toString'), false],
  [{ networkError: { statusCode: 408 } }, 'timeout'],
  [{ networkError: { code: 'UNKOWN_NETWORK_ERROR' } }, 'network'],
  [{ networkError: null }, false],
  [{ message: 'Refused', networkError: { statusCode: 408 } }, false],
  [undefined, false],
])('%s is classed %s', (error, expected) => {
  expect(checkForTimeoutOrNetworkError(error)).toBe(expected);
});

describe('a gated call', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const settleAfter = (ms: number, settle: 'resolve' | 'reject') => () =>
    new Promise((resolve, reject) => {
      const end = { resolve: () => resolve('answer'), reject: () => reject(new Error('own')) };
      setTimeout(end[settle], ms);
    });
  // Collected events may include those of earlier tests, so the tests compare counts from before
  // and after.
  const timeouts = () => collected.filter(({ name }) => name === 'request_timeout').length;

  test('is not started offline', async () => {
    const call = jest.fn();
    jest
      .spyOn(connectivity, 'fetch')
      .mockResolvedValueOnce({ type: 'none', isInternetReachable: false });
    expect(isNetworkError(await callIfConnected(call).catch((error) => error))).toBe(true);
    expect(call).not.toHaveBeenCalled();
  });

  test.each([
    ['resolve', 5000, 'answer'],
    ['reject', 5000, new Error('own')],
    ['resolve', 25000, new Error('no_internet_custom_alert')],
  ] as const)('that would %s after %i ms', async (settle, ms, expected) => {
    const before = timeouts();
    // The catch is attached before the clock moves, or the rejection would be unhandled while time
    // advances.
    const outcome = callIfConnected(settleAfter(ms, settle)).catch((error) => error);
    // 30000 ms also covers the answer at 25000 ms, which comes after the 20000 ms limit has
    // rejected and must change nothing.
    await jest.advanceTimersByTimeAsync(30000);
    expect(await outcome).toEqual(expected);
    expect(timeouts() - before).toBe(ms > 20000 ? 1 : 0);
  });
});
