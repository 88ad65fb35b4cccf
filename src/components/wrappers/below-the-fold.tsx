import { type ReactNode, useDeferredValue } from 'react';

/** For what lies too far down a page to be seen as it opens: it is drawn right after the rest. */
export function BelowTheFold({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
