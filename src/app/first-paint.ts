import { errorReports } from '@/platform/error-reports';

let isRecorded = false;

/**
 * The present moment on the clock that `start` was read from: phones count from the start of the
 * process, browsers give the time of day.
 */
function now(start: number) {
  return start > performance.timeOrigin ? Date.now() : performance.now();
}

export function logModuleInitTime(): void {
  if (isRecorded) return;
  isRecorded = true;
  // Set by the bundle before its first module runs.
  const start = __BUNDLE_START_TIME__;
  errorReports.setMeasurement('time_to_first_paint', Math.round(now(start) - start), 'millisecond');
}
