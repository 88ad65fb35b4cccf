import { expectActionToken } from '@/session/identity';
import urlConfig, { currentConfig } from '@/shell/config';
import { urlOf } from '@/shell/helpers';

const { DOMAIN } = currentConfig;

const sites = [
  currentConfig.RAILS_URL,
  currentConfig.KARST_URL,
  currentConfig.IDENTITY_URL,
  currentConfig.ACCOUNT_URL,
  currentConfig.EXPLORE_BEFORE_SIGNUP_URL,
].flatMap((address) => urlOf(address) ?? []);

const origins = new Set(sites.map(({ origin }) => origin));
/**
 * Pages without encryption are accepted only if the service itself is configured so, as a local
 * back end is.
 */
const protocols = new Set(['https:', ...sites.map(({ protocol }) => protocol)]);

/** Whether an address is one of the service's own pages. Other pages must not control the app. */
export function isServicePage(address: string): boolean {
  const page = urlOf(address);
  if (!page) return false;
  if (origins.has(page.origin)) return true;
  const isBelowDomain = page.hostname === DOMAIN || page.hostname.endsWith(`.${DOMAIN}`);
  return isBelowDomain && protocols.has(page.protocol);
}

const { identityRedirectUrl, identityRedirectUrlRetro } = urlConfig.keycloak;

/**
 * Whether a page may open a link into the app: only pages of the service may. The exception is the
 * end of a login, which may come from the page of the member's employer.
 */
export function letIntoApp(
  pageAddress: string,
  appAddress: string,
  { isLogin, isSSO }: { isLogin?: boolean; isSSO?: boolean } = {},
): boolean {
  const isCallback = [identityRedirectUrl, identityRedirectUrlRetro].some((start) =>
    appAddress.startsWith(start),
  );
  if (!isServicePage(pageAddress)) return isCallback && Boolean(isLogin || isSSO);
  if (isCallback) expectActionToken();
  return true;
}
