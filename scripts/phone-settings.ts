import { phoneOnlySettings, type Settings, settingsFor } from '../backend/addresses';

type Environment = Readonly<Record<string, string | undefined>>;

/** The addresses of services that get the tokens which a phone stores. */
const MEMBER_SERVICES = ['IDENTITY_URL', 'API_SERVER_BFF', 'API_SERVER_FRONTDOOR'];

/** Settings that the local back end doesn't need. Builds have them only if they are given. */
// biome-ignore format: a list of words
const OPTIONAL = [
  'APP_STORE_ID', 'DEEPLINKS_KESTOVA_STAGING_DOMAIN', 'SENTRY_DSN', 'FIREBASE_API_KEY',
  'FIREBASE_APP_ID', 'FIREBASE_CLIENT_ID', 'FIREBASE_DATABASE_URL', 'FIREBASE_MESSAGING_SENDER_ID',
  'FIREBASE_PROJECT_ID', 'FIREBASE_STORAGE_BUCKET',
];

const KEY_BYTES = 32;

/** Hosts inside the developer's own network. */
const LOCAL_HOST =
  /^([^.]+|.+\.(localhost|local|lan|test)|(127|10)(\.\d+){3}|(192\.168|172\.(1[6-9]|2\d|3[01]))(\.\d+){2})$/;

const isLocal = (address = '') => LOCAL_HOST.test(new URL(address).hostname);

/** The settings of a phone build. Each can be set by an environment variable of the same name. */
export function phoneSettings(origin: string, env: Environment): Settings {
  const defaults = settingsFor(origin, {
    ...phoneOnlySettings,
    ANDROID_PACKAGE_ID: 'com.kestova.app',
  });
  const settings = Object.fromEntries(
    Object.entries(defaults).map(([name, value]) => [name, env[name] || value]),
  );
  for (const name of OPTIONAL) if (env[name]) settings[name] = env[name];
  const key = settings.ENCRYPT_KEY ?? '';
  const hasOwnKey = key !== defaults.ENCRYPT_KEY && Buffer.byteLength(key) === KEY_BYTES;
  if (!hasOwnKey && !MEMBER_SERVICES.every((name) => isLocal(settings[name]))) {
    throw new Error(
      `A build for a real service needs its own storage key, as the local one is public. Set ENCRYPT_KEY to ${KEY_BYTES} random characters (openssl rand -base64 24).`,
    );
  }
  return settings;
}

/**
 * Whether an Android build needs the permission for unencrypted requests. It does if a service that
 * gets tokens has an unencrypted address. Addresses of the local back end that a build for real
 * services hasn't replaced don't count.
 */
export function needsClearText(settings: Settings): boolean {
  return MEMBER_SERVICES.some((name) => settings[name]?.startsWith('http:'));
}
