/*
 * Sends a request if there is a connection, renews the access token when needed and flattens the
 * response into one record. A status outside the 2xx range is logged and thrown as that same
 * record, so callers can read httpStatusCode from what they catch.
 */
import { request } from '@/platform/http';
import { callIfConnected } from '@/session/network';
import { execute, setCookieFromResponse, tokenStore } from '@/session/tokens';
import { isRecord } from '@/shell/helpers';
import { logger } from '@/shell/reporting';

/** The status, and the fields of the answer. */
export type ApiAnswer = Record<string, unknown>;

interface Settings {
  method: string;
  headers: Record<string, string>;
}

/**
 * Replaces the Authorization header in a copy, so the given settings stay as they were for a
 * repeat.
 */
async function withFreshToken(settings: Settings): Promise<Settings> {
  const { access_token } = await execute();
  return { ...settings, headers: { ...settings.headers, Authorization: `Bearer ${access_token}` } };
}

async function readAnswer(response: Response): Promise<ApiAnswer> {
  const httpStatusCode = response.status;
  // Not awaited, and a rejection is ignored: storing the cookie must not delay or fail the
  // request.
  Promise.resolve(setCookieFromResponse(response)).catch(() => {});
  // A 204 has no body, and parsing it as JSON would reject.
  if (httpStatusCode === 204) return { httpStatusCode };
  const body: unknown = await response.json();
  const answer = { httpStatusCode, ...(isRecord(body) && body) };
  if (response.ok) return answer;
  logger.warning('CallAPiError', answer);
  throw answer;
}

interface Options {
  handleResponse?: (answer: ApiAnswer) => ApiAnswer;
  /** Adds the access token. After a 401 it is renewed, and the request repeated once. */
  needOAuth?: boolean;
}

export function callApi({ handleResponse = (answer) => answer, needOAuth = false }: Options) {
  return (url: string, given: Settings) =>
    callIfConnected(async () => {
      // An expired token is renewed before sending, which spares a request bound to end in a 401.
      const settings = tokenStore.isCurrentTokenExpired() ? await withFreshToken(given) : given;
      let response = await request(url, { ...settings, credentials: 'omit' });
      if (needOAuth && response.status === 401) {
        response = await request(url, await withFreshToken(given));
      }
      // Runs for successful answers alone, because readAnswer throws for the others.
      return handleResponse(await readAnswer(response));
    });
}
