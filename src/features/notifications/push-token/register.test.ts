/*
 * Runs the push token registration against an in-memory Apollo link that records the flow and
 * token of each mutation, so the tests see both whether the back end was called and for which
 * occasion. The marks that the registration leaves in the app's storage are read back from there.
 * Session and storage are shared between the tests, so the session and two token keys are cleared
 * before each one.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { print } from 'graphql';
import { of } from 'rxjs';
import { push } from '@/platform/push';
import { openSession } from '@/session/testing';
import { tokenStore } from '@/session/tokens';
import { StorageKeysDictionary as keys } from '@/shell/constants';
import { get, getBoolean, remove } from '@/shell/storage';
import { registerPushNotificationTokenOnLogin, setUpPushNotificationToken } from './register';

/** A back end that remembers the flow and the token of each registration. */
function createServer(
  answer: object | null = { __typename: 'UserSessionSuccess', tokenId: 'known' },
) {
  const heard: unknown[] = [];
  const link = new ApolloLink(({ query, variables }) => {
    // The variants of the mutation differ only in the directive's argument, so the flow has to be
    // read from the printed query.
    heard.push([/@flow\(name: "([^"]+)"\)/.exec(print(query))?.[1], variables.token]);
    return of({ data: { registerPushNotificationToken: answer } });
  });
  return { heard, client: new ApolloClient({ link, cache: new InMemoryCache() }) };
}

/**
 * The refresh listener starts its registration with `void` and leaves no promise to await, so the
 * tests give it 20 ms.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  jest.restoreAllMocks();
  tokenStore.remove();
  const { CURRENT_PUSH_NOTIFICATION_TOKEN, PUSH_NOTIFICATION_TOKEN_CHANGED } = keys;
  for (const key of [CURRENT_PUSH_NOTIFICATION_TOKEN, PUSH_NOTIFICATION_TOKEN_CHANGED]) remove(key);
});

test('a new token is announced once and stays marked until the back end knows it', async () => {
  const { client, heard } = createServer();
  const send = jest.fn();
  await setUpPushNotificationToken(client, tokenStore, send);
  // The same token is in storage by now, so keepNewToken returns false and no second event is
  // sent.
  await setUpPushNotificationToken(client, tokenStore, send);
  expect(send.mock.calls).toEqual([['push_token_changed']]);
  expect(getBoolean(keys.PUSH_NOTIFICATION_TOKEN_CHANGED)).toBe(true);
  expect(heard).toEqual([]);

  // The token is no longer new at this login; `has_push_token: false` leads to the mark being set
  // again, and the confirmed registration then clears it.
  openSession({ has_push_token: false });
  const track = jest.fn();
  await registerPushNotificationTokenOnLogin(client, tokenStore, track);
  expect(heard).toEqual([['user-session', 'test-push-token']]);
  expect(getBoolean(keys.PUSH_NOTIFICATION_TOKEN_CHANGED)).toBe(false);
  expect(get(keys.PUSH_NOTIFICATION_TOKEN_ID)).toBe('known');
  expect(track).toHaveBeenCalledWith('push_token_registered_login');
});

test('a token that the back end knows is not registered again at the next start', async () => {
  const { client, heard } = createServer();
  openSession();
  await setUpPushNotificationToken(client, tokenStore, jest.fn());
  await settled();
  expect(heard).toEqual([]);
});

test('a refreshed token is registered at once for a member, and kept for the login of a visitor', async () => {
  const { client, heard } = createServer();
  let refresh = (_token: string) => {};
  jest.spyOn(push, 'onTokenRefresh').mockImplementation((listener) => {
    refresh = listener;
    return () => {};
  });
  await setUpPushNotificationToken(client, tokenStore, jest.fn());
  // Without a session the token is stored and marked, but registerRefreshed returns before the
  // mutation.
  refresh('second');
  await settled();
  expect(heard).toEqual([]);
  expect(get(keys.CURRENT_PUSH_NOTIFICATION_TOKEN)).toBe('second');

  openSession();
  refresh('third');
  await settled();
  expect(heard).toEqual([['firebase-token-refreshed', 'third']]);
});

test('a refusal leaves the token marked, so that the next start tries again', async () => {
  // A null answer has no `tokenId`, so register returns false before it would clear the mark.
  const { client } = createServer(null);
  openSession({ has_push_token: true });
  const track = jest.fn();
  await registerPushNotificationTokenOnLogin(client, tokenStore, track);
  expect(getBoolean(keys.PUSH_NOTIFICATION_TOKEN_CHANGED)).toBe(true);
  expect(track).not.toHaveBeenCalled();
});

test('a session that says nothing of pushes is left alone', async () => {
  const { client, heard } = createServer();
  openSession();
  await registerPushNotificationTokenOnLogin(client, tokenStore, jest.fn());
  expect(heard).toEqual([]);
});
