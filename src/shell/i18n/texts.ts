import type { TextTable } from '@/resources/translations';
import {
  buildCache,
  buildFallbackLoader,
  type FallbackLoader,
  type TextCache,
  type TextTrack,
} from './kit-options';
import { fetchTranslations, toTable, toTables } from './live-texts';
import { namespaces } from './namespaces';

export interface KitOptions {
  namespaces: readonly string[];
  staging: boolean;
  language: string | undefined;
  fallbackLoader: FallbackLoader;
  cache: TextCache;
  /** Whether texts are fetched from the service too. */
  enableOTAUpdate: boolean;
  track: TextTrack;
}

/** Texts of other languages fall back to it key by key. */
export const ENGLISH = 'en';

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
const toFetch = new Set<string>();
const listeners = new Set<() => void>();
let version = 0;

export const getLanguage = () => kit.language ?? ENGLISH;

/** Where a text is looked for, best first: "es-AR" reads es-AR, es, en. */
export const getLanguages = (): readonly string[] => {
  const language = getLanguage();
  return [...new Set([language, language.replace(/-.*/, ''), ENGLISH])];
};

export const getNamespaces = () => kit.namespaces;

/** Changes whenever a text may have changed. */
export const getVersion = () => version;

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function announceChange() {
  version += 1;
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

async function loadBuiltIn(language: string, namespace: string): Promise<readonly string[]> {
  const companions = await kit.fallbackLoader.getCompanions(language, namespace);
  const arrived = [...new Set([namespace, ...companions])];
  await Promise.all(
    arrived.map(async (name) => {
      const key = tableKey(language, name);
      if (layers.has(key)) return;
      const builtIn = (await kit.fallbackLoader.getNamespaceFallback(language, name)) ?? {};
      addLayer(key, { builtIn, cached: readCache(key) });
    }),
  );
  return arrived;
}

async function fetchLive() {
  const wanted = [...toFetch];
  toFetch.clear();
  const { staging, track, cache } = kit;
  const language = getLanguage();
  const answer = await fetchTranslations({ namespaces: wanted, language, staging, track });
  const tables = toTables(answer);
  for (const [namespace, live] of tables) {
    const key = tableKey(language, namespace);
    addLayer(key, { live });
    cache.set(key, live);
  }
  if (tables.length > 0) announceChange();
}

function scheduleFetch(names: readonly string[]) {
  if (!kit.enableOTAUpdate || names.length === 0) return;
  if (toFetch.size === 0) setTimeout(fetchLive, GATHERING_MS);
  for (const name of names) toFetch.add(name);
}

async function load(namespace: string): Promise<void> {
  const arrived = await Promise.all(
    getLanguages().map((language) => loadBuiltIn(language, namespace)),
  );
  const fresh = [...new Set(arrived.flat())].filter((name) => !loaded.has(name));
  for (const name of fresh) loaded.add(name);
  scheduleFetch(fresh);
  announceChange();
}

export const isLoaded = (namespace: string) => loaded.has(namespace);

/** Makes the texts of a namespace available; the same promise while they are on their way. */
export function loadNamespace(namespace: string): Promise<void> {
  const running = loads.get(namespace);
  if (running) return running;
  const started = load(namespace);
  loads.set(namespace, started);
  // Whoever waits has to learn of a failure first; whoever asks later gets a new attempt.
  started.catch(() => setTimeout(() => loads.delete(namespace), RETRY_MS));
  return started;
}

export const findText = (language: string, namespace: string, key: string): string | undefined => {
  const table = merged.get(tableKey(language, namespace));
  return table && Object.hasOwn(table, key) ? table[key] : undefined;
};

/** Called once, before the first screen; the texts that every start needs are on their way then. */
export function init(options: KitOptions): void {
  kit = options;
  for (const known of [layers, merged, loads, loaded]) known.clear();
  // Loading a script notes down who asked for it. Asked from within the entry, a browser with its
  // developer tools open would read the whole app once more to tell.
  queueMicrotask(() => loadNamespace('code_cross'));
}
