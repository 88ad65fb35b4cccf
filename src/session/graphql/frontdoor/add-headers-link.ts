/*
 * Gives each operation its headers just before it is sent, among them the access token, the
 * language and the time zone. The first operation also waits for a look-up of the user agent,
 * whose result later operations share through `userAgent`.
 */
import { ApolloLink } from '@apollo/client/link';
import { PixelRatio } from 'react-native';
import { defer, from, mergeMap } from 'rxjs';
import { device } from '@/platform/device';
import { locales } from '@/platform/locales';
import { getAccessToken } from '@/session/tokens';
import { getCurrentLanguage } from '@/shell/i18n';

/** Kept after the first operation, because reading it from the device is slow. */
let userAgent: string | undefined;

async function lookUpUserAgent() {
  try {
    userAgent = await device.getUserAgent();
  } catch {
    // Without a user agent the operation is sent without that header.
  }
}

export const addHeadersLink = new ApolloLink((operation, forward) => {
  const { consistentReadOperations } = operation.getContext();
  const readsConsistently = Boolean(consistentReadOperations?.includes(operation.operationName));

  // The token is read on subscription, so an operation that is created now and started later
  // carries the token of its start.
  return defer(() => {
    const token = getAccessToken();
    const go = () => {
      operation.setContext({
        headers: {
          authorization: `Bearer ${token}`,
          'app-version': device.facts.version,
          'accept-language': getCurrentLanguage() || 'en',
          timezone: locales.getTimeZone(),
          ...(userAgent ? { 'User-Agent': userAgent } : {}),
          'x-device-pixel-ratio': String(PixelRatio.get()),
          ...(readsConsistently ? { 'consistent-read': 'true' } : {}),
        },
      });
      return forward(operation);
    };
    // A failed look-up still leads to `go`. It leaves `userAgent` unset, so the next operation
    // tries again.
    return userAgent ? go() : from(lookUpUserAgent()).pipe(mergeMap(go));
  });
});
