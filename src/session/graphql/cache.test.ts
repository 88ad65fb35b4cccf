/*
 * Tests the Apollo cache with real queries: how answers are merged, what becomes a record, and
 * which part is stored for the next start. Most tests write answers with `writeQuery` and read
 * them back, where null means that a field is missing and the query would be sent again. The last
 * test sends a query through a client to see both the text that goes out and the form in which the
 * answer is kept.
 */
import { ApolloClient, gql } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { print } from 'graphql';
import { of } from 'rxjs';
import { openFastStore } from '@/platform/fast-store';
import { createCache } from './cache';
import { inOnePiece, sentAsLink } from './in-one-piece';
import { createPersistor, mapper, persistenceFilter } from './persistence';

const fullMember = gql`
  query userProvider {
    user {
      id
      firstName
      orders { id planId }
      planInformation { id title price }
      companyAssociations { clientId countryId }
      membership { membershipId eligibility { eligibleItemId clientId } }
    }
  }
`;

/**
 * `planInformation` has a null id on purpose: it cannot be told apart by id, and its fields must
 * merge all the same.
 */
const member = {
  __typename: 'User',
  id: 'u1',
  firstName: 'Ana',
  orders: [{ __typename: 'Orders', id: 'o1', planId: 'p1' }],
  planInformation: { __typename: 'PlanInformation', id: null, title: 'None', price: 0 },
  companyAssociations: [{ __typename: 'CompanyAssociation', clientId: 'c1', countryId: 'br' }],
  membership: {
    __typename: 'Membership',
    membershipId: 'm1',
    eligibility: { __typename: 'Eligibility', eligibleItemId: 'e1', clientId: 'c1' },
  },
};

describe('the member in the cache', () => {
  const survey = gql`
    query survey {
      user {
        orders { planId }
        planInformation { id title }
        companyAssociations { clientId }
      }
    }
  `;
  // Leaves out the ids of the user and the order, so merging cannot rely on them.
  const partial = (planId: string) => ({
    __typename: 'User',
    orders: [{ __typename: 'Orders', planId }],
    planInformation: { __typename: 'PlanInformation', id: null, title: 'No plan' },
    companyAssociations: [{ __typename: 'CompanyAssociation', clientId: 'c1' }],
  });

  test('keeps what a partial answer does not mention', () => {
    const cache = createCache();
    cache.writeQuery({ query: fullMember, data: { user: member } });
    cache.writeQuery({ query: survey, data: { user: partial('p1') } });
    // Only the title changes. The price, the names and the order's id `o1` come from the first
    // answer, although the second did not select them.
    expect(cache.readQuery({ query: fullMember })).toEqual({
      user: { ...member, planInformation: { ...member.planInformation, title: 'No plan' } },
    });
  });

  // A null answer leaves an earlier true or false in force and, if it is all that was said, reads
  // as true. A later false replaces true.
  test.each([
    [[true, null], true],
    [[false, null], false],
    [[true, false], false],
    [[null], true],
  ])('has a plan, where answers say %j: %s', (told, hasPlan) => {
    const cache = createCache();
    const status = gql`query status { user { id hasPlan } }`;
    cache.writeQuery({ query: fullMember, data: { user: member } });
    for (const said of told) {
      cache.writeQuery({
        query: status,
        data: { user: { __typename: 'User', id: 'u1', hasPlan: said } },
      });
    }
    expect(cache.readQuery({ query: status })).toMatchObject({ user: { hasPlan } });
  });

  test('takes over a changed order, and is then asked for anew', () => {
    const cache = createCache();
    cache.writeQuery({ query: fullMember, data: { user: member } });
    cache.writeQuery({ query: survey, data: { user: partial('p2') } });
    expect(cache.readQuery({ query: survey })).toMatchObject({
      user: { orders: [{ planId: 'p2' }] },
    });
    // The order with plan `p2` came without an id, and `o1` must not be carried over to it. The
    // full query therefore lacks a field and reads as null, unlike in the test above, where the
    // plan stayed `p1`.
    expect(cache.readQuery({ query: fullMember })).toBeNull();
  });
});

