import { type ComponentType, lazy, type ReactNode, Suspense, useEffect, useState } from 'react';
import { type ReviewRequest, STORE_REVIEW_FLOW, StoreReviewContext } from './context';

// If the sheet can't be loaded, the member is not asked.
const StoreReviewBottomSheet = lazy<ComponentType<Omit<ReviewRequest, 'timeout'>>>(() =>
  import('./sheet').catch(() => ({ default: () => null })),
);

/**
 * Holds the session's one request for a review, so that the sheet opens even if the screen that
 * asked has closed.
 */
export function StoreReviewProvider({ children }: { children?: ReactNode }) {
  const [request, requestReview] = useState<ReviewRequest>({ flow: STORE_REVIEW_FLOW.UNKNOWN });
  const [isDue, setIsDue] = useState(false);
  const { timeout, ...sheet } = request;
  const isEnabled = request.flow !== STORE_REVIEW_FLOW.UNKNOWN;

  useEffect(() => {
    if (!isEnabled) return;
    const timer = setTimeout(() => setIsDue(true), timeout ?? 0);
    return () => clearTimeout(timer);
  }, [isEnabled, timeout]);

  return (
    <StoreReviewContext value={{ isEnabled, requestReview }}>
      {children}
      <Suspense fallback={null}>{isDue && <StoreReviewBottomSheet {...sheet} />}</Suspense>
    </StoreReviewContext>
  );
}
