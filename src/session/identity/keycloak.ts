import { errorReports } from '@/platform/error-reports';
import { links } from '@/platform/links';
import { outdateAnswers } from '@/session/graphql';
import { exchangeWithin } from '@/session/network';
import { AccessInfoService, execute, tokenStore } from '@/session/tokens';
import urlConfig, { currentConfig } from '@/shell/config';
import { Events, emitEvent } from '@/shell/events';
import { logger } from '@/shell/reporting';
import { expectActionToken } from './handed-over-login';
import { validateMigration } from './migration';
import { endSession, formBody, getHeaders, identityAddress } from './requests';

export const LOCKED_HTTP_STATUS = 423;

interface UserInfo {
  client_type?: string;
  last_checkin_at?: string;
  error?: string;
}

export type ActionTokenParams = { url_id: string } & Record<
  string,
  string | number | boolean | null | undefined
>;

async function refreshExpiredToken() {
  if (tokenStore.isCurrentTokenExpired()) await execute();
}

async function userInfo(): Promise<{ response: Response; data: UserInfo }> {
  await refreshExpiredToken();
  return exchangeWithin(
    identityAddress(urlConfig.keycloak.userInfoUrl),
    { method: 'POST', headers: await getHeaders() },
    async (response) => ({ response, data: await response.json() }),
  );
}

/** Asks at every start whether the session still stands. Without an answer it does. */
async function validateUser() {
  const isStillOpen = tokenStore.followSession();
  try {
    const { response, data } = await userInfo();
    if (!isStillOpen()) return;
    if (data.client_type) AccessInfoService.setClientType(data.client_type);
    AccessInfoService.setLastCheckInDate(data.last_checkin_at);
    if (response.status !== LOCKED_HTTP_STATUS || (await validateMigration())) return;
    if (!isStillOpen()) return;
    emitEvent(Events.KEYCLOAK_VALIDATE_MIGRATION_LOGOUT, { error: data.error ?? '' });
  } catch (error) {
    errorReports.addBreadcrumb({
      level: 'error',
      type: 'validateUser',
      message: `Keycloak validateUser error - ${error}`,
    });
    logger.warning('keycloak.validateUser [Error]', error);
  }
}

/** Ends the session at the server. The callback runs whatever comes of that. */
async function logout(callback?: () => void) {
  try {
    await endSession(tokenStore.get().access_info);
  } catch (error) {
    errorReports.addBreadcrumb({
      level: 'error',
      type: 'logout',
      message: `Keycloak logout error - ${error}`,
    });
    logger.warning('keycloak.logout [Error]', error);
  } finally {
    callback?.();
  }
}

/** Answers with the server's text: the action token, or the reason of a refusal. */
async function requestActionToken(params: ActionTokenParams) {
  await refreshExpiredToken();
  const headers = await getHeaders();
  const given = Object.entries(params).filter(([, value]) => Boolean(value));
  const query = formBody(Object.fromEntries(given.map(([name, value]) => [name, String(value)])));
  const address = identityAddress(urlConfig.keycloak.redirActionTokenUrl);
  return exchangeWithin(`${address}?${query}`, { method: 'GET', headers }, async (response) => ({
    ok: response.ok,
    text: await response.text(),
  }));
}

function readActionTokenUrl(answer: string) {
  const { actionToken }: { actionToken: string } = JSON.parse(answer);
  return `${identityAddress(urlConfig.keycloak.actionTokenUrl)}?key=${actionToken}`;
}

/** The address of a page that the member enters without signing in again. */
async function getUrl(params: ActionTokenParams) {
  const { ok, text } = await requestActionToken(params);
  if (ok) return readActionTokenUrl(text);
  errorReports.addBreadcrumb({
    level: 'warning',
    type: 'getUrl',
    message: `Keycloak getUrl warning - ${text}`,
  });
  throw new Error(text);
}

let latestPage: object;

/**
 * Opens a page whose address is being asked for. Call it during the press: later, browsers open no
 * window. Of pages that are asked for in quick succession only the last one opens.
 */
async function openPage(finding: Promise<string | undefined>) {
  latestPage = finding;
  const isSameSession = tokenStore.followSession();
  // After a sign-out it would let whoever sits there now into the account of the member before.
  const isWanted = () => finding === latestPage && isSameSession();
  const address = finding.then(
    (url) => {
      if (!isWanted()) return undefined;
      if (url) expectActionToken();
      return url;
    },
    (error) => {
      if (isWanted()) throw error;
      return undefined;
    },
  );
  await links.open(address);
  // What nobody has to read is still reported.
  await finding;
  outdateAnswers();
}

/**
 * Parameters that depend on an answer of the server are passed as a promise, still during the press.
 * Without any nothing opens.
 */
async function openUrl(asked: ActionTokenParams | Promise<ActionTokenParams | undefined>) {
  const finding = Promise.resolve(asked);
  try {
    await openPage(finding.then((params) => params && getUrl(params)));
  } catch (error) {
    const params = await finding.catch(() => undefined);
    errorReports.captureException(new Error(`Keycloak openUrl error - ${error}`), {
      data: params && withoutClaimToken(params),
    });
    logger.warning('keycloak.openUrl [Error]', params?.url_id);
  }
}

/** The claim token opens the member's claim to whoever holds it: it stays out of the reports. */
function withoutClaimToken({ claim_token: _, ...params }: ActionTokenParams) {
  return params;
}

/** Pages that can also be entered by signing in there. */
const fallbackUrls: Readonly<Record<string, string>> = {
  account_billing_address: currentConfig.ACCOUNT_URL,
};

async function openUrlID(urlId: string, claimToken?: string) {
  function report(error: unknown) {
    errorReports.captureException(new Error(`Keycloak openUrlID error - ${error}`), {
      data: { urlId },
    });
    logger.warning('keycloak.openUrlID [Error]', urlId);
  }

  async function findUrl() {
    const { ok, text } = await requestActionToken({ url_id: urlId, claim_token: claimToken });
    if (ok) return readActionTokenUrl(text);
    errorReports.addBreadcrumb({
      level: 'warning',
      type: 'openUrlID',
      message: `Keycloak openUrlID fallback warning - ${text}`,
      data: { urlId },
    });
    const refusal = new Error(text);
    const fallback = fallbackUrls[urlId];
    if (!fallback || !(await links.canOpen(fallback))) throw refusal;
    report(refusal);
    return fallback;
  }

  await openPage(findUrl()).catch(report);
}

export const keycloak = { userInfo, validateUser, logout, getUrl, openUrl, openUrlID };
