/*
 * Opens an event stream with the current session's headers, renewing an expired token first so
 * that Authorization carries the new one.
 */
import { device } from '@/platform/device';
import {
  type EventStream,
  type EventStreamOptions,
  openEventStream,
} from '@/platform/event-stream';
import { execute, getAccessToken, tokenStore } from '@/session/tokens';
import { getCurrentLanguage } from '@/shell/i18n';

/** Opens a stream in the member's name. */
export async function buildEventSource(
  url: string,
  options: EventStreamOptions = {},
): Promise<EventStream> {
  // If the renewal rejects, so does this function, and no stream is opened.
  if (tokenStore.isCurrentTokenExpired()) await execute();
  const userAgent = await device.getUserAgent();
  // The caller's headers are merged in last, so they add to the defaults or override them one by
  // one.
  return openEventStream(url, {
    ...options,
    headers: {
      Authorization: `Bearer ${getAccessToken()}`,
      'app-version': device.facts.version,
      'user-agent': userAgent,
      'accept-language': getCurrentLanguage() || 'en',
      ...options.headers,
    },
  });
}
