import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, createContext, use } from 'react';
import { type ErrorBoundaryProps, errorReports } from '@/platform/error-reports';
import { logger, trackEvent } from '@/shell/reporting';
import { ErrorBoundaryFallback, type FallbackProps } from './error-alert';
import {
  safelySetContextRouteParams,
  safelySetCustomTags,
  safelySetScopeTags,
} from './report-scope';
import { errorBoundaryTrackingParams } from './tracking-params';

export interface ErrorBoundaryOptions {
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

/** Whose screen it is. What breaks in a part of it is reported to the same team. */
export const Owner = createContext<ErrorBoundaryOptions>({});

/** What a boundary does with an error of this owner, or else of the screen around it. */
export function useReport(
  given?: ErrorBoundaryOptions,
  onError?: BoundaryProps['onError'],
): Pick<ErrorBoundaryProps, 'beforeCapture' | 'onError'> {
  const route = use(NavigationRouteContext);
  const owner = use(Owner);
  const { teamOwner, journey, tags, routeParamsToSetAsContextOnError } = given ?? owner;
  return {
    beforeCapture(scope) {
      safelySetScopeTags(scope, tags);
      safelySetContextRouteParams(scope, route?.params, routeParamsToSetAsContextOnError);
      safelySetCustomTags(scope, { teamOwner, journey, route });
    },
    onError(error, componentStack, eventId) {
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
    },
  };
}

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
  function WithErrorBoundaryHOC(props: Props) {
    const report = useReport(options, onError);
    return (
      <ErrorBoundary
        {...report}
        fallback={({ resetError }) => <Fallback resetError={resetError} />}
        {...boundaryProps}
      >
        <Owner value={options}>
          <Component {...props} />
        </Owner>
      </ErrorBoundary>
    );
  }

  WithErrorBoundaryHOC.displayName = `withErrorBoundary(${Component.displayName || Component.name})`;
  return WithErrorBoundaryHOC;
}
