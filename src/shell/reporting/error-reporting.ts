import { errorReports } from '@/platform/error-reports';
import { currentConfig, ENVS } from '@/shell/config';
import { blankSecrets } from '@/shell/helpers';
import { filterErrorEvent } from './error-filter';

/** Called first at the start: errors before it are not reported. */
export function startErrorReporting(): void {
  errorReports.init({
    dsn: ENVS.SENTRY_DSN,
    environment: ENVS.PROFILE || 'production',
    sampleRate: 1,
    tracesSampleRate: 0.1,
    enableAppHangTracking: false,
    tracePropagationTargets: [currentConfig.DOMAIN],
    finalTimeout: 120_000,
    beforeSend: (event, hint) => blankSecrets(filterErrorEvent(event, hint)),
  });
}

/** Records how long each screen takes to show. */
export const routingInstrumentation = {
  registerNavigationContainer: (container: unknown) =>
    errorReports.registerNavigationContainer(container),
};

/** "mirel" is the current platform, "core" the older one. */
type Federation = 'mirel' | 'core';

export function setSentryUser(id: string, federation: Federation) {
  errorReports.setUser({ id, federation });
  errorReports.setTag('federation', federation);
}

export function clearSentryUser() {
  errorReports.setUser(null);
  errorReports.setTag('federation', undefined);
}
