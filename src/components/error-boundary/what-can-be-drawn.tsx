import { Children, type ReactNode, useEffect, useState } from 'react';
import { useOnForeground, useOnRefocus } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import type { FallbackProps } from './error-alert';
import { useReport } from './with-error-boundary';

/** Shows nothing in place of a broken part, until the member comes back. */
export function LeftOut({ resetError }: FallbackProps) {
  useOnRefocus(resetError);
  useOnForeground(resetError);
  return null;
}

function Gap({ data, resetError }: FallbackProps & { data: unknown }) {
  const [broken] = useState({ data });
  const isNew = data !== broken.data;
  useEffect(() => {
    if (isNew) resetError();
  }, [isNew, resetError]);
  return <LeftOut resetError={resetError} />;
}

/**
 * Leaves out the children that can't be drawn from what the service sent, each alone, so that the
 * rest of the screen stays. They are tried again with other `data`, and when the member comes back.
 */
export function WhatCanBeDrawn({ data, children }: { data: unknown; children: ReactNode }) {
  const report = useReport();
  return Children.map(
    children,
    (part) =>
      part && (
        <errorReports.ErrorBoundary
          {...report}
          fallback={({ resetError }) => <Gap data={data} resetError={resetError} />}
        >
          {part}
        </errorReports.ErrorBoundary>
      ),
  );
}
