import { useEffect, useRef, useState } from 'react';
import { errorReports } from '../error-reports';

/**
 * Draws nothing. Measures the time from the first render to the first frame with `record`, which
 * the screen sets when all its content is there.
 */
export function TimeToFullDisplay({ record }: { record: boolean }): null {
  const [shownAt] = useState(() => performance.now());
  const isReported = useRef(false);

  useEffect(() => {
    if (!record || isReported.current) return;
    const frame = requestAnimationFrame(() => {
      isReported.current = true;
      const duration = Math.round(performance.now() - shownAt);
      errorReports.setMeasurement('time_to_full_display', duration, 'millisecond');
    });
    return () => cancelAnimationFrame(frame);
  }, [record, shownAt]);

  return null;
}
