/*
 * Keeps a system accessibility setting in React state by asking for its present value once and
 * following its changes.
 */
import { useEffect, useState } from 'react';
import { accessibility } from '@/platform/accessibility';

export const accessibilityKinds = {
  reduceMotion: 'reduceMotion',
  screenReader: 'screenReader',
} as const;

type AccessibilityKind = keyof typeof accessibilityKinds;

const queries: Record<AccessibilityKind, () => Promise<boolean>> = {
  reduceMotion: accessibility.isReduceMotionEnabled,
  screenReader: accessibility.isScreenReaderEnabled,
};

/** Whether the setting is on; false until the system has answered. */
export function useAccessibility(kind: AccessibilityKind): boolean {
  const [isEnabled, setEnabled] = useState(false);

  useEffect(() => {
    // A promise cannot be cancelled, so this flag drops an answer that arrives after unmounting or
    // for an earlier `kind`.
    let isFollowed = true;
    // Subscribing comes before asking, so a change in between is not missed. A failed query is
    // ignored and leaves the state as it is.
    const stop = accessibility.onChange(kind, setEnabled);
    queries[kind]().then(
      (enabled) => isFollowed && setEnabled(enabled),
      () => {},
    );
    return () => {
      isFollowed = false;
      stop();
    };
  }, [kind]);

  return isEnabled;
}
