import { buildConstants } from '../build-constants';
import { openFastStore } from '../fast-store';
import { request } from '../http';
import type { RemoteSettings } from './types';

export type * from './types';

type Values = Record<string, string>;

const store = openFastStore({ id: 'remote-settings' });
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

const toValues = (record: Record<string, unknown>): Values =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, toText(value)]),
  );

function readValues(key: 'fetched' | 'active'): Values | undefined {
  try {
    const values: unknown = JSON.parse(store.getString(key) ?? '');
    return isRecord(values) ? toValues(values) : undefined;
  } catch {
    return undefined;
  }
}

let defaults: Values = {};

function isFresh(intervalMs: number): boolean {
  const age = Date.now() - (store.getNumber('fetchedAt') ?? Number.NEGATIVE_INFINITY);
  // A negative age means that the clock was set back, so the values are fetched again.
  return age >= 0 && age < intervalMs;
}

export const remoteSettings: RemoteSettings = {
  async setDefaults(values) {
    defaults = toValues(values);
  },
  async fetch(minimumIntervalSeconds) {
    if (isFresh(minimumIntervalSeconds * 1000)) return;
    if (!buildConstants.REMOTE_CONFIG_URL) throw new Error('The build names no remote settings');
    const response = await request(buildConstants.REMOTE_CONFIG_URL, { cache: 'no-store' });
    if (!response.ok) throw new Error(`The remote settings answered ${response.status}`);
    const answer: unknown = await response.json();
    if (!isRecord(answer)) throw new Error('The remote settings did not answer a record');
    store.set('fetched', JSON.stringify(toValues(answer)));
    store.set('fetchedAt', Date.now());
  },
  async activate() {
    const fetched = store.getString('fetched');
    if (fetched === undefined || fetched === store.getString('active')) return false;
    store.set('active', fetched);
    return true;
  },
  getAll: () => ({ ...defaults, ...readValues('active') }),
};
