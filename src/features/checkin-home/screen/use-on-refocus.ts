import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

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
