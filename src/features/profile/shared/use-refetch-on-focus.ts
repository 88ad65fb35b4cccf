import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Also when it is first used on a screen that has the focus. */
export function useRefetchOnFocus(refetch: () => unknown): void {
  const isFocused = useIsFocused();
  const askAgain = useEffectEvent(() => refetch());
  useEffect(() => {
    if (isFocused) askAgain();
  }, [isFocused]);
}
