import { useIsFocused } from '@react-navigation/native';
import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from '@/platform/app-state';
import type { QueryState } from '@/session/graphql';
import { momentsIn } from '@/shell/dates';
import { useLook } from './use-look';
import { useOnForeground } from './use-on-foreground';
import { useOnReconnect } from './use-on-reconnect';

/** An answer is shown for this long before its age counts. */
const AWHILE_MS = 60_000;

/**
 * A screen that has just got its answer has other work to do than to search it for moments. Also the
 * pause after a request that has failed.
 */
const FRESH_MS = 10_000;

/** Added to a moment before asking, since the server's clock may be slightly behind. */
const SERVER_LAG_MS = 1000;

/**
 * Keeps the data of an open screen up to date:
 *
 *     const schedule = useQuery(ClassScheduleDocument, { variables });
 *     useAutoRefresh(schedule);
 *
 * Sends the query again when data come on show that are a minute old or more: on the return to the
 * app or to the screen, and from the cache. While they show, sends it when another day begins, when
 * a moment that the answer contains has passed, and after requesting them again has failed. The old
 * data stay until there is a new answer. A covered screen sends nothing. With `isWaiting` the data
 * say that somebody has yet to answer, so it asks every few seconds.
 */
export function useAutoRefresh(
  query: Pick<
    QueryState<object, Record<string, never>>,
    'data' | 'refresh' | 'answeredAt' | 'lacksNews'
  >,
  { isWaiting = false } = {},
): void {
  const isFocused = useIsFocused();
  const triedAt = useRef(0);

  const look = useEffectEvent((isArrival: boolean) => {
    const { data } = query;
    if (!data || !isFocused || appState.current() !== 'active') return;
    const now = Date.now();
    const last = query.answeredAt() ?? 0;
    const hasPassed = (moment: number) =>
      last < moment + SERVER_LAG_MS && moment + SERVER_LAG_MS <= now;
    const rested = (pause: number) => now - triedAt.current >= pause;

    function isDue(shown: object) {
      if (query.lacksNews()) return isArrival || rested(FRESH_MS);
      if (isArrival) return now - last >= AWHILE_MS;
      if (!rested(isWaiting ? FRESH_MS : AWHILE_MS)) return false;
      if (isWaiting && now - last >= FRESH_MS) return true;
      return !isSameDay(now, last) || (now - last >= FRESH_MS && momentsIn(shown).some(hasPassed));
    }
    if (!isDue(data)) return;
    triedAt.current = now;
    query.refresh();
  });

  const isShown = isFocused && Boolean(query.data);
  const answeredAt = query.answeredAt();
  useEffect(() => {
    if (isShown) look(true);
  }, [isShown, answeredAt]);
  useLook(() => look(false), isShown);
  useOnForeground(() => look(true));
  useOnReconnect(() => look(true));
}
