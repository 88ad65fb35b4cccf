import { use, useSyncExternalStore } from 'react';
import type { Namespace } from './namespaces';
import {
  getLanguage,
  getNamespaces,
  getVersion,
  hasChangedSince,
  isLoaded,
  loadNamespace,
  subscribe,
} from './texts';
import {
  findTemplate,
  loadNamespaces,
  type TextOptions,
  type Translate,
  translate,
} from './translate';

export interface Translation<Searched extends Namespace = Namespace> {
  t: Translate<Searched>;
  i18n: {
    language: string;
    exists(key: string, options?: TextOptions): boolean;
    loadNamespaces(namespaces: Namespace | readonly Namespace[]): Promise<void>;
  };
}

/** What `Trans` needs beside the rest. */
interface Holder extends Translation {
  /** The text as it is written, its placeholders unfilled. */
  getTemplate(key: string, options: TextOptions): string | undefined;
}

interface TranslationOptions {
  /** With "fallback" a key is looked up in each namespace in turn, else in the first. */
  nsMode?: 'default' | 'fallback';
}

/**
 * `t` and the rest are replaced only when a text changes in a namespace that they have read.
 * Components that depend on them then render again, but not when another screen's texts arrive.
 */
const holders = new Map<string, { version: number; read: Set<string>; holder: Holder }>();

function createHolder(searched: readonly string[], read: Set<string>): Holder {
  function noting<Options extends TextOptions | string | undefined>(options: Options) {
    if (typeof options === 'object' && options.ns) read.add(options.ns);
    return options;
  }
  const getTemplate = (text: string, options: TextOptions) =>
    findTemplate(searched, text, noting(options));
  return {
    getTemplate,
    t: (text, options) => translate(searched, text, noting(options)),
    i18n: {
      language: getLanguage(),
      exists: (text, options = {}) => getTemplate(text, options) !== undefined,
      loadNamespaces,
    },
  };
}

function getHolder(searched: readonly string[]): Holder {
  const key = searched.join();
  const version = getVersion();
  const known = holders.get(key);
  if (known?.version === version) return known.holder;
  const read = known?.read ?? new Set(searched);
  const isCurrent = known && ![...read].some((name) => hasChangedSince(name, known.version));
  const holder = isCurrent ? known.holder : createHolder(searched, read);
  holders.set(key, { version, read, holder });
  return holder;
}

/** Waits for the texts of the namespaces, so a screen never shows without its words. */
export function useTexts(
  namespaces: readonly string[],
  searched: readonly string[] = namespaces,
): Holder {
  const holder = useSyncExternalStore(subscribe, () => getHolder(searched));
  const loads = namespaces.filter((name) => !isLoaded(name)).map(loadNamespace);
  for (const load of loads) use(load);
  return holder;
}

/** Without a namespace all of them are searched: some servers send keys and don't say from where. */
export function useTranslation<First extends Namespace>(
  namespaces: First | readonly [First, ...Namespace[]],
): Translation<First>;
export function useTranslation<Searched extends Namespace>(
  namespaces?: Searched | readonly Searched[],
  options?: TranslationOptions,
): Translation<Searched>;
export function useTranslation(
  namespaces?: Namespace | readonly Namespace[],
  { nsMode }: TranslationOptions = {},
): Translation {
  const names = namespaces === undefined ? getNamespaces() : [namespaces].flat();
  const isSearchedWhole = namespaces === undefined || nsMode === 'fallback';
  return useTexts(names, isSearchedWhole ? names : names.slice(0, 1));
}
