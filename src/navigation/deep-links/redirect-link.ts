/*
 * Opens the address inside a redirect link in the web view if it passes the check for own pages,
 * and otherwise goes to Home without tracking anything.
 */
import { currentConfig } from '@/shell/config';
import { urlOf } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { follow } from './feature-link';
import type { PathHandler } from './types';

function brandLabel(domain: string) {
  const labels = domain.toLowerCase().split('.');
  return labels.length === 2 ? labels[0] : labels[1];
}

/**
 * Whether the address is on the main site, or on a domain with the brand's name before its ending.
 */
function isOwnPage(address: string, domain = currentConfig.DOMAIN): boolean {
  const page = urlOf(address);
  if (!page) return false;
  if (/^https?:/.test(page.protocol) && page.origin === urlOf(currentConfig.RAILS_URL)?.origin)
    return true;
  if (!/^https:\/\//i.test(address)) return false;
  const [last = '', brand] = page.hostname.toLowerCase().split('.').reverse();
  return /^[a-z]{2,5}$/.test(last) && brand !== undefined && brand === brandLabel(domain);
}

export const redirect: PathHandler = {
  path: /\/redirect\//,
  callback({ path }) {
    // Everything up to a second 'redirect_url=' is taken, so a target whose own query contains '&'
    // is not cut short there.
    const [, url = ''] = path.split('redirect_url=');
    if (!isOwnPage(url)) {
      follow('redirect', { screen: 'Home', params: {} });
      return;
    }
    trackEvent('deeplink', { type: 'redirect', url });
    follow('redirect', { screen: 'Webview', params: { url, transition: 'modal' } });
  },
};
