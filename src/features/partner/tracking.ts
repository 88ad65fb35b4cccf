import { useEffect, useEffectEvent, useRef } from 'react';
import type { AnalyticsParams } from '@/platform/analytics';
import { useUser } from '@/session/user-provider';
import { trackEvent } from '@/shell/reporting';

/** Events take the record of the moment at which they are sent. */
export interface TrackingRef {
  readonly current: AnalyticsParams | undefined;
}

/** For a record that is built once, when its component first shows. */
export const useTrackingRef = (record: AnalyticsParams): TrackingRef => useRef(record);

/** Sends nothing while there is no record. */
export function trackRecord(event: string, recordRef?: TrackingRef, more?: AnalyticsParams) {
  if (recordRef?.current) trackEvent(event, { ...recordRef.current, ...more });
}

export function useTrackView(event: string, recordRef: TrackingRef | undefined, isEnabled = true) {
  useEffect(() => {
    if (isEnabled) trackRecord(event, recordRef);
  }, [event, recordRef, isEnabled]);
}

/** Calls back once there is a record, and again whenever it says something else. */
export function useOnRecord<Fields extends AnalyticsParams>(
  record: Fields | undefined,
  onRecord: (record: Fields) => void,
) {
  const content = JSON.stringify(record);
  const report = useEffectEvent(() => record && onRecord(record));
  useEffect(() => {
    report();
  }, [content]);
}

export function useTrackRecord(event: string, record: AnalyticsParams | undefined) {
  useOnRecord(record, (params) => trackEvent(event, params));
}

/** What the page and its sub-screens all say of a visit. */
export function useVisitRecord(partnerId: string | undefined, type: string | null | undefined) {
  const { userHasPlan } = useUser();
  return {
    partner_id: partnerId,
    partner_type: type?.toLowerCase(),
    journey: userHasPlan ? 'enjoyment' : 'activation',
    step: userHasPlan ? 'find_an_activity' : 'find_a_plan',
    feature: 'partner_page',
  };
}
