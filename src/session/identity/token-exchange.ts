/*
 * Trades an authorization code or an action token for a token response from the identity server.
 * Both trades go through one helper that returns the status flag with the parsed body. An answer
 * counts only if the status is ok and the body has the shape of a token response; otherwise an
 * error that carries the body is thrown. The code trade also gathers its headers first, with the
 * ingress cookie if there is one.
 */
import { cookies } from '@/platform/cookies';
import { os } from '@/platform/os';
import { exchangeWithin } from '@/session/network';
import { getDeviceHeaders, isTokenResponse, type TokenResponse } from '@/session/tokens';
import urlConfig, { currentConfig } from '@/shell/config';
import { logger } from '@/shell/reporting';
import { formBody, formHeaders, identityAddress } from './requests';

export class AccessTokenGetterError extends Error {
  override name = 'AccessTokenGetterError';

  constructor(readonly jsonResponse: unknown) {
    super('[getAccessToken] response not ok');
  }
}

export class AccessTokenFromActionTokenGetterError extends Error {
  override name = 'AccessTokenFromActionTokenGetterError';

  constructor(readonly jsonResponse: unknown) {
    super('[getAccessTokenFromActionToken] response not ok');
  }
}

/**
 * The body is parsed whatever the status, so that a refusal's JSON can travel in the error. A body
 * that is not JSON rejects with the parse error instead of one of the classes above.
 */
const exchange = (address: string, init: RequestInit) =>
  exchangeWithin(
    address,
    init,
    async (response): Promise<{ ok: boolean; answer: unknown }> => ({
      ok: response.ok,
      answer: await response.json(),
    }),
  );

const grantType = 'authorization_code';

/** Keeps the exchange at the server that showed the login page, which also works without it. */
export async function getIngressCookie() {
  // A failed read of the cookies counts as no cookie, so it can't stop the login.
  const known = await cookies.get(identityAddress('auth/realms')).catch(() => undefined);
  return known?.INGRESSCOOKIE ?? '';
}

export const getDefaultHeaders = getDeviceHeaders;

/** The code is a key to the session: it goes into no log. */
export async function getKeycloakHeaders(_code: string): Promise<Record<string, string>> {
  // The form headers come last and win over device headers of the same name.
  const headers = { ...(await getDefaultHeaders()), ...formHeaders };
  const ingressCookie = await getIngressCookie();
  if (ingressCookie) return { ...headers, cookie: `INGRESSCOOKIE=${ingressCookie}` };
  logger.warning('INGRESSCOOKIE not found', {
    client_id: currentConfig.KEYCLOAK_APP_ID,
    grant_type: grantType,
    platform: os,
    headers,
  });
  return headers;
}

export async function getAccessToken(
  code: string,
  redirectUri: string,
  verifier: string,
): Promise<TokenResponse> {
  const { ok, answer } = await exchange(identityAddress(urlConfig.keycloak.tokenUrl), {
    method: 'POST',
    credentials: 'include',
    headers: await getKeycloakHeaders(code),
    body: formBody({
      grant_type: grantType,
      client_id: currentConfig.KEYCLOAK_APP_ID,
      code,
      redirect_uri: redirectUri,
      code_verifier: verifier,
    }),
  });
  if (ok && isTokenResponse(answer)) return answer;
  throw new AccessTokenGetterError(answer);
}

export async function getAccessTokenFromActionToken(actionToken: string): Promise<TokenResponse> {
  const address = identityAddress(urlConfig.keycloak.actionTokenUrl);
  // The token is escaped because characters such as + and & have a meaning in a query: "a+b" is
  // sent as "a%2Bb".
  const { ok, answer } = await exchange(`${address}?key=${encodeURIComponent(actionToken)}`, {
    method: 'GET',
    headers: await getDefaultHeaders(),
  });
  if (ok && isTokenResponse(answer)) return answer;
  throw new AccessTokenFromActionTokenGetterError(answer);
}
