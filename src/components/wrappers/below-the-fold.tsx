import { type ReactNode, useDeferredValue } from 'react';

/**
 * Draws its children right after the rest of the page: for content too far down to be seen at
 * first.
 */
export function BelowTheFold({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
