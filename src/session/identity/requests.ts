import { exchangeWithin } from '@/session/network';
import { getDeviceHeaders, type TokenResponse, tokenStore } from '@/session/tokens';
import urlConfig, { currentConfig } from '@/shell/config';

/** Addresses of the identity server are configured as paths below its base. */
export function identityAddress(path: string) {
  return `${currentConfig.IDENTITY_URL}/${path}`;
}

/** Headers that identify the device, and the access token. */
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

/** How long a sign-out waits for the server before it goes on without its answer. */
const PATIENCE_MS = 5000;

export async function endSession({ access_token, refresh_token }: TokenResponse): Promise<void> {
  const Authorization = `Bearer ${access_token}`;
  await exchangeWithin(
    identityAddress(urlConfig.keycloak.logoutUrl),
    {
      method: 'POST',
      headers: { ...(await getDeviceHeaders()), Authorization, ...formHeaders },
      body: formBody({ client_id: currentConfig.KEYCLOAK_APP_ID, refresh_token }),
    },
    () => undefined,
    PATIENCE_MS,
  );
}
