import { errorReports } from '@/platform/error-reports';

let isRecorded = false;

/** Phones count from the start of the process, browsers give the time of day. */
function now(start: number) {
  return start > performance.timeOrigin ? Date.now() : performance.now();
}

export function logModuleInitTime(): void {
  if (isRecorded) return;
  isRecorded = true;
  // The bundle sets it before its first module runs.
  const start = __BUNDLE_START_TIME__;
  errorReports.setMeasurement('time_to_first_paint', Math.round(now(start) - start), 'millisecond');
}
