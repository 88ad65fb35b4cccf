import { phoneOnlySettings, type Settings, settingsFor } from '../backend/addresses';

type Environment = Readonly<Record<string, string | undefined>>;

/** The services that hand out or take the tokens which a phone stores. */
const MEMBER_SERVICES = ['IDENTITY_URL', 'API_SERVER_BFF', 'API_SERVER_FRONTDOOR'];

const KEY_BYTES = 32;

/** Names that lead no further than the developer's own network. */
const LOCAL_HOST =
  /^([^.]+|.+\.(localhost|local|lan|test)|(127|10)(\.\d+){3}|(192\.168|172\.(1[6-9]|2\d|3[01]))(\.\d+){2})$/;

const isLocal = (address = '') => LOCAL_HOST.test(new URL(address).hostname);

/** What a phone app is built with. Each setting can be given in the environment under its own name. */
export function phoneSettings(origin: string, env: Environment): Settings {
  const defaults = settingsFor(origin, phoneOnlySettings);
  const settings = Object.fromEntries(
    Object.entries(defaults).map(([name, value]) => [name, env[name] || value]),
  );
  const key = settings.ENCRYPT_KEY ?? '';
  const hasOwnKey = key !== defaults.ENCRYPT_KEY && Buffer.byteLength(key) === KEY_BYTES;
  if (!hasOwnKey && !MEMBER_SERVICES.every((name) => isLocal(settings[name]))) {
    throw new Error(
      `A build for a real service needs its own storage key, as the local one is public. Set ENCRYPT_KEY to ${KEY_BYTES} random characters (openssl rand -base64 24).`,
    );
  }
  return settings;
}
