/*
 * Drives the user thunks, reducer and selectors through a real Redux store and checks the state
 * that results. Each test builds its own store, but the token store is shared, so the session test
 * opens and removes its tokens itself. The country tests cover both the refusal of unknown codes
 * and the order in which sources are asked.
 */
import { configureStore } from '@reduxjs/toolkit';
import { openSession } from '@/session/testing';
import { tokenStore } from '@/session/tokens';
import {
  addUser,
  changeCountry,
  getBaseCountry,
  getError,
  isUserLogged,
  loginSuccess,
  logoutUser,
  readCountry,
  readUser,
  type StateWithUser,
  setUserDeeplinkUrl,
  setUserInitialUrl,
  updateUserLoggedStatus,
  userReducer,
} from '.';

/**
 * Holds the user reducer alone, without the session middlewares, so signing in and out changes
 * nothing but this state.
 */
const createStore = () => configureStore({ reducer: { user: userReducer } });

/**
 * The company has no country, so the account's "pt" decides unless a test adds one.
 */
const member = {
  person: { id: 'p1', name: 'Ana Souza' },
  company: { id: 'c1' },
  account_country: { country_code: 'pt' },
};

test('a member signs in, looks around and signs out', () => {
  const store = createStore();
  store.dispatch(setUserDeeplinkUrl('vantora://badges-list'));
  store.dispatch(addUser(member));
  // The second `person` replaces the first as a whole: the name is gone, while the company from
  // the first call remains.
  store.dispatch(addUser({ person: { id: 'p1' } }));
  store.dispatch(loginSuccess({ isMirel: true, unique_token: 'u1' }));

  expect(readUser(store.getState())).toEqual({ id: 'p1' });
  expect(store.getState().user).toMatchObject({ isLogged: true, isMirel: true });
  expect(store.getState().user.user.company).toEqual({ id: 'c1' });

  store.dispatch(setUserInitialUrl('vantora://settings'));
  store.dispatch(changeCountry({ country: '/ar' }));
  store.dispatch(logoutUser('settings'));
  // `advertisingId` is null because it was never set here; signing out doesn't clear it.
  expect(store.getState().user).toEqual({
    deeplinkUrl: null,
    initialUrl: null,
    error: {},
    isLoading: false,
    isLogged: false,
    isMirel: false,
    user: {},
    webviewCountry: null,
    advertisingId: null,
  });
});

test('a session without tokens is closed, and one with tokens keeps its state', () => {
  const store = createStore();
  openSession();
  // There are tokens but nobody has signed in, and the check must not sign anyone in.
  store.dispatch(updateUserLoggedStatus());
  expect(isUserLogged(store.getState())).toBe(false);

  store.dispatch(loginSuccess({ isMirel: true, unique_token: 'u1' }));
  store.dispatch(updateUserLoggedStatus());
  expect(isUserLogged(store.getState())).toBe(true);

  // The tokens go without a sign-out, so the state still says signed in until the next check.
  tokenStore.remove();
  store.dispatch(updateUserLoggedStatus());
  expect(isUserLogged(store.getState())).toBe(false);
});

test('a country without web pages is refused and leaves the chosen one', () => {
  const store = createStore();
  store.dispatch(changeCountry({ country: '/br' }));
  // The thunk throws synchronously out of `dispatch`, before its own action is sent, which is why
  // "br" survives.
  expect(() => store.dispatch(changeCountry({ country: 'xx' }))).toThrow();
  expect(store.getState().user.webviewCountry).toBe('br');
});

// Each row has a title, the fields that differ from the initial state, whether the chosen web
// country is required, and the expected country.
test.each([
  ['the chosen one first, when asked for', { webviewCountry: 'ar', user: member }, true, 'ar'],
  ['the account before the device', { webviewCountry: 'ar', user: member }, false, 'pt'],
  [
    'the company before the account',
    { user: { ...member, company: { country: 'it' } } },
    true,
    'it',
  ],
  ['the device without a member', { user: {} }, true, 'us'],
])('country of requests: %s', (_, fields, requireWebviewCountry, country) => {
  // `webviewCountry` stays null where a row doesn't set it, so requiring it in the last two rows
  // falls through to the next source.
  const state: StateWithUser = { user: { ...createStore().getState().user, ...fields } };
  expect(getBaseCountry({ state, requireWebviewCountry })).toBe(country);
});

test('a restored state without its transient fields can be read', () => {
  // Drops two fields to imitate a restart; `getError` must then still give an empty `data` object.
  const { error: _, isLoading: __, ...restored } = createStore().getState().user;
  expect(getError({ user: restored })).toEqual({ errorCode: undefined, data: {} });
  expect(readCountry({ user: { ...restored, webviewCountry: 'ar' } })).toBe('ar');
});
