/** Paths of the back end's services below its origin. */
export const prefixes = {
  identity: '/identity',
  bff: '/bff/graphql',
  frontdoor: '/frontdoor/enduser/v1/frontdoor',
  account: '/account',
  accountManager: '/account-manager',
  streams: '/streams',
  kestovaApi: '/kestova-api',
  autocomplete: '/autocomplete',
  map: '/map',
  places: '/places',
  texts: '/texts',
  site: '/site',
  shop: '/shop',
  exploreWeb: '/explore-web',
  remoteConfig: '/remote-config',
  experiments: '/experiments',
  collect: '/collect',
  cookies: '/cookies',
  control: '/control',
} as const;

export const realm = `${prefixes.identity}/auth/realms/master`;
export const clientId = 'mobile-sso';

/**
 * The app takes the brand's name from the second last part of the domain. Browsers resolve every
 * name below "localhost" to this machine.
 */
const domain = 'kestova.localhost';

export type Settings = Record<string, string>;

/**
 * The settings for the browser app. They use the address by which it was requested, so that app and
 * services have the same origin under any host name and port.
 */
export function settingsFor(origin: string, more: Settings = {}): Settings {
  return {
    API_SERVER_BFF: origin + prefixes.bff,
    API_SERVER_FRONTDOOR: origin + prefixes.frontdoor,
    API_SERVER_CHECKIN_BOOKING_NOTIFICATION: origin + prefixes.streams,
    API_SERVER_ACCOUNT: origin + prefixes.account,
    API_KESTOVA_BASE_URL: origin + prefixes.kestovaApi,
    AUTOCOMPLETE_API_URL: origin + prefixes.autocomplete,
    IDENTITY_URL: origin + prefixes.identity,
    KEYCLOAK_APP_ID: clientId,
    RAILS_URL: origin + prefixes.site,
    KARST_URL: origin + prefixes.shop,
    ACCOUNT_URL: origin + prefixes.accountManager,
    EXPLORE_BEFORE_SIGNUP_URL: origin + prefixes.exploreWeb,
    DOMAIN: domain,
    S_DOMAIN: `checkout.${domain}`,
    DEEPLINKS_KESTOVA_DOMAIN: 'links.kestova.test',
    MAP_STYLE_URL: `${origin}${prefixes.map}/style.json`,
    PLACES_URL: origin + prefixes.places,
    PLACES_API_KEY: 'localplaceskey',
    TEXTS_URL: origin + prefixes.texts,
    REMOTE_CONFIG_URL: origin + prefixes.remoteConfig,
    EXPERIMENTS_URL: origin + prefixes.experiments,
    COLLECT_URL: origin + prefixes.collect,
    COOKIES_URL: origin + prefixes.cookies,
    ENCRYPT_KEY: 'local back end, 32 letters long.',
    OPTIMIZELY_SDK_KEY: 'localexperimentskey00',
    SEGMENT_KEY: 'localcustomerdatawritekey0000000',
    BRAZE_API_KEY_ANDROID: '00000000-0000-4000-8000-000000000001',
    BRAZE_API_KEY_IOS: '00000000-0000-4000-8000-000000000002',
    PROFILE: 'local',
    ...more,
  };
}

/**
 * Google and Meta accounts, which no local back end can replace. With these values a phone's map
 * shows only markers, and choosing a Google account or posting a story fails.
 */
export const phoneOnlySettings: Settings = {
  GOOGLE_MAPS_API_KEY_ANDROID: 'no-key',
  GOOGLE_MAPS_API_KEY_IOS: 'no-key',
  GOOGLE_OAUTH_CLIENT_ID: 'no-client.apps.googleusercontent.com',
  META_APP_ID: '0',
};
