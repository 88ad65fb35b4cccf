import { useIsFocused } from '@react-navigation/native';
import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from '@/platform/app-state';
import type { QueryState } from '@/session/graphql';
import { momentsIn } from '@/shell/dates';
import { useOnRefocus } from './use-on-focus';
import { useOnForeground } from './use-on-foreground';

/** After a shorter absence the data are not requested again. */
const AWHILE_MS = 60_000;

/**
 * How often the clock is compared with the moments of the answer. A timer set for the moment itself
 * would stand still while the phone sleeps.
 */
const LOOK_MS = 10_000;

/** Added to a moment before asking, since the server's clock may be slightly behind. */
const SERVER_LAG_MS = 1000;

/**
 * Keeps the data of an open screen up to date:
 *
 *     const schedule = useQuery(ClassScheduleDocument, { variables });
 *     useAutoRefresh(schedule);
 *
 * Sends the query again when the member returns to the app or to the screen after a minute or more,
 * when another day begins, and when a moment that the answer contains has passed. The old data stay
 * until there is a new answer. A covered screen sends nothing.
 */
export function useAutoRefresh(
  query: Pick<QueryState<object, Record<string, never>>, 'data' | 'refresh' | 'answeredAt'>,
): void {
  const isFocused = useIsFocused();
  const triedAt = useRef(0);

  const look = useEffectEvent((isReturn: boolean) => {
    if (!query.data || !isFocused || appState.current() !== 'active') return;
    const now = Date.now();
    const last = query.answeredAt() ?? 0;
    const hasPassed = (moment: number) =>
      last < moment + SERVER_LAG_MS && moment + SERVER_LAG_MS <= now;
    // A screen that has just got its answer has other work to do than to search it for moments.
    if (now - last < LOOK_MS) return;
    const isOld = isReturn
      ? now - last >= AWHILE_MS
      : now - triedAt.current >= AWHILE_MS &&
        (!isSameDay(now, last) || momentsIn(query.data).some(hasPassed));
    if (!isOld) return;
    triedAt.current = now;
    query.refresh();
  });

  useOnForeground(() => look(true));
  useOnRefocus(() => look(true));
  const isShown = isFocused && Boolean(query.data);
  useEffect(() => {
    if (!isShown) return;
    look(false);
    const timer = setInterval(() => look(false), LOOK_MS);
    return () => clearInterval(timer);
  }, [isShown]);
}
