import { brazil, type CountryPaths, countryPaths } from './country-paths';
import type { CurrentConfig } from './current-config';

export interface WebPage {
  country?: string | null;
  path: Exclude<keyof CountryPaths, 'country'>;
  lastRefresh?: string | number;
  anonymousUserId?: string | null;
  experimentName?: string;
  experimentVariation?: string;
  utmSource?: string;
  utmMedium?: string;
}

interface ExploreBeforeSignup {
  language: string;
  anonymousUserId: string;
  experimentVariation: string;
}

function pageQuery(page: WebPage): string {
  const query = new URLSearchParams();
  const add = (name: string, value: string | number | null | undefined) => {
    if (value) query.append(name, String(value));
  };
  add('lastRefresh', page.lastRefresh);
  add('anonymous_user_id', page.anonymousUserId);
  add('experiment_name', page.experimentName);
  add('experiment_variation', page.experimentVariation);
  add('utm_source', page.utmSource);
  add('utm_medium', page.utmMedium);
  return query.toString();
}

/** Builders of addresses that members see inside the app. */
export const webAddresses = (config: CurrentConfig) => ({
  /** Extra values may be given only with a path that already carries a query. */
  webviewRedirect(page: WebPage): string {
    const row = countryPaths[page.country ?? 'br'] ?? brazil;
    const query = pageQuery(page);
    return `${config.RAILS_URL}${row[page.path]}${query && `&${query}`}`;
  },

  exploreBeforeSignupRedirect: (page: ExploreBeforeSignup) =>
    `${config.EXPLORE_BEFORE_SIGNUP_URL}/${page.language}/search` +
    `?anonymous_user_id=${page.anonymousUserId}` +
    `&experiment_variation=${page.experimentVariation}&origin=mobile_app`,

  webviewLogin: (redirectUrl: string) =>
    `${config.IDENTITY_URL}/auth/realms/master/protocol/openid-connect/auth` +
    `?client_id=${config.KEYCLOAK_APP_ID}&response_type=code&redirect_uri=${redirectUrl}`,

  autocompleteUrl: config.AUTOCOMPLETE_API_URL,
});
