import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

/**
 * Runs `onFocus` each time the screen comes to the front, but not when only the callback changes.
 */
export function useOnFocus(onFocus: () => undefined | (() => void)) {
  const latest = useRef(onFocus);
  useLayoutEffect(() => {
    latest.current = onFocus;
  });
  useFocusEffect(useCallback(() => latest.current(), []));
}

/** Runs `onRefocus` when the tab is shown again, but not the first time. */
export function useOnRefocus(onRefocus: () => unknown): void {
  const isFocused = useIsFocused();
  const wasFocused = useRef(isFocused);
  const handle = useEffectEvent(onRefocus);
  useEffect(() => {
    if (isFocused && !wasFocused.current) handle();
    wasFocused.current = isFocused;
  }, [isFocused]);
}
