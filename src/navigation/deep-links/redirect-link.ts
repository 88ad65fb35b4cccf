import { currentConfig } from '@/shell/config';
import { trackEvent } from '@/shell/reporting';
import { follow } from './feature-link';
import type { PathHandler } from './types';

function brandLabel(domain: string) {
  const labels = domain.toLowerCase().split('.');
  return labels.length === 2 ? labels[0] : labels[1];
}

function hostOf(address: string) {
  try {
    return new URL(address).hostname.toLowerCase();
  } catch {
    return '';
  }
}

/** A page of the service: the brand's own label stands right before the last one. */
export function isOwnPage(address: string, domain = currentConfig.DOMAIN): boolean {
  if (!/^https:\/\//i.test(address)) return false;
  const [last = '', brand] = hostOf(address).split('.').reverse();
  return /^[a-z]{2,5}$/.test(last) && brand !== undefined && brand === brandLabel(domain);
}

export const redirect: PathHandler = {
  path: /\/redirect\//,
  callback({ path }) {
    const [, url = ''] = path.split('redirect_url=');
    if (!isOwnPage(url)) {
      follow('redirect', { screen: 'Home', params: {} });
      return;
    }
    trackEvent('deeplink', { type: 'redirect', url });
    follow('redirect', { screen: 'Webview', params: { url, transition: 'modal' } });
  },
};
