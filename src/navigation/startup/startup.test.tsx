/*
 * Runs AuthLoading against the real store and reads the chosen screens from a mocked navigation
 * dispatch. Fake timers move the tests through the waits, and fetch is made to reject so that
 * nothing depends on a network. Store and tokens are cleared before each test, which therefore
 * begins as a newcomer who has not seen the walkthrough.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { analytics } from '@/platform/analytics';
import { splash } from '@/platform/splash';
import { inSeconds, makeToken, openSession } from '@/session/testing';
import { tokenStore } from '@/session/tokens';
import { addUser, loginSuccess, logoutUser } from '@/session/user';
import { resetState, saveWalkthrough, setOnlyRemoteConfig } from '@/store';
import { AuthLoading } from '.';

const client = new ApolloClient({ link: ApolloLink.empty(), cache: new InMemoryCache() });
const dispatch = jest.fn();

function signIn() {
  openSession();
  store.dispatch([
    addUser({ person: { id: 'u1' } }),
    loginSuccess({ isMirel: true, unique_token: 'u1' }),
  ]);
}

/** Opens the app and answers the screens it has given way to. */
async function open(wait = 100) {
  dispatch.mockClear();
  const { unmount } = render(
    <ApolloProvider client={client}>
      <Provider store={store}>
        <AuthLoading navigation={{ dispatch }} />
      </Provider>
    </ApolloProvider>,
  );
  // The default of 100 ms is far below the two-second limit, so a screen that shows up by then did
  // not come from patience running out.
  await act(() => jest.advanceTimersByTimeAsync(wait));
  // Unmounting raises the flag in AuthLoading, so a run that is still waiting cannot navigate
  // during the next opening.
  unmount();
  return dispatch.mock.calls.map(([{ payload }]) => payload);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
  store.dispatch(logoutUser());
  store.dispatch(resetState());
  tokenStore.remove();
});

// The three openings build on each other: the saved walkthrough is still there when the member
// signs in. toEqual ignores undefined keys, so a route without params matches an object with just
// a name.
test('a newcomer, a visitor and a member each start on their own screen', async () => {
  expect(await open()).toEqual([{ name: 'Walkthrough' }]);
  store.dispatch(saveWalkthrough());
  expect(await open()).toEqual([{ name: 'PreSignInLogin' }]);
  signIn();
  expect(await open()).toEqual([{ name: 'Claim', params: { origin: 'AuthLoading' } }]);
});

test('the version comes first for everybody, and only a greater minimum counts', async () => {
  for (const [minimum, name] of [
    ['2', 'DeprecateAppVersion'],
    ['1', 'Walkthrough'],
    ['soon', 'Walkthrough'],
  ]) {
    store.dispatch(setOnlyRemoteConfig({ key: 'minAppVersion', value: minimum }));
    expect(await open()).toEqual([{ name }]);
  }
});

test('a session that can no longer be renewed is ended before anything else', async () => {
  signIn();
  // Only the refresh token is swapped, for one that expired a second ago; the rest of the session
  // stays as it was, so nothing else can cause the sign-out.
  const refresh_token = makeToken({ exp: inSeconds(-1) });
  const { access_info, x_session } = tokenStore.get();
  tokenStore.set({ access_info: { ...access_info, refresh_token }, x_session });
  await open();
  expect(store.getState().user.isLogged).toBe(false);
  expect(splash.isHidden()).toBe(true);
});

test('a session without tokens opens the signed-out home', async () => {
  store.dispatch(saveWalkthrough());
  signIn();
  // The store still says signed in at this point. Reaching PreSignInLogin shows that the session
  // was closed and the checks ran once more.
  tokenStore.remove();
  expect(await open()).toEqual([{ name: 'PreSignInLogin' }]);
});

test('an outside service that never answers holds the start up for two seconds at most', async () => {
  store.dispatch(saveWalkthrough());
  jest.spyOn(analytics, 'setUserProperties').mockReturnValue(new Promise(() => {}));
  signIn();
  // At 1500 ms the hanging service still holds the screen back. The second opening is a fresh
  // mount with its own wait, and 2100 ms is just past its limit.
  expect(await open(1500)).toEqual([]);
  expect(await open(2100)).toHaveLength(1);
});
