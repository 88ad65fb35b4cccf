import { connectivity } from '@/platform/connectivity';
import { remoteSettings } from '@/platform/remote-settings';
import { REMOTE_CONFIG } from '@/shell/constants';
import { Events, emitEvent } from '@/shell/events';
import { logger } from '@/shell/reporting';
import { readSetting } from './read-setting';

type Settings = Record<string, unknown>;

const builtIn: Settings = Object.fromEntries(
  Object.entries(REMOTE_CONFIG).map(([key, { value }]) => [key, value]),
);

const TWELVE_HOURS = 43_200;
const PATIENCE_MS = 60_000;

const isScalar = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean';

/** Lists and records as JSON, since the service's client takes only texts, numbers and booleans. */
const toDefaults = (settings: Settings) =>
  Object.fromEntries(
    Object.entries(settings).map(([key, value]) => [
      key,
      isScalar(value) ? value : JSON.stringify(value),
    ]),
  );

/** Ends the wait for a service that doesn't answer, so that later fetches can run. */
function inTime(work: Promise<unknown>): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('Timeout exceeded')), PATIENCE_MS);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

function stringify(error: unknown): string {
  try {
    return JSON.stringify(error);
  } catch {
    return '[stringfyError failed]';
  }
}

async function logFailure(error: unknown) {
  const details = typeof error === 'object' ? { ...error } : {};
  const message = error instanceof Error ? error.message : undefined;
  const netInfoState = await connectivity.fetch().catch(() => undefined);
  logger.warning('RemoteConfigFetchError', {
    error,
    message,
    ...details,
    stringfiedError: stringify(error),
    netInfoState,
    netInfoStateType: netInfoState?.type,
    netInfoStateIsConnected: netInfoState && netInfoState.type !== 'none',
    netInfoStateIsInternetReachable: netInfoState?.isInternetReachable,
  });
}

/** Fetches the settings that the service can change and announces them on the event bus. */
export class RemoteConfigRepository {
  private settings = builtIn;
  private fetching = false;

  constructor() {
    this.fetch(TWELVE_HOURS);
  }

  /** Does nothing but load this module, which starts the first fetch. */
  register() {}

  update(): Promise<void> {
    return this.fetch(0);
  }

  get(): Settings;
  get(key: string): unknown;
  get(...keys: readonly string[]): Settings;
  get(...keys: readonly string[]): unknown {
    const [first] = keys;
    if (first === undefined) return this.settings;
    if (keys.length === 1) return this.settings[first];
    const present = keys.filter((key) => (this.settings[key] ?? null) !== null);
    return Object.fromEntries(present.map((key) => [key, this.settings[key]]));
  }

  private async fetch(minimumIntervalSeconds: number) {
    if (this.fetching) return;
    this.fetching = true;
    try {
      // What the service no longer sends counts as built in, and not as it was.
      await remoteSettings.setDefaults(toDefaults(builtIn));
      await inTime(remoteSettings.fetch(minimumIntervalSeconds));
      await remoteSettings.activate();
      this.adopt(remoteSettings.getAll());
    } catch (error) {
      await logFailure(error);
    } finally {
      this.fetching = false;
    }
  }

  private adopt(texts: Record<string, string> | undefined) {
    if (!texts) throw new Error('No data found!');
    const config = Object.fromEntries(
      Object.entries(texts).map(([key, text]) => [key, readSetting(key, text)]),
    );
    emitEvent(Events.REMOTE_CONFIG_LOADING_COMPLETED, { config });
    this.settings = config;
  }
}
