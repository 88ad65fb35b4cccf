/*
 * Checks when the account status comes from the service, when from the cache, and when the fetch
 * fails. Each test builds its own Apollo client over a fake server, whose state it changes between
 * calls to play an outage or an empty answer. The request count shows which calls got past the
 * cache.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { Observable } from 'rxjs';
import { fetchAccountStatus } from './account-status';

/**
 * The cache adds __typename to the query, so the answer has to hold it too.
 */
const member = { __typename: 'User', id: '1', hasAssociation: true, hasPlan: true };

function createClient() {
  const server: { user: typeof member | null; isDown: boolean; requests: number } = {
    user: member,
    isDown: false,
    requests: 0,
  };
  const link = new ApolloLink(() => {
    server.requests += 1;
    // The state is read when a request runs, so a change made by a test applies from the next
    // request on.
    return new Observable((observer) => {
      if (server.isDown) {
        observer.error(new TypeError('No network'));
        return;
      }
      observer.next({ data: { user: server.user } });
      observer.complete();
    });
  });
  return { server, client: new ApolloClient({ link, cache: new InMemoryCache() }) };
}

test('without a connection the last known status is used, and requested again later', async () => {
  const { server, client } = createClient();
  const fetchStatus = (pastCache = false) => fetchAccountStatus(client, { pastCache });

  expect(await fetchStatus()).toMatchObject({ hasPlan: true, isNutritionExclusiveUser: false });
  await fetchStatus();
  expect(server.requests).toBe(1);

  server.isDown = true;
  // This failed request is the second one counted. It also marks the status as unsure.
  expect(await fetchStatus(true)).toMatchObject({ hasPlan: true });

  server.isDown = false;
  server.user = { ...member, hasPlan: false };
  // The mark sends this call to the service although the cache holds a plan: request three.
  expect(await fetchStatus()).toMatchObject({ hasPlan: false });
  expect(server.requests).toBe(3);
  await fetchStatus();
  expect(server.requests).toBe(3);
});

test('an answer without a member does not replace a known plan, and is not stored', async () => {
  const { server, client } = createClient();
  const fetchStatus = (pastCache = false) => fetchAccountStatus(client, { pastCache });
  server.user = null;
  expect(await fetchStatus()).not.toHaveProperty('hasPlan');
  server.user = member;
  expect(await fetchStatus()).toMatchObject({ hasPlan: true });
  server.user = null;
  // The kept status was read before the request, so it can still stand in for the empty answer.
  expect(await fetchStatus(true)).toMatchObject({ hasPlan: true });
  server.user = member;
  expect(await fetchStatus()).toMatchObject({ hasPlan: true });
});

test('without an answer and without a known status it fails', async () => {
  const { server, client } = createClient();
  server.isDown = true;
  await expect(fetchAccountStatus(client, { pastCache: false })).rejects.toThrow('No network');
});
