/*
 * Forms the outermost error boundary of the app's content. A caught error is logged and, where it
 * yields tracking parameters, sent as an event, while a fallback screen takes the place of the
 * children. That screen receives `resetError`, with which it can have them drawn again.
 */
import type { ComponentProps } from 'react';
import { ErrorBoundaryFallback, errorBoundaryTrackingParams } from '@/components/error-boundary';
import { errorReports } from '@/platform/error-reports';
import { logger, trackEvent } from '@/shell/reporting';
import { client } from './client';

type Boundary = ComponentProps<typeof errorReports.ErrorBoundary>;

const renderErrorBoundaryFallback: Boundary['fallback'] = ({ resetError }) => (
  <ErrorBoundaryFallback resetError={resetError} />
);

const onError: Boundary['onError'] = (error, componentStack, sentryEventId) => {
  logger.error(error, { componentStack });
  const params = errorBoundaryTrackingParams({ error, sentryEventId });
  // Without parameters the error is only logged.
  if (params) trackEvent('ErrorBoundary_triggered', params);
};

/**
 * Catches errors that no boundary below has caught, and shows a screen that offers to try again.
 */
export function AppErrorBoundary({ children }: Pick<Boundary, 'children'>) {
  // Resetting also clears the GraphQL cache and fetches active queries again, so the screens don't
  // start from the data they failed with.
  return (
    <errorReports.ErrorBoundary
      fallback={renderErrorBoundaryFallback}
      onError={onError}
      onReset={() => client.resetStore()}
    >
      {children}
    </errorReports.ErrorBoundary>
  );
}
