import { languages } from './languages.generated';

export { startNamespaces } from './languages.generated';

/** The texts of one namespace, by their whole key: a dotted key is one key, not a path. */
export type TextTable = Readonly<Record<string, string>>;

type TableLoader = () => Promise<{ default: TextTable }>;

/** The functions that load a language's namespaces, under the language's tag. */
export type FallbackResource = Readonly<Record<string, Readonly<Record<string, TableLoader>>>>;

export type ResourceGetter = (locale: string) => Promise<FallbackResource>;

const isTag = (locale: string): locale is keyof typeof languages =>
  Object.hasOwn(languages, locale);

/** The language's loaders, or those of English when the app has no such language. */
export const getFallbackResource: ResourceGetter = async (locale) =>
  (await languages[isTag(locale) ? locale : 'en']()).default;

export async function fallbackLoader(
  getResource: ResourceGetter,
  locale: string,
  namespace: string,
): Promise<TextTable | null> {
  const tables = (await getResource(locale))[locale];
  if (!tables || !Object.hasOwn(tables, namespace)) return null;
  return (await tables[namespace]?.())?.default ?? null;
}

/**
 * The built-in texts of a namespace in one language, or null when that language has none. Rejects
 * when their file cannot be loaded, which is worth another try.
 */
export const getNamespaceFallback = (locale: string, namespace: string) =>
  fallbackLoader(getFallbackResource, locale, namespace);
