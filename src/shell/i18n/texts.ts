import { connectivity } from '@/platform/connectivity';
import { startNamespaces, type TextTable } from '@/resources/translations';
import {
  buildCache,
  buildFallbackLoader,
  type FallbackLoader,
  type TextCache,
  type TextTrack,
} from './kit-options';
import { fetchTranslations, toTable, toTables } from './live-texts';
import { namespaces } from './namespaces';

interface KitOptions {
  namespaces: readonly string[];
  staging: boolean;
  language: string | undefined;
  fallbackLoader: FallbackLoader;
  cache: TextCache;
  /** Whether texts are fetched from the service too. */
  enableOTAUpdate: boolean;
  track: TextTrack;
}

/** Used for each key that the member's language lacks. */
const ENGLISH = 'en';

/** Namespaces needed within this time go into one request. */
const GATHERING_MS = 100;

const RETRY_MS = 500;

interface Layers {
  builtIn?: TextTable;
  cached?: TextTable;
  live?: TextTable;
}

let kit: KitOptions = {
  namespaces,
  staging: false,
  language: ENGLISH,
  fallbackLoader: buildFallbackLoader(),
  cache: buildCache(),
  enableOTAUpdate: false,
  track: { sendEvent: () => {} },
};

const layers = new Map<string, Layers>();
const merged = new Map<string, TextTable>();
const loads = new Map<string, Promise<void>>();
const loaded = new Set<string>();
/** Namespaces of which a file failed to load. */
const incomplete = new Set<string>();
const toFetch = new Set<string>();
const listeners = new Set<() => void>();
let version = 0;
/** The version with which a namespace last changed. */
const changedAt = new Map<string, number>();

export const getLanguage = () => kit.language ?? ENGLISH;

/** Where a text is looked for, best first: "es-AR" reads es-AR, es, en. */
export const getLanguages = (): readonly string[] => {
  const language = getLanguage();
  return [...new Set([language, language.replace(/-.*/, ''), ENGLISH])];
};

export const getNamespaces = () => kit.namespaces;

/** Changes whenever a text may have changed. */
export const getVersion = () => version;

export const hasChangedSince = (namespace: string, since: number) =>
  (changedAt.get(namespace) ?? 0) > since;

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function announceChange(changed: readonly string[]) {
  version += 1;
  for (const namespace of changed) changedAt.set(namespace, version);
  for (const listener of [...listeners]) listener();
}

const tableKey = (language: string, namespace: string) => `${language}/${namespace}`;

function addLayer(key: string, layer: Layers) {
  const all = { ...layers.get(key), ...layer };
  layers.set(key, all);
  merged.set(key, { ...all.builtIn, ...all.cached, ...all.live });
}

function readCache(key: string): TextTable {
  try {
    return toTable(kit.cache.get(key));
  } catch {
    return {};
  }
}

function writeCache(key: string, texts: TextTable) {
  try {
    kit.cache.set(key, texts);
  } catch (error) {
    kit.track.sendEvent({ type: 'cache_failed', error });
  }
}

async function loadBuiltIn(language: string, namespace: string): Promise<void> {
  const key = tableKey(language, namespace);
  if (layers.get(key)?.builtIn) return;
  addLayer(key, { cached: readCache(key) });
  const builtIn = await kit.fallbackLoader.getNamespaceFallback(language, namespace);
  addLayer(key, { builtIn: builtIn ?? {} });
}

const isWithin = (some: TextTable, all: TextTable | undefined) =>
  Object.keys(some).every((name) => some[name] === all?.[name]);

async function fetchLive(wanted: readonly string[]) {
  const { staging, track } = kit;
  const language = getLanguage();
  const answer = await fetchTranslations({ namespaces: wanted, language, staging, track });
  const changed: string[] = [];
  for (const [namespace, live] of toTables(answer)) {
    const key = tableKey(language, namespace);
    const { cached, live: known = cached } = layers.get(key) ?? {};
    // Usually the service sends the texts that are known already.
    if (known && isWithin(live, known) && isWithin(known, live)) continue;
    if (!isWithin(live, merged.get(key))) changed.push(namespace);
    addLayer(key, { live });
    writeCache(key, live);
  }
  if (changed.length > 0) announceChange(changed);
}

function fetchGathered() {
  const wanted = [...toFetch];
  toFetch.clear();
  void fetchLive(wanted);
}

function scheduleFetch(namespace: string) {
  if (!kit.enableOTAUpdate) return;
  if (toFetch.size === 0) setTimeout(fetchGathered, GATHERING_MS);
  toFetch.add(namespace);
}

/**
 * Whether a text can be found for each key of the namespace: either the English file is loaded, or
 * the service has sent the texts in the member's language.
 */
function hasEveryKey(namespace: string): boolean {
  const { cached, live } = layers.get(tableKey(getLanguage(), namespace)) ?? {};
  const english = layers.get(tableKey(ENGLISH, namespace))?.builtIn;
  return Boolean(english) || Object.keys({ ...cached, ...live }).length > 0;
}

async function load(namespace: string): Promise<void> {
  const files = await Promise.allSettled(
    getLanguages().map((language) => loadBuiltIn(language, namespace)),
  );
  const failure = files.find((file) => file.status === 'rejected');
  if (failure) incomplete.add(namespace);
  else incomplete.delete(namespace);

  if (hasEveryKey(namespace)) scheduleFetch(namespace);
  else if (kit.enableOTAUpdate) await fetchLive([namespace]);
  if (!hasEveryKey(namespace)) throw failure?.reason;
  loaded.add(namespace);
  announceChange([namespace]);
}

export const isLoaded = (namespace: string) => loaded.has(namespace);

/** Loads the texts of a namespace. Callers get the same promise while it runs. */
export function loadNamespace(namespace: string): Promise<void> {
  const running = loads.get(namespace);
  if (running) return running;
  const started = load(namespace);
  loads.set(namespace, started);
  // Forgets a failed load, so that the next caller tries again, but only after a moment: a
  // component that waits for this promise renders again first and must still find it.
  started.catch(() => setTimeout(() => loads.delete(namespace), RETRY_MS));
  return started;
}

export const findText = (language: string, namespace: string, key: string): string | undefined => {
  const table = merged.get(tableKey(language, namespace));
  return table && Object.hasOwn(table, key) ? table[key] : undefined;
};

let stopWatching: (() => void) | undefined;

/** Sets up the texts before the first screen, and begins to load those that every start needs. */
export function init(options: KitOptions): void {
  kit = options;
  for (const known of [layers, merged, loads, loaded, incomplete]) known.clear();
  // Loading a script records who asked for it. If the entry asks, a browser with open developer
  // tools has to parse the whole app again for that, so the loads begin in a microtask.
  queueMicrotask(() => void Promise.allSettled(startNamespaces.map(loadNamespace)));
  stopWatching?.();
  stopWatching = connectivity.subscribe(({ type }) => {
    if (type !== 'none') void Promise.allSettled([...incomplete].map(load));
  });
}
