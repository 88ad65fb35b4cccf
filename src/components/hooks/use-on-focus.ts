import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

/** Each time the screen comes to the front, and not because the callback is a new one. */
export function useOnFocus(onFocus: () => undefined | (() => void)) {
  const latest = useRef(onFocus);
  useLayoutEffect(() => {
    latest.current = onFocus;
  });
  useFocusEffect(useCallback(() => latest.current(), []));
}

/** Calls back each time the tab gains the focus, but not for the one it has from the start. */
export function useOnRefocus(onRefocus: () => unknown): void {
  const isFocused = useIsFocused();
  const wasFocused = useRef(isFocused);
  const handle = useEffectEvent(onRefocus);
  useEffect(() => {
    if (isFocused && !wasFocused.current) handle();
    wasFocused.current = isFocused;
  }, [isFocused]);
}
