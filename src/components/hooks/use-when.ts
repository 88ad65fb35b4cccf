import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Acts each time `value` becomes something truthy, with what the latest render knows. */
export function useWhen(value: unknown, act: () => unknown): void {
  const latest = useEffectEvent(act);
  useEffect(() => {
    if (value) latest();
  }, [value]);
}

/** The same for what may only be done by the screen in front; a covered one does it on return. */
export function useWhenInFront(value: unknown, act: () => unknown): void {
  const isFocused = useIsFocused();
  useWhen(isFocused && value, act);
}

export function useOnMount(act: () => unknown): void {
  useWhen(true, act);
}
