/*
 * Tests the query and mutation hooks, the cache and the choice of gateway with a real Apollo
 * client. Its last link puts each request into `waiting` until the test answers it, so the test
 * decides when and in which order answers arrive. A typical test renders a hook, starts a request
 * with `begin`, checks what shows meanwhile, then answers and checks again. Each `setUp` makes its
 * own client and cache, so no cached answer passes from one test to the next.
 */
import { ApolloClient, ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { Observable } from 'rxjs';
import { UserProviderDocument as LegacyUserProviderDocument } from '../user-provider/documents.bff.generated';
import { UserProviderDocument } from '../user-provider/documents.generated';
import {
  firstErrorExtensions,
  possibleTypes,
  useLazyQuery,
  useMutation,
  useQuery,
  useSharedQuery,
} from '.';
import { createCache } from './cache';
import { isForFrontdoor } from './gateway';
import { ageLink } from './refresh';

/**
 * The cache stores `gym` separately for each `id`, so a test gets an entry that is not yet stored
 * by changing the id.
 */
const Gym: TypedDocumentNode<{ gym: string }, { id: string }> =
  gql`query Gym($id: ID!) { gym(id: $id) }`;
const Gyms: TypedDocumentNode<{ gyms: string[] }, Record<string, never>> = gql`query Gyms { gyms }`;
/**
 * The alias `gym` gives the mutation's answer the same shape as the query's, so both can have one
 * type.
 */
const Join: typeof Gym = gql`mutation Join($id: ID!) { gym: join(id: $id) }`;
/**
 * The two kinds of failure that the tests tell apart. This one has a code, so `isRefusal` is true
 * for it, and the tests expect it to replace the data on show. `outage` has no extensions, so
 * `isRefusal` is false, and data that already shows is expected to stay.
 */
const refusal = { errors: [{ message: 'No', extensions: { code: 'CLOSED' } }] };
const outage = { errors: [{ message: 'Down' }] };

/** A client whose requests wait until the test answers them. */
function setUp() {
  // Oldest first. `answer` takes from the front; a test that needs another order takes a request
  // out itself.
  const waiting: {
    operation: ApolloLink.Operation;
    end(result: ApolloLink.Result): void;
    fail(error: Error): void;
  }[] = [];
  const link = new ApolloLink(
    (operation) =>
      new Observable((subscriber) => {
        // A request is added when it is subscribed to, and nothing removes it when the subscriber
        // leaves. An overtaken request therefore still takes its turn and has to be answered
        // before the ones behind it.
        waiting.push({
          operation,
          end(result) {
            subscriber.next(result);
            subscriber.complete();
          },
          // Ends the request as a lost connection would. An `outage`, in contrast, is an answer
          // that arrives and contains errors.
          fail: (error) => subscriber.error(error),
        });
      }),
  );
  // `ageLink` stands before the transport as in the real client. The other links are left out, so
  // nothing here retries, times out or adds headers.
  const client = new ApolloClient({ link: ageLink.concat(link), cache: createCache() });
  return {
    client,
    waiting,
    events: { onCompleted: jest.fn(), onError: jest.fn() },
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
    // Does nothing to a request if none is waiting. `act` lets the hooks take in the answer before
    // the test goes on.
    answer: (result: ApolloLink.Result) => act(async () => waiting.shift()?.end(result)),
  };
}

/** Starts a request without waiting for its end. */
async function begin<Result>(start: () => Promise<Result>) {
  // The promise is kept in an array and handed out inside an object. If the callback of `act` or
  // this function returned it directly, awaiting them would also wait for the answer, which the
  // test gives only afterwards, and the test would hang.
  const started: Promise<Result>[] = [];
  await act(async () => void started.push(start()));
  return { ended: Promise.race(started) };
}

test('a query calls back for each request, and asks again without hiding its data', async () => {
  const { wrapper, answer, events, client } = setUp();
  const { result, rerender } = renderHook(
    (id: string) => useQuery(Gym, { variables: { id }, ...events }),
    { wrapper, initialProps: 'a' },
  );
  await answer({ data: { gym: 'Forge' } });
  await waitFor(() => expect(events.onCompleted).toHaveBeenCalledTimes(1));

  await begin(() => result.current.refetch());
  expect(result.current).toMatchObject({ loading: false, data: { gym: 'Forge' } });
  await answer({ data: { gym: 'Forge' } });
  await waitFor(() => expect(events.onCompleted).toHaveBeenCalledTimes(2));

  // Writes to the cache are not answers to a request: the new value for 'a' shows, but the number
  // of `onCompleted` calls stays at 2.
  await act(async () => {
    for (const id of ['a', 'b'])
      client.writeQuery({ query: Gym, variables: { id }, data: { gym: id } });
  });
  await waitFor(() => expect(result.current.data).toEqual({ gym: 'a' }));
  expect(events.onCompleted).toHaveBeenCalledTimes(2);
  // The entry for 'b' was written above, so it shows without an answer from the test. The change
  // of variables still calls back once; `slice(2)` skips the two earlier calls.
  rerender('b');
  await waitFor(() => expect(events.onCompleted.mock.calls.slice(2)).toEqual([[{ gym: 'b' }]]));

  const { ended } = await begin(() => result.current.refetch());
  await answer(refusal);
  expect(firstErrorExtensions((await ended).error)).toEqual({ code: 'CLOSED' });
  await waitFor(() => expect(events.onError).toHaveBeenCalledTimes(1));

  // Nothing is stored for 'c', so neither the data nor the error of 'b' may show under it.
  rerender('c');
  expect(result.current).toMatchObject({ loading: true, data: undefined });
});

test.each(['cache-first', 'no-cache'] as const)(
  'a refresh (%s) leaves what shows until there is news',
  async (fetchPolicy) => {
    const { wrapper, answer, waiting } = setUp();
    const { result, rerender } = renderHook(
      (id: string) =>
        useQuery(Gym, { variables: { id }, fetchPolicy, notifyOnNetworkStatusChange: true }),
      { wrapper, initialProps: 'a' },
    );
    await answer(outage);
    // The first request brought no data, so the error is what shows, and it stays until the
    // refresh is answered.
    await begin(() => result.current.refresh());
    expect(result.current).toMatchObject({ loading: false, error: { message: 'Down' } });
    await answer({ data: { gym: 'Forge' } });
    await waitFor(() => expect(result.current.data).toEqual({ gym: 'Forge' }));
    expect(result.current.error).toBeUndefined();
    // From here the clock stands still, 60,000 ms after the time of the first answer. The failed
    // refresh has to leave `answeredAt()` at `askedAt`, and the successful one moves it to exactly
    // `askedAt + 60_000`.
    const askedAt = Number(result.current.answeredAt());
    const clock = jest.spyOn(Date, 'now').mockReturnValue(askedAt + 60_000);

    const failed = await begin(() => result.current.refresh());
    expect(result.current).toMatchObject({ loading: false, data: { gym: 'Forge' } });
    await answer(outage);
    expect((await failed.ended).error?.message).toBe('Down');
    expect(result.current.data).toEqual({ gym: 'Forge' });
    expect(result.current.answeredAt()).toBe(askedAt);
    expect(result.current.lacksNews()).toBe(true);

    await begin(() => result.current.refresh());
    await answer({ data: { gym: 'Smithy' } });
    await waitFor(() => expect(result.current.data).toEqual({ gym: 'Smithy' }));
    expect(result.current.answeredAt()).toBe(askedAt + 60_000);
    expect(result.current.lacksNews()).toBe(false);

    // The variables change while a refresh for 'a' is running, so two requests wait. 'Late' goes
    // to the one for 'a' and must not show under 'b', whose own answer is 'Tongs'.
    await begin(() => result.current.refresh());
    rerender('b');
    await answer({ data: { gym: 'Late' } });
    await answer({ data: { gym: 'Tongs' } });
    await waitFor(() => expect(result.current.data).toEqual({ gym: 'Tongs' }));
    await begin(() => result.current.refresh());
    rerender('c');
    // The same race in the other order: the old request is taken out first, so 'Anvil' arrives
    // before it, and the late answer must not replace it.
    const late = waiting.shift();
    await answer({ data: { gym: 'Anvil' } });
    await act(async () => late?.end({ data: { gym: 'Late' } }));
    await waitFor(() => expect(result.current.data).toEqual({ gym: 'Anvil' }));

    await begin(() => result.current.refresh());
    await answer(refusal);
    // Serves a request that may follow the first refusal. With nothing waiting, this call changes
    // nothing.
    await answer(refusal);
    await waitFor(() => expect(result.current.error).toBeDefined());
    expect(result.current.data).toBeUndefined();
    // Without this, the tests that follow would run with the stopped clock.
    clock.mockRestore();
  },
);

const variables = { id: 'a' };
test.each([
  ['a query', () => useQuery(Gym, { variables })],
  ['a query that is not cached', () => useQuery(Gym, { variables, fetchPolicy: 'no-cache' })],
  ['a shared query', () => useSharedQuery(Gym, { variables })],
  [
    'an on-demand query',
    () => {
      const [run, state] = useLazyQuery(Gym, { variables });
      // An on-demand query sends nothing until it is run, so this effect brings it to the same
      // start as the other three cases.
      useEffect(() => void run(), [run]);
      return state;
    },
  ],
] as const)('%s shows its data until there is something better', async (_, useIt) => {
  const { wrapper, answer, waiting } = setUp();
  const { result } = renderHook(useIt, { wrapper });
  const shows = (state: object) => waitFor(() => expect(result.current).toMatchObject(state));
  await answer({ data: { gym: 'Forge' } });
  await shows({ data: { gym: 'Forge' } });

  // Neither an answer with errors nor a lost connection rejects the promise: the caller finds the
  // error in the result, while the screen keeps 'Forge' and shows no error.
  const failed = await begin(() => result.current.refetch());
  await answer(outage);
  expect((await failed.ended).error?.message).toBe('Down');
  const cutOff = await begin(() => result.current.refetch());
  await act(async () => waiting.shift()?.fail(new Error('Lost')));
  expect((await cutOff.ended).error?.message).toBe('Lost');
  await shows({ data: { gym: 'Forge' }, error: undefined, loading: false });

  // A refusal does take the data away, and the next good answer clears the error again.
  await begin(() => result.current.refetch());
  await answer(refusal);
  await shows({ data: undefined, error: { message: 'No' } });
  await begin(() => result.current.refetch());
  await answer({ data: { gym: 'Smithy' } });
  await shows({ data: { gym: 'Smithy' }, error: undefined });
});

test('an on-demand query tells that it loads, keeps its options and resolves on a failure', async () => {
  const { wrapper, answer, events, waiting } = setUp();
  const { result } = renderHook(
    () => useLazyQuery(Gym, { variables: { id: 'a' }, context: { retry: 2 }, ...events }),
    { wrapper },
  );
  const [run] = result.current;
  // Run without arguments, so the variables and the `retry` value that reach the link can only
  // come from the hook's options.
  const { ended } = await begin(run);
  expect(result.current[1]).toMatchObject({ loading: true, called: true });
  expect(waiting[0]?.operation.variables).toEqual({ id: 'a' });
  expect(waiting[0]?.operation.getContext().retry).toBe(2);
  await answer(refusal);
  expect((await ended).error?.message).toBe('No');
  expect(events.onError).toHaveBeenCalledTimes(1);

  // Both requests run at once. The overtaken one still resolves with its own answer for its
  // caller, but `onCompleted` hears only of the last one, 'C'.
  const overtaken = await begin(() => run({ variables: { id: 'b' } }));
  await begin(() => run({ variables: { id: 'c' } }));
  await answer({ data: { gym: 'B' } });
  await answer({ data: { gym: 'C' } });
  expect((await overtaken.ended).data).toEqual({ gym: 'B' });
  expect(events.onCompleted.mock.calls).toEqual([[{ gym: 'C' }]]);
  // The function stays the same across renders, so an effect that depends on it doesn't run again.
  expect(result.current[0]).toBe(run);
});

test('a mutation resolves on a refusal, and on a lost connection', async () => {
  const { wrapper, answer, waiting } = setUp();
  const { result } = renderHook(() => useMutation(Join), { wrapper });
  const join = () => begin(() => result.current[0]({ variables: { id: 'a' } }));

  const refused = await join();
  expect(result.current[1].loading).toBe(true);
  await answer(refusal);
  expect(firstErrorExtensions((await refused.ended).error)).toEqual({ code: 'CLOSED' });
  expect(result.current[1].loading).toBe(false);

  const lost = await join();
  await act(async () => waiting.shift()?.fail(new Error('Lost')));
  // `toEqual` compares errors by their message and ignores properties that are undefined.
  expect(await lost.ended).toEqual({ error: new Error('Lost') });

  const joined = await join();
  await answer({ data: { gym: 'Forge' } });
  expect((await joined.ended).data).toEqual({ gym: 'Forge' });
});

test('a mutation has what it changes requested again, which stays on show if that fails', async () => {
  const { wrapper, answer, waiting } = setUp();
  // Queries are named by their operation name. `Gyms` is on show too but isn't listed, so it must
  // not be requested again.
  const changes = ['Gym'];
  const { result } = renderHook(
    () => ({
      gym: useQuery(Gym, { variables: { id: 'a' } }),
      other: useQuery(Gyms),
      join: useMutation(Join, { changes })[0],
    }),
    { wrapper },
  );
  await answer({ data: { gym: 'Forge' } });
  await answer({ data: { gyms: ['Forge'] } });
  await begin(() => result.current.join({ variables: { id: 'a' } }));
  // The mutation itself fails here, and `Gym` is requested again all the same. The second outage
  // answers that request, and 'Forge' stays.
  await answer(outage);
  expect(waiting.map(({ operation }) => operation.operationName)).toEqual(['Gym']);
  await answer(outage);
  expect(result.current.gym).toMatchObject({ data: { gym: 'Forge' }, error: undefined });
});

test('an answer that was requested before a mutation counts as old', async () => {
  const { wrapper, answer, waiting } = setUp();
  // The clock is held at one moment T. The refetch starts at T and the mutation at T + 1000, so
  // their order in time is certain.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const changes = ['Gym'];
  const { result } = renderHook(
    () => ({
      gym: useQuery(Gym, { variables: { id: 'a' } }),
      join: useMutation(Join, { changes })[0],
    }),
    { wrapper },
  );
  await answer({ data: { gym: 'Forge' } });
  await begin(() => result.current.gym.refetch());
  clock.mockReturnValue(Date.now() + 1000);
  await begin(() => result.current.join({ variables: { id: 'a' } }));
  // `pop` takes the mutation, which was added last. The query's older request is answered only
  // after it, with a value from before the change.
  await act(async () => waiting.pop()?.end({ data: { gym: 'Smithy' } }));
  await answer({ data: { gym: 'Forge' } });
  expect(waiting).toHaveLength(0);
  expect(result.current.gym.lacksNews()).toBe(true);

  // This refresh starts after the mutation, so its answer counts as news.
  await begin(() => result.current.gym.refresh());
  await answer({ data: { gym: 'Smithy' } });
  expect(result.current.gym.lacksNews()).toBe(false);
  clock.mockRestore();
});

test('a generated document knows its gateway, whatever the context says', () => {
  const { client, waiting } = setUp();
  void client.query({ query: UserProviderDocument });
  // The context asks for the frontdoor, but the gateway written into the document decides, so the
  // result is false. The context counts only for a document without one.
  void client.query({ query: LegacyUserProviderDocument, context: { frontdoor: true } });
  expect(waiting.map(({ operation }) => isForFrontdoor(operation))).toEqual([true, false]);
});

test('a fragment on a union keeps its fields', () => {
  const cache = createCache();
  // The stored object is a `Label`, while the fragment is on `ServerText`. The cache needs
  // `possibleTypes` to know that they match; otherwise it would leave out `value`, and the data
  // read back would differ.
  const query = gql`query { title { ...Words } } fragment Words on ServerText { ... on Label { value } }`;
  const data = { title: { __typename: 'Label', value: 'Yoga' } };
  cache.writeQuery({ query, data });
  expect(possibleTypes.ServerText).toContain('Label');
  expect(cache.readQuery({ query })).toEqual(data);
});

test('components that share a query share its answers, also one that comes back later', async () => {
  const { wrapper, answer, client, waiting } = setUp();
  const write = (gym: string) =>
    act(async () => {
      client.writeQuery({ query: Gym, variables: { id: 'a' }, data: { gym } });
    });
  const show = (id = 'a') =>
    renderHook((id: string) => useSharedQuery(Gym, { variables: { id } }), {
      wrapper,
      initialProps: id,
    });

  // Both components mount before there is an answer, yet only one request may wait.
  const [first, second] = [show(), show()];
  expect(first.result.current).toMatchObject({ data: undefined, loading: true });
  expect(waiting).toHaveLength(1);
  await answer({ data: { gym: 'Forge' } });
  for (const { result } of [first, second])
    expect(result.current).toMatchObject({ data: { gym: 'Forge' }, loading: false });

  await write('Smithy');
  expect(second.result.current.data).toEqual({ gym: 'Smithy' });
  // The component that mounted first leaves, and the other one must still follow the cache.
  first.unmount();
  await write('Anvil');
  expect(second.result.current.data).toEqual({ gym: 'Anvil' });

  second.unmount();
  // Waits for one turn of the timers, because the query may be let go shortly after the last
  // component has left. By then the client must hold no query.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(client.getObservableQueries('all').size).toBe(0);
  // Written while no component uses the query. The third one has to show this value on its first
  // render, not the 'Anvil' that was shared before.
  await write('Hammer');
  const third = show();
  expect(third.result.current.data).toEqual({ gym: 'Hammer' });

  third.rerender('b');
  expect(third.result.current).toMatchObject({ data: undefined, loading: true });
  await answer(refusal);
  expect(third.result.current).toMatchObject({ data: undefined, loading: false });
  expect(firstErrorExtensions(third.result.current.error)).toEqual({ code: 'CLOSED' });
  const { ended } = await begin(() => third.result.current.refetch());
  await answer({ data: { gym: 'Tongs' } });
  await expect(ended).resolves.toMatchObject({ data: { gym: 'Tongs' } });
  expect(third.result.current).toMatchObject({ data: { gym: 'Tongs' }, error: undefined });
});

test('a shared query that has failed is sent again for the next component', async () => {
  const { wrapper, answer, waiting } = setUp();
  const show = () =>
    renderHook(() => useSharedQuery(Gym, { variables: { id: 'a' } }), { wrapper }).result;

  const first = show();
  await answer(refusal);
  expect(firstErrorExtensions(first.current.error)).toEqual({ code: 'CLOSED' });
  // The failed component stays mounted while two more join. Together they cause a single new
  // request, and its answer also clears the error of the first.
  const later = [show(), show()];
  expect(waiting).toHaveLength(1);
  await answer({ data: { gym: 'Forge' } });
  for (const { current } of [first, ...later])
    expect(current).toMatchObject({ data: { gym: 'Forge' }, error: undefined });
});

test('a shared query is sent anew after a sign-out, even if the old answer still shows', async () => {
  const { wrapper, answer, client } = setUp();
  const show = () =>
    renderHook(() => useSharedQuery(Gym, { variables: { id: 'a' } }), { wrapper }).result;

  show();
  await answer({ data: { gym: 'of the first member' } });
  // Ends the session on the client's side: `stop` ends its running queries, and `clearStore`
  // empties the cache without requesting anything again. The first component is still mounted, so
  // its old answer must not reach the next one.
  await act(async () => {
    client.stop();
    await client.clearStore();
  });
  const next = show();
  expect(next.current).toMatchObject({ data: undefined, loading: true });
  await answer({ data: { gym: 'of the next' } });
  expect(next.current.data).toEqual({ gym: 'of the next' });
});
