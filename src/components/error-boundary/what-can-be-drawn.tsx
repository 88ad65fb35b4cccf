import { Children, type ReactNode, useEffect, useState } from 'react';
import { useOnForeground, useOnRefocus } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import type { FallbackProps } from './error-alert';
import { type ErrorBoundaryOptions, Owner, useReport } from './with-error-boundary';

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

interface Props {
  data?: unknown;
  /** Whose part it is, if not the screen's. */
  owner?: ErrorBoundaryOptions;
  children: ReactNode;
}

/**
 * Leaves out the children that can't be drawn from what the service sent, each alone, so that the
 * rest of the screen stays. They are tried again with other `data`, and when the member comes back.
 */
export function WhatCanBeDrawn({ data, owner, children }: Props) {
  const report = useReport(owner);
  const drawn = Children.map(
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
  return owner ? <Owner value={owner}>{drawn}</Owner> : drawn;
}