test('what never is a record of its own stays with its parent', () => {
  const cache = createCache();
  const query = gql`
    query widgets { widgets { __typename id name } statistics { checkInCount { rawValue } } }
  `;
  // Both widgets get the same type and id. Stored as records they would fall together, and both
  // would read `b`.
  const item = (name: string) => ({ __typename: 'ExploreWidgetItemV2', id: 'same', name });
  const count = (rawValue: number) => ({
    __typename: 'Statistics',
    checkInCount: { __typename: 'StatisticsCheckInCount', rawValue },
  });
  cache.writeQuery({ query, data: { widgets: [item('a'), item('b')], statistics: count(1) } });
  // Writes to another field, yet `statistics` must then read 2 as well: the two fields share one
  // `Statistics` record, though it has no id.
  cache.writeQuery({
    query: gql`query profile { profileStatistics { checkInCount { rawValue } } }`,
    data: { profileStatistics: count(2) },
  });
  expect(cache.readQuery({ query })).toEqual({
    widgets: [item('a'), item('b')],
    statistics: count(2),
  });
});

test('a failure reaches whoever asked and is not remembered', async () => {
  const query = gql`query details { challengeDetails { __typename ... on ChallengeDetailsFail { exception } } }`;
  const answer = { challengeDetails: { __typename: 'ChallengeDetailsFail', exception: 'GONE' } };
  // Counts the requests that get past the cache.
  const ask = jest.fn(() => of({ data: answer }));
  const client = new ApolloClient({ cache: createCache(), link: new ApolloLink(ask) });
  expect((await client.query({ query })).data).toEqual(answer);
  expect((await client.query({ query })).data).toEqual(answer);
  // An ordinary answer would serve the second query from the cache. Two requests show that the
  // failure was not kept.
  expect(ask).toHaveBeenCalledTimes(2);
});

test('pages of reviews make one list, and a changed first page starts it afresh', () => {
  const cache = createCache();
  const query = gql`
    query partnerReviews($page: Int!) {
      partnerReviews(filters: { partnerId: "p1" }, page: $page, perPage: 2) { id }
    }
  `;
  // Writes one page, as an answer to a request for it would; a full page has two reviews.
  const write = (page: number, ids: string[]) =>
    cache.writeQuery({
      query,
      variables: { page },
      data: { partnerReviews: ids.map((id) => ({ __typename: 'PartnerReview', id })) },
    });
  // Asks for page 1 but gets the whole list, because the pages share one entry.
  const read = () =>
    cache
      .readQuery<{ partnerReviews: { id: string }[] }>({ query, variables: { page: 1 } })
      ?.partnerReviews.map(({ id }) => id);

  write(1, ['a', 'b']);
  write(2, ['c', 'd']);
  write(3, ['e']);
  // The same first page once more must not throw away the pages after it.
  write(1, ['a', 'b']);
  expect(read()).toEqual(['a', 'b', 'c', 'd', 'e']);
  // Page 2 covers the third and fourth place. Its shorter answer replaces `c` and `d` with `c`,
  // and `e` from page 3 moves up.
  write(2, ['c']);
  expect(read()).toEqual(['a', 'b', 'c', 'e']);
  // A new review shifts all later pages, so the reviews loaded before are dropped and not mixed
  // with the new order.
  write(1, ['new', 'a']);
  expect(read()).toEqual(['new', 'a']);
  write(1, []);
  expect(read()).toEqual([]);
});

