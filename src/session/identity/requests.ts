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
