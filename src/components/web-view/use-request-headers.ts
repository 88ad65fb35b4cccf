import { useEffect, useState } from 'react';
import { device } from '@/platform/device';
import { LegacyI18n, loadLegacyTexts } from '@/shell/legacy-texts';
import { logger, service } from '@/shell/reporting';
import { setTrackingCookie } from './consent-cookies';
import { shareSession } from './cookie-checks';

interface RequestHeaders {
  everywhere: Record<string, string>;
  /** Also holds the device's id, which only the service may know. */
  toService: Record<string, string>;
}

const everywhere = {
  'App-Version': device.facts.version,
  'Accept-Language': LegacyI18n.locale,
};

/** Logs a failure, since the page must open without this preparation too. */
const tried = (work: Promise<unknown>) =>
  work.catch((error) => logger.warning('Webview preparation error', error));

async function prepare(): Promise<RequestHeaders> {
  const instanceId = service.getInstanceId();
  await tried(setTrackingCookie());
  await tried(shareSession());
  const id = await instanceId;
  return { everywhere, toService: id ? { ...everywhere, 'x-device-id': id } : everywhere };
}

/**
 * The headers of the page's requests; undefined until the web site's cookies are written, and no
 * page may load before that.
 */
export function useRequestHeaders(): RequestHeaders | undefined {
  const [headers, setHeaders] = useState<RequestHeaders>();
  useEffect(() => {
    // Pages name texts by their key.
    tried(loadLegacyTexts());
    prepare().then(setHeaders);
  }, []);
  return headers;
}
