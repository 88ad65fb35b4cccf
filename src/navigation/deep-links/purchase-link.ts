/*
 * Turns a purchase link into a visit to the plans screen. The callback first gathers the
 * parameters worth passing on and reports them, then navigates once the delay has passed.
 */
import { getParams } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { follow, type Query } from './feature-link';
import type { PathHandler } from './types';

/** If the plans screen is already open, it takes parameters only after a moment. */
const NAVIGATION_DELAY = 150;
/**
 * Counts only the parameters not named below: of 25 others the first 20 stay, and the named ones
 * come on top.
 */
const MAXIMUM_FIELDS = 20;

function marketingFields({ origin, campaign, media_source, af_channel, ...others }: Query) {
  return {
    ...Object.fromEntries(Object.entries(others).slice(0, MAXIMUM_FIELDS)),
    campaign,
    mkt_origin: origin,
    media_source,
    af_channel,
  };
}

export const purchase: PathHandler = {
  path: /^\/(vantora\/)?purchase/,
  callback({ path }) {
    const query = getParams(path);
    const { signup_confirmation_email } = query;
    let fields: Record<string, unknown> = {};
    if (query.origin === 'mkt') {
      fields = marketingFields(query);
      trackEvent('purchase_deeplink', fields);
    }
    // Replaces marketing fields instead of joining them, so a link with both sends two events.
    if (signup_confirmation_email) {
      fields = { signup_confirmation_email };
      trackEvent('purchase_deeplink', fields);
    }
    setTimeout(() => {
      follow('purchase', { screen: 'FindAPlan', params: { planId: '', ...fields } });
    }, NAVIGATION_DELAY);
  },
};
