import { startPolling } from './polling';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the delays grow with the square of the attempt, up to two minutes', async () => {
  const delays: number[] = [];
  const stop = startPolling(5000, async ({ delay }) => void delays.push(delay));
  await jest.advanceTimersByTimeAsync(390_000);
  stop();
  expect(delays).toEqual([5000, 20_000, 45_000, 80_000, 120_000, 120_000]);
});

test('an answer that arrives after the stop starts no further poll', async () => {
  const poll = jest.fn(() => new Promise<void>((answer) => setTimeout(answer, 500)));
  const stop = startPolling(1000, poll);
  await jest.advanceTimersByTimeAsync(1200);
  stop();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(poll).toHaveBeenCalledTimes(1);
});
