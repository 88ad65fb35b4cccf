import { type ReactNode, useEffect, useState } from 'react';
import { useOnForeground, useOnRefocus } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import type { FallbackProps } from './error-alert';
import { useReport } from './with-error-boundary';

function Gap({ data, resetError }: FallbackProps & { data: unknown }) {
  const [broken] = useState({ data });
  const isNew = data !== broken.data;
  useEffect(() => {
    if (isNew) resetError();
  }, [isNew, resetError]);
  useOnRefocus(resetError);
  useOnForeground(resetError);
  return null;
}

/**
 * Leaves out a part of a screen that can't be drawn from what the service sent, so that the rest
 * stays. It is tried again with other `data`, and when the member comes back.
 */
export function WhatCanBeDrawn({ data, children }: { data: unknown; children: ReactNode }) {
  return (
    <errorReports.ErrorBoundary
      {...useReport()}
      fallback={({ resetError }) => <Gap data={data} resetError={resetError} />}
    >
      {children}
    </errorReports.ErrorBoundary>
  );
}
