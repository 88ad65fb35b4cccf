import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * How far the end of the page was below the screen when the last drag ended. Each drag makes a new
 * record.
 */
export interface ScrollEnd {
  distance: number;
}

/**
 * Calls back when a drag ends within this section. The returned function is the section's
 * `onLayout`.
 */
export function useScrolledEvent(scrollEnd: ScrollEnd, onScrolled: () => void) {
  const height = useRef<number>(undefined);
  const handle = useEffectEvent(onScrolled);
  useEffect(() => {
    const { distance } = scrollEnd;
    if (height.current !== undefined && distance !== 0 && distance <= height.current) handle();
  }, [scrollEnd]);
  return ({ nativeEvent }: LayoutChangeEvent) => {
    height.current = nativeEvent.layout.height;
  };
}
