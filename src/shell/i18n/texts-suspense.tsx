import { Suspense, type SuspenseProps, useSyncExternalStore } from 'react';
import { getVersion, subscribe } from './texts';

/**
 * Shows its children the moment their texts are there. Left to itself React keeps a fallback up for
 * 300 ms at least; a boundary that is drawn anew tries its children at once.
 */
export function TextsSuspense(props: SuspenseProps) {
  'use no memo';
  useSyncExternalStore(subscribe, getVersion, getVersion);
  return <Suspense {...props} />;
}
