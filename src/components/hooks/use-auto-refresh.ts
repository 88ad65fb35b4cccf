import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from '@/platform/app-state';
import type { QueryState } from '@/session/graphql';
import { serviceNow } from '@/shell/dates';
import { useLook } from './use-look';
import { useOnForeground } from './use-on-foreground';
import { useOnReconnect } from './use-on-reconnect';

/** An answer is shown for this long before its age counts. */
const AWHILE_MS = 60_000;

/** The pause after a request that has failed, or while somebody has yet to answer. */
const PAUSE_MS = 10_000;

/**
 * When the booking of a popular class opens, many phones wait for it. Each looks at a time of its own
 * within this span, so they don't all ask at once.
 */
const LOOK_MS = 2000;

/**
 * Keeps the data of an open screen up to date:
 *
 *     const schedule = useQuery(ClassScheduleDocument, { variables });
 *     useAutoRefresh(schedule);
 *
 * Sends the query again when data come on show that are a minute old or more, or older than a mutation
 * that `changes` them: on the return to the app or to the screen, and from the cache. While they show,
 * sends it when the time is over for which the service has said that they hold, and after requesting
 * them again has failed. The old data stay until there is a new answer. A covered screen sends nothing.
 * With `isWaiting` the data say that somebody has yet to answer, so it asks every few seconds.
 */
export function useAutoRefresh(
  query: Pick<
    QueryState<object, Record<string, never>>,
    'data' | 'refresh' | 'answeredAt' | 'holdsUntil' | 'lacksNews'
  >,
  { isWaiting = false } = {},
): void {
  const isFocused = useIsFocused();
  /** In running time, because the clock may be set. */
  const triedAt = useRef(Number.NEGATIVE_INFINITY);

  const look = useEffectEvent((isArrival: boolean) => {
    if (!query.data || !isFocused || appState.current() !== 'active') return;
    const age = serviceNow() - (query.answeredAt() ?? 0);
    const isDue = query.lacksNews()
      ? isArrival || performance.now() - triedAt.current >= PAUSE_MS
      : serviceNow() >= query.holdsUntil() ||
        (isArrival && age >= AWHILE_MS) ||
        (isWaiting && age >= PAUSE_MS);
    if (!isDue) return;
    triedAt.current = performance.now();
    query.refresh();
  });

  const isShown = isFocused && Boolean(query.data);
  const answeredAt = query.answeredAt();
  useEffect(() => {
    if (isShown) look(true);
  }, [isShown, answeredAt]);
  useLook(() => look(false), isShown, LOOK_MS);
  useOnForeground(() => look(true));
  useOnReconnect(() => look(true));
}
