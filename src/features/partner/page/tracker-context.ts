import { createContext, use } from 'react';
import type { AnalyticsParams } from '@/platform/analytics';
import { trackEvent } from '@/shell/reporting';
import type { TrackingRef } from '../tracking';

/** The parameters of the page's last page view. */
export const PartnerTrackerContextRef = createContext<TrackingRef | undefined>(undefined);

/** Sends an event with the page's parameters and its own. */
export function usePageTracker() {
  const recordRef = use(PartnerTrackerContextRef);
  return (event: string, own?: AnalyticsParams) =>
    trackEvent(event, { ...recordRef?.current, ...own });
}
