import { useEffect } from 'react';
import { TimeToFullDisplay } from '@/platform/full-display';
import { PerformanceTraces } from '@/shell/helpers';
import { TRACES } from '@/shell/tables';

export function AttendanceTraces({
  shouldRecordFullDisplay,
}: {
  shouldRecordFullDisplay: boolean;
}) {
  useEffect(() => {
    PerformanceTraces.startTracing(TRACES.ATTENDANCE_INIT_TO_FULL_DISPLAY);
    PerformanceTraces.startTracing(TRACES.ATTENDANCE_INIT_TO_CHECKIN_CONFIRMED_FULL_DISPLAY);
  }, []);
  useEffect(() => {
    if (!shouldRecordFullDisplay) return;
    PerformanceTraces.stopTracing(TRACES.ATTENDANCE_INIT_TO_FULL_DISPLAY);
  }, [shouldRecordFullDisplay]);
  return <TimeToFullDisplay record={shouldRecordFullDisplay} />;
}
