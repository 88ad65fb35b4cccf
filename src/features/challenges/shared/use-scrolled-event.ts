import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** How far the page's end lay below the visible area when the finger lifted; anew for each drag. */
export interface ScrollEnd {
  distance: number;
}

/** Calls back when a drag ends within the block that the answer is given to as `onLayout`. */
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
