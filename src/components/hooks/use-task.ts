import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { tokenStore } from '@/session/tokens';

/** A piece of work that takes its time: a position, a request, an answer that opens something. */
export interface Task {
  /**
   * Whether the member still wants it: the screen is open, nobody has signed out or in, and no newer
   * try has begun. Ask before sending what can't be taken back.
   */
  isWanted(): boolean;
  /** Whether the screen is also in front. Ask before opening, closing or covering anything. */
  isInFront(): boolean;
  /** Whether nobody has signed out or in. Ask before keeping what is the member's own. */
  isSameSession(): boolean;
}

/**
 * Work belongs to the screen and the session that began it, and the newest of two tries wins:
 *
 *     const begin = useTask();
 *     async function checkIn() {
 *       const task = begin();
 *       const position = await locate();
 *       if (!task.isWanted()) return;
 *       const answer = await send(position);
 *       if (task.isInFront()) navigation.navigate('CheckInSteps', answer);
 *     }
 *
 * On a sheet that can be closed, `isOpen` ends its work with it.
 */
export function useTask(isOpen = true): () => Task {
  const navigation = use(NavigationContext);
  const latest = useRef<object>(null);
  useEffect(() => {
    // Work may begin before this effect has run for the opening, so opening must not end it.
    if (!isOpen) return;
    return () => {
      latest.current = null;
    };
  }, [isOpen]);

  return () => {
    const isSameSession = tokenStore.followSession();
    const isWanted = () => latest.current === task && isSameSession();
    const isInFront = () => isWanted() && (navigation?.isFocused() ?? true);
    const task: Task = { isWanted, isInFront, isSameSession };
    latest.current = task;
    return task;
  };
}
