import { errorReports } from '@/platform/error-reports';
import { links } from '@/platform/links';
import { blankSecrets } from '@/shell/helpers';
import { logger } from '@/shell/reporting';

interface OpenOptions {
  shouldLogToSentry?: boolean;
  /** Whether a failure is thrown to the caller. */
  shouldThrow?: boolean;
  /** Asks the system first whether any app can open the address, and stops if not. */
  shouldStopIfNotSupported?: boolean;
}

type Opener = Pick<typeof links, 'open'> & Partial<Pick<typeof links, 'canOpen'>>;

/** One that has yet to be found is passed as a promise, and still during the press. */
export type ExternalUrl = Parameters<typeof links.open>[0];

async function check(url: string | undefined, { canOpen }: Opener) {
  if (url && canOpen && !(await canOpen(url))) {
    throw new Error('Nothing on this device opens this kind of address');
  }
  return url;
}

async function open(url: ExternalUrl, opener: Opener, isAsked: boolean) {
  if (!isAsked) return opener.open(url);
  if (typeof url !== 'string') return opener.open(url.then((found) => check(found, opener)));
  await check(url, opener);
  await opener.open(url);
}

/**
 * Opens an address in the app or browser that takes it. Addresses come from servers, pages and other
 * members; the link facility refuses those that would run code or reach into the device.
 */
export async function openExternalUrl(
  url: ExternalUrl,
  { shouldLogToSentry, shouldThrow, shouldStopIfNotSupported = false }: OpenOptions = {},
): Promise<void> {
  try {
    await open(url, links, shouldStopIfNotSupported);
  } catch (error) {
    // To find the address may be what has failed.
    const address = await Promise.resolve(url).catch(() => undefined);
    logger.warning('openExternalUrl', address, error);
    if (shouldLogToSentry) {
      errorReports.captureException(error, { extra: { url: blankSecrets(address) } });
    }
    if (shouldThrow) throw error;
  }
}

/** For callers that don't wait for the result. `opener` replaces the device's. */
export function openExternal(url: ExternalUrl, opener: Opener = links): void {
  open(url, opener, false).catch((error) => logger.warning('openExternal', url, error));
}
