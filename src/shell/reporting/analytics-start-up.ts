import { analytics } from '@/platform/analytics';
import { errorReports } from '@/platform/error-reports';
import { push } from '@/platform/push';
import urlConfig, { ENVS } from '@/shell/config';
import { PerformanceTraces } from '@/shell/helpers';
import { type AnalyticsService, service } from './analytics-service';

/** Reads the device's push token and registers each new one; belongs to the notifications. */
type SetUpPushNotificationToken<Client, TokenStore> = (
  client: Client,
  tokenStore: TokenStore,
  send: AnalyticsService['send'],
) => unknown;

/** Answers whether everything could be started; a failure is reported and the app goes on. */
export const analyticsStartUp = <Client, TokenStore>(
  client: Client,
  tokenStore: TokenStore,
  setUpPushNotificationToken: SetUpPushNotificationToken<Client, TokenStore>,
) => ({
  async init(): Promise<boolean> {
    if (ENVS.E2E) return true;
    try {
      if (!analytics.hasDefaultApp()) await analytics.createDefaultApp(urlConfig.firebase);
      push.setDeliveryMetricsExport(true).catch((error) => errorReports.captureException(error));
      PerformanceTraces.startTracing('session_to_checkin');
      setUpPushNotificationToken(client, tokenStore, service.send);
      return true;
    } catch (error) {
      errorReports.captureException(error);
      return false;
    }
  },
});