describe('the stored copy', () => {
  test('holds the member and the membership, and nothing else', async () => {
    const kept = {
      'User:1': { id: 1 },
      'Membership:{"membershipId":"m1"}': { membershipId: 'm1' },
    };
    // `UserProfile:1` begins like a `User` record and must still go, so the type name has to match
    // in full. Of the root query only the type name and the `user` field that refers to a record
    // stay; `user: null` and `plans` are dropped.
    const text = JSON.stringify({
      'UserProfile:1': {},
      ...kept,
      ROOT_QUERY: {
        __typename: 'Query',
        'user({"a":1})': { __ref: 'User:1' },
        user: null,
        plans: [],
      },
      ROOT_MUTATION: {},
    });
    expect(JSON.parse(persistenceFilter(text))).toEqual({
      ROOT_QUERY: { __typename: 'Query', 'user({"a":1})': { __ref: 'User:1' } },
      ...kept,
    });
    // A cache without content, or none at all, gives null and not an empty text.
    expect(await mapper('{}')).toBeNull();
    expect(await mapper(null)).toBeNull();
  });

  test('is there at the next start, and gone after a purge', async () => {
    jest.useFakeTimers();
    const storage = openFastStore({ id: 'cache-test' });
    const first = createCache();
    const persistor = createPersistor(first, storage);
    first.writeQuery({ query: fullMember, data: { user: member } });
    // Storing happens with a delay, so the clock must move on before the copy is there.
    await jest.advanceTimersByTimeAsync(1000);

    // A new cache on the same storage plays the part of the next start.
    const second = createCache();
    await createPersistor(second, storage).restore();
    expect(second.readQuery({ query: fullMember })).toEqual({ user: member });

    // This write leaves storing still pending when the reset and the purge follow. The clock then
    // runs on to show that the late write does not bring the member's data back.
    first.writeQuery({ query: fullMember, data: { user: { ...member, firstName: 'Bia' } } });
    await first.reset({ discardWatches: true });
    await persistor.purge();
    await jest.advanceTimersByTimeAsync(1000);
    expect(storage.getAllKeys()).toEqual([]);
    jest.useRealTimers();
  });

  test('that cannot be read is reported once', async () => {
    const storage = openFastStore({ id: 'broken-cache' });
    // Text cut off in the middle, which cannot be parsed.
    storage.set('cache', '{"ROOT');
    const persistor = createPersistor(createCache(), storage);
    await expect(persistor.restore()).rejects.toThrow();
    // A second attempt must resolve, so one damaged copy does not fail at every restore.
    await expect(persistor.restore()).resolves.toBeUndefined();
  });
});

test('a query in one piece is sent with its fields, and its answer is kept as it came', async () => {
  const whole = gql`
    query search($searchQuery: String) {
      exploreWidgetsV2(searchQuery: $searchQuery) { widgets { id type: component } }
    }
  `;
  const query = inOnePiece(whole);
  // Every answer repeats the widget id `same` with another type. If widgets became records, a
  // later search would overwrite the result of an earlier one.
  const answerTo = (text: string) => ({
    exploreWidgetsV2: {
      __typename: 'ExploreWidgetsV2',
      widgets: [{ __typename: 'Anything', id: 'same', type: text }],
    },
  });
  const sent: string[] = [];
  // Stands in for the server and notes each query text as it goes out, after `sentAsLink` has had
  // its turn.
  const link = new ApolloLink((operation) => {
    sent.push(print(operation.query));
    return of({ data: answerTo(operation.variables.searchQuery) });
  });
  const client = new ApolloClient({ link: sentAsLink.concat(link), cache: createCache() });
  // The client is asked for the query in one piece, while the context carries the full document,
  // whose fields are the ones to be sent.
  const search = async (searchQuery: string) =>
    (await client.query({ query, variables: { searchQuery }, context: { sentAs: whole } })).data;

  const warn = jest.spyOn(console, 'warn');
  // Puts an answer in the cache without a request, so that the search for `saved` below need not
  // send one.
  client.writeQuery({ query, variables: { searchQuery: 'saved' }, data: answerTo('saved') });
  for (const text of ['yoga', 'boxing', 'yoga', 'saved'])
    expect(await search(text)).toEqual(answerTo(text));
  // Four searches send two requests: the second `yoga` and `saved` come from the cache. The text
  // sent must name the fields and ask for `__typename` too.
  expect(sent).toEqual(Array(2).fill(expect.stringMatching(/type: component\s+__typename/)));
  // No widget has a record of its own; whole answers lie under the root query.
  expect(Object.keys(client.cache.extract() ?? {})).toEqual(['ROOT_QUERY']);
  expect(warn).not.toHaveBeenCalled();
});
