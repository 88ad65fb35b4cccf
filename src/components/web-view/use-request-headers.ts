import { useEffect, useState } from 'react';
import { device } from '@/platform/device';
import { LegacyI18n, loadLegacyTexts } from '@/shell/legacy-texts';
import { logger, service } from '@/shell/reporting';
import { setTrackingCookie } from './consent-cookies';
import { shareSession } from './cookie-checks';

interface RequestHeaders {
  everywhere: Record<string, string>;
  /** Names the device, which is nobody's business but the service's. */
  toService: Record<string, string>;
}

const everywhere = {
  'App-Version': device.facts.version,
  'Accept-Language': LegacyI18n.locale,
};

/** What fails here must not keep the member from the page. */
const tried = (work: Promise<unknown>) =>
  work.catch((error) => logger.warning('Webview preparation error', error));

async function prepare(): Promise<RequestHeaders> {
  const instanceId = service.getInstanceId();
  await tried(setTrackingCookie());
  await tried(shareSession());
  const id = await instanceId;
  return { everywhere, toService: id ? { ...everywhere, 'x-device-id': id } : everywhere };
}

/** Absent until the web site's cookies are in place: no page may be asked for before that. */
export function useRequestHeaders(): RequestHeaders | undefined {
  const [headers, setHeaders] = useState<RequestHeaders>();
  useEffect(() => {
    // Pages name texts by their key.
    tried(loadLegacyTexts());
    prepare().then(setHeaders);
  }, []);
  return headers;
}
