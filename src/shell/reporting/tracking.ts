/*
 * Sends app events, screen views and events named by the server to the analytics service, as long
 * as monitoring is enabled. The service and the monitoring settings are parameters with the app's
 * own as defaults, so a caller can pass others.
 */
import type { AnalyticsParams } from '@/platform/analytics';
import urlConfig from '@/shell/config';
import { fieldsOf } from '@/shell/helpers';
import { type AnalyticsService, service as appService } from './analytics-service';
import { logger } from './logger';

/** A failing send is logged and never reaches the caller. */
export function trackEvent(
  name: string,
  params: AnalyticsParams = {},
  service: Pick<AnalyticsService, 'send'> = appService,
  monitoring = urlConfig.monitoring,
): void {
  if (!monitoring.isEnabled) return;
  try {
    service.send(name, params);
  } catch (error) {
    logger.error(`Event ${name} tracking error:`, error);
  }
}

export function trackView(
  screenName: string,
  service: Pick<AnalyticsService, 'send' | 'setScreenName'> = appService,
  monitoring = urlConfig.monitoring,
): void {
  if (!monitoring.isEnabled) return;
  // The rejection arrives after this function has returned, so it is handled on the promise. The
  // view is sent a second time as an event of its own: "Home" gives "PVHome".
  service.setScreenName(screenName).catch((error) => logger.error('screen_view error:', error));
  service.send(`PV${screenName}`);
}

/** An event as the server puts it into an answer. */
export type GivenEvent = { name?: string | null; params?: unknown } | null | undefined;

/**
 * An answer without an event or a name sends nothing. On equal names the caller's `more` wins over
 * the server's params.
 */
export function trackGiven(event: GivenEvent, more?: Record<string, unknown>): void {
  if (event?.name) trackEvent(event.name, { ...fieldsOf(event.params), ...more });
}
