/*
 * Times how long the tab takes to show its content: both traces start on mount, and the flag stops
 * the first and goes on to TimeToFullDisplay.
 */
import { useEffect } from 'react';
import { TimeToFullDisplay } from '@/platform/full-display';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';

export function AttendanceTraces({
  shouldRecordFullDisplay,
}: {
  shouldRecordFullDisplay: boolean;
}) {
  useEffect(() => {
    PerformanceTraces.startTracing(TRACES.ATTENDANCE_INIT_TO_FULL_DISPLAY);
    PerformanceTraces.startTracing(TRACES.ATTENDANCE_INIT_TO_CHECKIN_CONFIRMED_FULL_DISPLAY);
  }, []);
  // Must stay below the effect above: effects run in order, so if the flag is already true on
  // mount, the trace still starts before it stops.
  useEffect(() => {
    if (!shouldRecordFullDisplay) return;
    PerformanceTraces.stopTracing(TRACES.ATTENDANCE_INIT_TO_FULL_DISPLAY);
  }, [shouldRecordFullDisplay]);
  return <TimeToFullDisplay record={shouldRecordFullDisplay} />;
}
