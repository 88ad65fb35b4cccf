import { os } from '@/platform/os';
import { ENVS } from './build-constants';

/**
 * Addresses for a build that was given none. These host names are reserved and lead nowhere, so
 * such a build can't reach anybody's servers by accident.
 */
const defaults = {
  RAILS_URL: 'https://www.kestova.example',
  API_SERVER_BFF: 'https://bff.kestova.example/graphql',
  API_SERVER_FRONTDOOR: 'https://api.kestova.example/enduser/v1/frontdoor',
  API_SERVER_CHECKIN_BOOKING_NOTIFICATION: 'https://streams.kestova.example',
  API_SERVER_ACCOUNT: 'https://account-api.kestova.example',
  API_KESTOVA_BASE_URL: 'https://api.kestova.example',
  DOMAIN: 'kestova.example',
  IDENTITY_URL: 'https://identity.kestova.example',
  KARST_URL: 'https://checkout.kestova.example',
  S_DOMAIN: 'checkout.kestova.example',
  KEYCLOAK_APP_ID: 'mobile-sso',
  AUTOCOMPLETE_API_URL: 'https://autocomplete.kestova.example',
  ACCOUNT_URL: 'https://account.kestova.example',
  DEEPLINKS_KESTOVA_DOMAIN: 'link.kestova.example',
};

type Endpoint = keyof typeof defaults;

const setting = (name: Endpoint) => ENVS[name] || defaults[name];

export const currentConfig = {
  RAILS_URL: setting('RAILS_URL'),
  API_SERVER_BFF: setting('API_SERVER_BFF'),
  API_SERVER_FRONTDOOR: setting('API_SERVER_FRONTDOOR'),
  API_SERVER_CHECKIN_BOOKING_NOTIFICATION: setting('API_SERVER_CHECKIN_BOOKING_NOTIFICATION'),
  API_SERVER_ACCOUNT: setting('API_SERVER_ACCOUNT'),
  API_KESTOVA_BASE_URL: setting('API_KESTOVA_BASE_URL'),
  DOMAIN: setting('DOMAIN'),
  IDENTITY_URL: setting('IDENTITY_URL'),
  KARST_URL: setting('KARST_URL'),
  S_DOMAIN: setting('S_DOMAIN'),
  KEYCLOAK_APP_ID: setting('KEYCLOAK_APP_ID'),
  BRAZE_API_KEY: os === 'android' ? ENVS.BRAZE_API_KEY_ANDROID : ENVS.BRAZE_API_KEY_IOS,
  AUTOCOMPLETE_API_URL: setting('AUTOCOMPLETE_API_URL'),
  ACCOUNT_URL: setting('ACCOUNT_URL'),
  SEGMENT_KEY: ENVS.SEGMENT_KEY,
  DEEPLINKS_KESTOVA_DOMAIN: setting('DEEPLINKS_KESTOVA_DOMAIN'),
  EXPLORE_BEFORE_SIGNUP_URL: ENVS.EXPLORE_BEFORE_SIGNUP_URL,
};

export type CurrentConfig = typeof currentConfig;

const { DOMAIN, DEEPLINKS_KESTOVA_DOMAIN } = currentConfig;

/** Web addresses that open the app begin with one of these. */
export const deeplinkURLS = [
  `https://www.${DOMAIN}`,
  `https://${DOMAIN}`,
  `http://www.${DOMAIN}`,
  `http://${DOMAIN}`,
  `https://${DEEPLINKS_KESTOVA_DOMAIN}`,
];
