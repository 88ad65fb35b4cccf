import { type AnalyticsParams, analytics } from '@/platform/analytics';
import { errorReports } from '@/platform/error-reports';
import urlConfig from '@/shell/config';
import { blankSecrets } from '@/shell/helpers';
import { logger } from './logger';

/** Sends an event without waiting for the result. Returns false when analytics isn't set up. */
function send(name: string, params: AnalyticsParams = {}): boolean {
  if (!analytics.hasDefaultApp()) {
    logger.info('Firebase need to be initialized.');
    return false;
  }
  const safeParams = blankSecrets(params);
  if (urlConfig.monitoring.isEnabled) logger.info('Firebase tracking', name, safeParams);
  analytics.logEvent(name, safeParams).catch(() => {});
  return true;
}

const setScreenName = (screen: string): Promise<void> =>
  analytics.logEvent('screen_view', { firebase_screen: screen, firebase_screen_class: screen });

/** The app's device id; none when the platform fails. */
async function getInstanceId(): Promise<string | null> {
  try {
    return await analytics.getAppInstanceId();
  } catch (error) {
    errorReports.captureException(error);
    return null;
  }
}

export const service = { send, setScreenName, getInstanceId };

export type AnalyticsService = typeof service;
