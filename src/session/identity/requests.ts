import { request } from '@/platform/http';
import { constants } from '@/session/network';
import { getDeviceHeaders, tokenStore } from '@/session/tokens';
import { currentConfig } from '@/shell/config';

/** Addresses of the identity server are configured as paths below its base. */
export function identityAddress(path: string) {
  return `${currentConfig.IDENTITY_URL}/${path}`;
}

/** Who asks, and with which right. */
export async function getHeaders(): Promise<Record<string, string>> {
  const { access_info } = tokenStore.get();
  return {
    ...(await getDeviceHeaders()),
    Authorization: `Bearer ${access_info.access_token}`,
  };
}

export const formHeaders = { 'Content-Type': 'application/x-www-form-urlencoded' };

export function formBody(fields: Record<string, string>) {
  return new URLSearchParams(fields).toString();
}

/** Sends a request and reads its answer; the exchange as a whole ends at the time limit. */
export async function exchangeWithin<Result>(
  url: string,
  init: RequestInit,
  read: (response: Response) => Result | Promise<Result>,
  timeoutMs = constants.DEFAULT_REQUESTS_TIMEOUT,
): Promise<Result> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    return await read(await request(url, { ...init, signal: controller.signal }));
  } finally {
    clearTimeout(timer);
  }
}
