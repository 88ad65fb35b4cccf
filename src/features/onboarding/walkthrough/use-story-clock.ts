import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { accessibility } from '@/platform/accessibility';
import { FILLING_MS } from '@/platform/motion';

/**
 * Whether stories follow each other by themselves. They don't with reduced motion or a screen
 * reader, nor until both settings are known.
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

/** Calls back when a story has run for its whole time; pauses don't count. */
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
