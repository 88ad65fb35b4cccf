import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useState } from 'react';
import type { ScreenName } from '@/navigation/routes';
import { whenIdle } from '@/platform/idle';

/** Loads a route's screen ahead, and returns whether it has come. Never rejects. */
export const PrepareScreenContext = createContext<(name: ScreenName) => Promise<boolean>>(
  async () => true,
);

/**
 * Loads the screens that members mostly open next, one after the other. Draw it together with the
 * screen's content, so that it doesn't slow down the screen's own loading.
 */
export function LikelyNext({ screens }: { screens: readonly ScreenName[] }) {
  const prepare = use(PrepareScreenContext);
  const isFocused = useIsFocused();
  const [done, setDone] = useState(0);
  const next = isFocused ? screens[done] : undefined;

  useEffect(() => {
    if (next) return whenIdle(() => prepare(next).then(() => setDone(done + 1)));
  }, [next, done, prepare]);
  return null;
}
