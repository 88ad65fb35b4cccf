import urlConfig, { currentConfig, ENVS } from '@/shell/config';

const shortLinkDomains = [
  currentConfig.DEEPLINKS_KESTOVA_DOMAIN,
  ENVS.DEEPLINKS_KESTOVA_STAGING_DOMAIN,
];

const shortLinkPrefixes = shortLinkDomains.flatMap((domain) =>
  domain ? [`https://${domain}/view`] : [],
);

/** Removes the language from the query, with one of its separators. */
const withoutLanguage = (text: string) =>
  text.replace(/([?&])lang=[^&#]*(&?)/, (_, before: string, after: string) =>
    after ? before : '',
  );

/** Turns a short link into the same link with the app's own scheme. */
export function convertRedirectURL2DeepLink(url: string): string {
  const prefix = shortLinkPrefixes.find((start) => url.startsWith(start));
  if (!prefix) return url;
  const rest = withoutLanguage(url.slice(prefix.length).replace(/^\//, ''));
  const mark = rest.includes('challenge') ? '&kestovaLink=true' : '';
  return `${urlConfig.deepLinkPrefix}${rest}${mark}`;
}

/** The first part of a link's path. Events of the link carry it as its type. */
export function extractDeeplinkPath(url: string): string | null {
  const path = convertRedirectURL2DeepLink(url).replace(/^vantora:\/\/(vantora)?\/?/, '');
  return path.split(/[?#]/)[0]?.split('/')[0] || null;
}

/** The decoded address, or the address itself if it can't be decoded. */
export function decodeAddress(address: string): string {
  try {
    return decodeURIComponent(address);
  } catch {
    return address;
  }
}
