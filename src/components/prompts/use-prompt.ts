import { useEffect, useState } from 'react';
import type { RouteName } from '@/navigation/routes';
import { cover, waitForTurn } from './turns';

export const TABS = ['Attendance', 'Explore', 'Profile'] as const satisfies readonly RouteName[];

/**
 * Queues something that the app opens by itself, such as a sheet that asks for a rating; only one
 * shows at a time. Returns true while it is this one's turn: its screen is in front, and no other
 * prompt or sheet is open. The turn ends when `isDue` becomes false, and pauses while another screen is
 * in front. Until then the others wait: what shows must be there before it is due, and if it can't be
 * drawn, the component that calls this must go with it.
 */
export function usePrompt(isDue: boolean, over: readonly RouteName[]): boolean {
  const [isOpen, setOpen] = useState(false);
  const places = over.join();

  useEffect(() => {
    if (!isDue) return;
    const withdraw = waitForTurn({ over: places.split(','), onTurn: setOpen });
    return () => {
      withdraw();
      setOpen(false);
    };
  }, [isDue, places]);

  return isDue && isOpen;
}

/** Keeps prompts from opening while something that the member opened covers the screen. */
export function useCover(isOpen: boolean): void {
  useEffect(() => (isOpen ? cover() : undefined), [isOpen]);
}
