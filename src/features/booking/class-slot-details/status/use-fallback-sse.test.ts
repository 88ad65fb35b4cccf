/*
 * Checks when polling asks again and when it ends, with a fake clock in place of real waits.
 */
import { pollBooking } from './use-fallback-sse';

// The clock starts at 0, so `Date.now() / 1000` is the number of seconds since the start of the
// test.
beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

async function pollTimes(interval: number, error?: unknown) {
  const times: number[] = [];
  const stop = pollBooking(async () => {
    times.push(Date.now() / 1000);
    return { error };
  }, interval);
  // The async variant lets promises settle between timers; the next wait begins only after an
  // answer.
  await jest.advanceTimersByTimeAsync(400_000);
  stop();
  return times;
}

// From 5 s the waits are 5, 20, 45 and 80 s, that is 5 times 1, 4, 9 and 16. The next would be 125
// s and is cut to 120.
test.each([
  ['ever longer, up to two minutes', 5000, undefined, [5, 25, 70, 150, 270, 390]],
  ['on through a failure', 100_000, new Error('Response not successful'), [100, 220, 340]],
  ['no more after a refusal', 5000, { errors: [{ extensions: { code: 'GONE' } }] }, [5]],
  ['never without an interval', 0, undefined, []],
])('polling waits %s', async (_, interval, error, times) => {
  expect(await pollTimes(interval, error)).toEqual(times);
});

test('an answer that comes after the stop starts no further poll', async () => {
  const refetch = jest.fn(async () => {
    // `stop` is declared further down, which works because the first poll runs only once the clock
    // moves.
    stop();
    return {};
  });
  const stop: () => void = pollBooking(refetch, 1000);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(refetch).toHaveBeenCalledTimes(1);
});
