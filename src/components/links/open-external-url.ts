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

async function open(url: string, opener: Opener, isAsked: boolean) {
  if (isAsked && opener.canOpen && !(await opener.canOpen(url))) {
    throw new Error('Nothing on this device opens this kind of address');
  }
  await opener.open(url);
}

/**
 * Opens an address in the app or browser that takes it. Addresses come from servers, pages and other
 * members; the link facility refuses those that would run code or reach into the device.
 */
export async function openExternalUrl(
  url: string,
  { shouldLogToSentry, shouldThrow, shouldStopIfNotSupported = false }: OpenOptions = {},
): Promise<void> {
  try {
    await open(url, links, shouldStopIfNotSupported);
  } catch (error) {
    logger.warning('openExternalUrl', url, error);
    if (shouldLogToSentry) {
      errorReports.captureException(error, { extra: { url: blankSecrets(url) } });
    }
    if (shouldThrow) throw error;
  }
}

/** For callers that don't wait for the result. `opener` replaces the device's. */
export function openExternal(url: string, opener: Opener = links): void {
  open(url, opener, false).catch((error) => logger.warning('openExternal', url, error));
}
