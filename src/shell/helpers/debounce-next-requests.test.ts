/*
 * Checks that an ignored press, here at 999 ms, doesn't prolong the wait: at 1000 ms the handler
 * runs again.
 */
import { debounceNextRequests } from '.';

test('repeats of a press are ignored until the wait has passed since the last run', () => {
  jest.useFakeTimers();
  const handler = jest.fn();
  const press = debounceNextRequests(handler, 1000);
  press('first');
  jest.advanceTimersByTime(999);
  press('too soon');
  jest.advanceTimersByTime(1);
  press('second');
  expect(handler.mock.calls).toEqual([['first'], ['second']]);
});
