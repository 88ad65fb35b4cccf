import { createContext, use } from 'react';
import type { AnalyticsParams } from '@/platform/analytics';
import { trackEvent } from '@/shell/reporting';
import type { TrackingRef } from '../tracking';

/** Holds what the page's last page view said. */
export const PartnerTrackerContextRef = createContext<TrackingRef | undefined>(undefined);

/** Sends a section's event: the page's record, and its own fields over it. */
export function usePageTracker() {
  const recordRef = use(PartnerTrackerContextRef);
  return (event: string, own?: AnalyticsParams) =>
    trackEvent(event, { ...recordRef?.current, ...own });
}
