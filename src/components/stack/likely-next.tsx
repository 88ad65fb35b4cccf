import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useState } from 'react';
import type { ScreenName } from '@/navigation/routes';
import { whenIdle } from '@/platform/idle';

/** Loads a route's screen ahead of its showing, and never rejects. */
export const PrepareScreenContext = createContext<(name: ScreenName) => Promise<unknown>>(
  async () => {},
);

/**
 * Names where members mostly go from here. While they look, these screens are made ready one after
 * the other. It stands with a screen's content, so that it takes nothing from the screen's own loading.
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
