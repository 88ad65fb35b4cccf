import { useEffect, useEffectEvent } from 'react';

/** Acts each time `value` becomes something truthy, with what the latest render knows. */
export function useWhen(value: unknown, act: () => unknown): void {
  const latest = useEffectEvent(act);
  useEffect(() => {
    if (value) latest();
  }, [value]);
}

export function useOnMount(act: () => unknown): void {
  useWhen(true, act);
}
