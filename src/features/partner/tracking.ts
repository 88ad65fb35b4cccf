import { useEffect, useEffectEvent, useRef } from 'react';
import type { AnalyticsParams } from '@/platform/analytics';
import { useUser } from '@/session/user-provider';
import { trackEvent } from '@/shell/reporting';

/** A reference to event parameters, so that each event gets those of its moment. */
export interface TrackingRef {
  readonly current: AnalyticsParams | undefined;
}

/** Keeps the parameters of the first render. */
export const useTrackingRef = (record: AnalyticsParams): TrackingRef => useRef(record);

/** Sends an event, unless there are no parameters. */
export function trackRecord(event: string, recordRef?: TrackingRef, more?: AnalyticsParams) {
  if (recordRef?.current) trackEvent(event, { ...recordRef.current, ...more });
}

export function useTrackView(event: string, recordRef: TrackingRef | undefined, isEnabled = true) {
  useEffect(() => {
    if (isEnabled) trackRecord(event, recordRef);
  }, [event, recordRef, isEnabled]);
}

/** Calls back when the record exists, and again when its content changes. */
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

/** Parameters that the partner's page and its other screens share. */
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
