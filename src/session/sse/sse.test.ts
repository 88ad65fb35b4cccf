/*
 * Drives useServerSentEvents with streams that stay silent until a test makes them speak.
 * openEventStream is replaced so that each stream is recorded in the order of opening, and the
 * app-state listener is captured so that a test can send the app to the background and back. fetch
 * is replaced too and answers with a renewed token, which makes renewals countable. The tests read
 * the outcome from the streams' open flags and headers and from what follow has heard.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appState } from '@/platform/app-state';
import type { EventStream, StreamEvent, StreamListener } from '@/platform/event-stream';
import * as eventStream from '@/platform/event-stream';
import { inSeconds, makeToken, openSession } from '../testing';
import { type ServerSentEventsOptions, useServerSentEvents } from '.';

/** A stream that only says what a test lets it say. */
class TestStream implements EventStream {
  isOpen = true;
  private listeners: { type: string; listener: StreamListener }[] = [];

  constructor(readonly headers: Record<string, string>) {}

  addEventListener(type: string, listener: StreamListener) {
    this.listeners.push({ type, listener });
  }
  removeAllEventListeners() {
    // Assigns a new array instead of emptying the old one, so a listener that calls this during
    // say does not disturb the loop still running over the old array.
    this.listeners = [];
  }
  open() {
    this.isOpen = true;
  }
  close() {
    this.isOpen = false;
  }
  /**
   * Delivers the event to the listeners of its type, then waits a turn inside act so that work
   * they started can settle before the test goes on.
   */
  async say(event: StreamEvent) {
    await act(async () => {
      for (const { type, listener } of this.listeners) if (type === event.type) listener(event);
      await new Promise(setImmediate);
    });
  }
}

let streams: TestStream[];
let changeAppState: (state: 'active' | 'background') => void;
const renewed = makeToken({ exp: inSeconds(900), renewed: true });
const refreshes = jest.fn(async () =>
  Response.json({ access_token: renewed, refresh_token: makeToken({ exp: inSeconds(900) }) }),
);

beforeEach(() => {
  streams = [];
  refreshes.mockClear();
  jest.spyOn(globalThis, 'fetch').mockImplementation(refreshes);
  jest.spyOn(eventStream, 'openEventStream').mockImplementation((_, { headers = {} } = {}) => {
    const stream = new TestStream(headers);
    streams.push(stream);
    return stream;
  });
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    // Set when something subscribes through onChange, so a test can use changeAppState from then
    // on.
    changeAppState = (state) => act(() => listener(state));
    return () => {};
  });
});

const settle = () => act(() => new Promise<void>((resolve) => setImmediate(resolve)));

async function follow(first: Partial<ServerSentEventsOptions>) {
  const heard: unknown[] = [];
  // heard collects failures and 'updated' data in one list, in order of arrival. The test's
  // options are spread last and can replace either listener.
  const screen = renderHook(
    (options: Partial<ServerSentEventsOptions>) =>
      useServerSentEvents({
        onError: (failure) => heard.push(failure),
        customListeners: [{ type: 'updated', listener: ({ data }) => heard.push(data) }],
        ...options,
      }),
    { initialProps: first },
  );
  await settle();
  return { ...screen, heard };
}

const openStreams = () => streams.map(({ isOpen }) => isOpen);

test('a stream opens and closes with its address, the app’s state and the screen', async () => {
  openSession();
  const { heard, rerender, unmount } = await follow({});
  // Without a url there is nothing to open.
  expect(streams).toEqual([]);

  rerender({ url: 'https://a.test/watch' });
  await settle();
  await streams[0]?.say({ type: 'updated', data: 'one' });

  changeAppState('background');
  expect(openStreams()).toEqual([false]);
  changeAppState('active');
  // The list still has one entry: coming back to the foreground reopens the same stream instead of
  // building another.
  expect(openStreams()).toEqual([true]);
  await streams[0]?.say({ type: 'updated', data: 'two' });
  expect(heard).toEqual(['one', 'two']);

  rerender({ url: 'https://a.test/watch', options: { headers: { 'last-event-id': '7' } } });
  await settle();
  // Changed options build a new stream even though the url is the same, and the old one is closed.
  expect(openStreams()).toEqual([false, true]);
  expect(streams[1]?.headers).toMatchObject({ 'last-event-id': '7' });

  unmount();
  expect(openStreams()).toEqual([false, false]);
});

test('a refused stream is built once more with a new token, and then left alone', async () => {
  const { access_token } = openSession();
  const { heard } = await follow({ url: 'https://a.test/watch' });
  expect(streams[0]?.headers.Authorization).toBe(`Bearer ${access_token}`);

  // A 500 is passed on but builds nothing, while the 401 after it closes the first stream and
  // leads to a second one with the renewed token.
  await streams[0]?.say({ type: 'error', status: 500 });
  expect(streams).toHaveLength(1);
  await streams[0]?.say({ type: 'error', status: 401 });
  await settle();
  expect(openStreams()).toEqual([false, true]);
  expect(streams[1]?.headers.Authorization).toBe(`Bearer ${renewed}`);

  await streams[1]?.say({ type: 'error', status: 401 });
  await settle();
  // A 401 on the rebuilt stream causes neither a third stream nor a second renewal, so a server
  // that keeps refusing cannot start a loop.
  expect(streams).toHaveLength(2);
  expect(refreshes).toHaveBeenCalledTimes(1);
  // One entry for each of the three errors, 500, 401 and 401, including the one that was answered
  // by rebuilding.
  expect(heard).toEqual([{ type: 'error' }, { type: 'error' }, { type: 'error' }]);
});

test('an expired token is renewed before the stream is opened, however many tries it takes', async () => {
  // setImmediate stays real because settle waits for it and would otherwise never resolve. The
  // delay before the next try runs on the fake clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  openSession({ exp: inSeconds(-1) });
  // The first renewal alone fails; the next call gets the usual answer with the renewed token.
  refreshes.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await follow({ url: 'https://a.test/watch' });
  await settle();
  expect(streams).toEqual([]);
  // Ten seconds are enough for the next try to come due without the test waiting for them.
  act(() => jest.advanceTimersByTime(10_000));
  await settle();
  await settle();
  jest.useRealTimers();
  // A single entry shows that the failed renewal opened no stream of its own.
  expect(streams.map(({ headers }) => headers.Authorization)).toEqual([`Bearer ${renewed}`]);
});
