import urlConfig, { currentConfig, ENVS } from '@/shell/config';

const shortLinkDomains = [
  currentConfig.DEEPLINKS_KESTOVA_DOMAIN,
  ENVS.DEEPLINKS_KESTOVA_STAGING_DOMAIN,
];

const shortLinkPrefixes = shortLinkDomains.flatMap((domain) =>
  domain ? [`https://${domain}/view`] : [],
);

/** Takes the separator along that would be left over. */
const withoutLanguage = (text: string) =>
  text.replace(/([?&])lang=[^&#]*(&?)/, (_, before: string, after: string) =>
    after ? before : '',
  );

/** A short link names the same place as a link in the app's own scheme. */
export function convertRedirectURL2DeepLink(url: string): string {
  const prefix = shortLinkPrefixes.find((start) => url.startsWith(start));
  if (!prefix) return url;
  const rest = withoutLanguage(url.slice(prefix.length).replace(/^\//, ''));
  const mark = rest.includes('challenge') ? '&kestovaLink=true' : '';
  return `${urlConfig.deepLinkPrefix}${rest}${mark}`;
}

/** The first word of a link, by which its way through the app is followed. */
export function extractDeeplinkPath(url: string): string | null {
  const path = convertRedirectURL2DeepLink(url).replace(/^vantora:\/\/(vantora)?\/?/, '');
  return path.split(/[?#]/)[0]?.split('/')[0] || null;
}

/** An address that cannot be decoded is read as it is. */
export function decodeAddress(address: string): string {
  try {
    return decodeURIComponent(address);
  } catch {
    return address;
  }
}
