import { answerSignIn, findInterrupted, followNewLogin, startSignIn } from './sign-in';

const MINUTE = 60_000;

const stateOf = (page = '') => new URL(page).searchParams.get('state') ?? '';

afterEach(() => jest.useRealTimers());

// Both sides of each limit are tried: 14 and 16 minutes forward, 2 and 60 minutes back.
test.each([
  ['14 minutes later', 14, true],
  ['16 minutes later', 16, false],
  ['after the clock was set back a little', -2, true],
  ['after the clock was set back by an hour', -60, false],
])('whether an app that was ended knows its sign-in %s', async (_, minutes, isKnown) => {
  const state = stateOf(await startSignIn());
  // The clock moves only after the sign-in has stored its opening time, so the difference is
  // exactly `minutes`, give or take the run time.
  jest.useFakeTimers({ now: Date.now() + minutes * MINUTE });
  expect(findInterrupted()?.state).toBe(isKnown ? state : undefined);
});

test('a sign-in is answered with its own state only, once, and is forgotten at a newer login', async () => {
  const state = stateOf(await startSignIn());
  for (const other of [undefined, '', 'other']) expect(answerSignIn(other)).toBeUndefined();
  // Answering marks the sign-in in memory only, so the stored record can still be compared here.
  expect(answerSignIn(state)).toBe(findInterrupted()?.verifier);
  expect(answerSignIn(state)).toBeUndefined();
  followNewLogin();
  expect(findInterrupted()).toBeUndefined();
});
