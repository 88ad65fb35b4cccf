import { startNamespaces, units } from './units';

/** The texts of one namespace, by their whole key: a dotted key is one key, not a path. */
export type TextTable = Readonly<Record<string, string>>;

/** What a language's module yields: one member, named by the language's own tag. */
export interface FallbackResource {
  default: Readonly<Record<string, Readonly<Record<string, TextTable>>>>;
}

export type ResourceGetter = (
  locale: string,
  namespace: string,
) => Promise<FallbackResource | null>;

const isTag = (locale: string): locale is keyof typeof units => Object.hasOwn(units, locale);

/** Loads the built-in texts of a language that hold the namespace; English for a strange tag. */
export const getFallbackResource: ResourceGetter = async (locale, namespace) => {
  const language = units[isTag(locale) ? locale : 'en'];
  try {
    return await (startNamespaces.has(namespace) ? language.start() : language.member());
  } catch {
    return null;
  }
};

export async function fallbackLoader(
  getResource: ResourceGetter,
  locale: string,
  namespace: string,
): Promise<TextTable | null> {
  const resource = await getResource(locale, namespace);
  return resource?.default[locale]?.[namespace] ?? null;
}

/** The built-in texts of a namespace in one language, or null when that language has none. */
export const getNamespaceFallback = (locale: string, namespace: string) =>
  fallbackLoader(getFallbackResource, locale, namespace);
