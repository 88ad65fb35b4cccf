import { useEffect, useState } from 'react';
import type { RouteName } from '@/navigation/routes';
import { cover, waitForTurn } from './turns';

export const TABS = ['Attendance', 'Explore', 'Profile'] as const satisfies readonly RouteName[];

/**
 * Prompts are what the app opens of its own accord, and they come one at a time. True once this one
 * has its turn: its screen is in front, and neither another prompt nor a sheet is open. The turn ends
 * with `isDue`, and pauses while another screen is in front.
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

/** Keeps prompts away while something that the member opened lies over the screen. */
export function useCover(isOpen: boolean): void {
  useEffect(() => (isOpen ? cover() : undefined), [isOpen]);
}
