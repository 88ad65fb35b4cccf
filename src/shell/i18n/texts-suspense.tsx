import { Suspense, type SuspenseProps, useSyncExternalStore } from 'react';
import { getVersion, subscribe } from './texts';

/**
 * A `Suspense` that shows its children as soon as their texts are loaded. React keeps a fallback
 * for at least 300 ms unless the boundary renders again, so it renders again whenever texts arrive.
 */
export function TextsSuspense(props: SuspenseProps) {
  'use no memo';
  useSyncExternalStore(subscribe, getVersion, getVersion);
  return <Suspense {...props} />;
}
