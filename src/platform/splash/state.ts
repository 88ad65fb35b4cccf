/*
 * Keeps the state of the splash, which goes from shown to hidden once, and tells the listeners
 * when the removal has finished.
 */
import type { Splash } from './types';

export function createSplash(takeAway: () => Promise<void>): Splash {
  const listeners = new Set<() => void>();
  let hidden = false;
  return {
    async hide() {
      if (hidden) return;
      // Set before the wait, so that a second call during the removal returns at once.
      hidden = true;
      await takeAway();
      for (const listener of [...listeners]) listener();
    },
    isHidden: () => hidden,
    onEnded(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
