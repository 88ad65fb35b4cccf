import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { accessibility } from '@/platform/accessibility';
import { FILLING_MS } from '@/platform/motion';

/**
 * Whether stories may go on by themselves: not for members who asked for less motion or who listen
 * to the screen, and not before that is known.
 */
export function useIsMoving(): boolean {
  const [isMoving, setIsMoving] = useState(false);

  useEffect(() => {
    let isThere = true;
    async function read() {
      const wishes = await Promise.all([
        accessibility.isReduceMotionEnabled(),
        accessibility.isScreenReaderEnabled(),
      ]);
      if (isThere) setIsMoving(!wishes.includes(true));
    }
    read();
    const stops = [
      accessibility.onChange('reduceMotion', read),
      accessibility.onChange('screenReader', read),
    ];
    return () => {
      isThere = false;
      for (const stop of stops) stop();
    };
  }, []);

  return isMoving;
}

/** Calls back when the time of one story is over; a pause does not count. */
export function useStoryClock(story: number, isRunning: boolean, onEnd: () => void): void {
  const left = useRef({ story, ms: FILLING_MS });
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (left.current.story !== story) left.current = { story, ms: FILLING_MS };
    if (!isRunning) return;
    const startedAt = Date.now();
    const timer = setTimeout(() => end(), left.current.ms);
    return () => {
      clearTimeout(timer);
      left.current.ms -= Date.now() - startedAt;
    };
  }, [story, isRunning]);
}
