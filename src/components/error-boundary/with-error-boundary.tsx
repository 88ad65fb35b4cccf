import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, use } from 'react';
import { type ErrorBoundaryProps, errorReports } from '@/platform/error-reports';
import { logger, trackEvent } from '@/shell/reporting';
import { ErrorBoundaryFallback, type FallbackProps } from './error-alert';
import {
  safelySetContextRouteParams,
  safelySetCustomTags,
  safelySetScopeTags,
} from './report-scope';
import { errorBoundaryTrackingParams } from './tracking-params';

interface ErrorBoundaryOptions {
  /** An entry of `OWNERS`. */
  teamOwner?: string;
  /** An entry of `JOURNEYS`. */
  journey?: string;
  tags?: Readonly<Record<string, unknown>>;
  /** Dotted paths into the route parameters, such as "plan.id". */
  routeParamsToSetAsContextOnError?: readonly string[];
}

interface CaughtRecord {
  componentStack: string;
  eventId: string;
  trackingParams: ReturnType<typeof errorBoundaryTrackingParams>;
}

type BoundaryProps = Partial<Omit<ErrorBoundaryProps, 'children' | 'onError'>> & {
  onError?: (error: unknown, caught: CaughtRecord) => void;
};

const { ErrorBoundary } = errorReports;

/**
 * Catches errors of a screen, reports them to its team, and shows an alert that offers to try
 * again.
 */
export function withErrorBoundary<Props extends object>(
  Component: ComponentType<Props>,
  options: ErrorBoundaryOptions = {},
  Fallback: ComponentType<FallbackProps> = ErrorBoundaryFallback,
  { onError, ...boundaryProps }: BoundaryProps = {},
): ComponentType<Props> {
  const { teamOwner, journey, tags, routeParamsToSetAsContextOnError } = options;

  function WithErrorBoundaryHOC(props: Props) {
    const route = use(NavigationRouteContext);
    return (
      <ErrorBoundary
        beforeCapture={(scope) => {
          safelySetScopeTags(scope, tags);
          safelySetContextRouteParams(scope, route?.params, routeParamsToSetAsContextOnError);
          safelySetCustomTags(scope, { teamOwner, journey, route });
        }}
        onError={(error, componentStack, eventId) => {
          const trackingParams = errorBoundaryTrackingParams({
            error,
            teamOwner,
            journey,
            screen: route?.name,
            sentryEventId: eventId,
          });
          const caught = { componentStack, eventId, trackingParams };
          logger.error(error, caught);
          if (trackingParams) trackEvent('ErrorBoundary_triggered', trackingParams);
          onError?.(error, caught);
        }}
        fallback={({ resetError }) => <Fallback resetError={resetError} />}
        {...boundaryProps}
      >
        <Component {...props} />
      </ErrorBoundary>
    );
  }

  WithErrorBoundaryHOC.displayName = `withErrorBoundary(${Component.displayName || Component.name})`;
  return WithErrorBoundaryHOC;
}
