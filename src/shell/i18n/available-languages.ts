/** The languages that have texts. */
export const AVAILABLE_LOCALES: ReadonlySet<string> = new Set([
  'de',
  'it',
  'en-US',
  'en-IE',
  'en-GB',
  'en-CA',
  'pt-BR',
  'pt-PT',
  'es-AR',
  'es-CL',
  'es-MX',
  'es-ES',
  'fr-CA',
  'pt',
  'en',
  'es',
]);

/** The first tag that has texts, or whose language has; the order is the member's. */
export function findBestAvailableLanguage(tags: readonly string[]): string | undefined {
  for (const tag of tags) {
    if (AVAILABLE_LOCALES.has(tag)) return tag;
    const [language = ''] = tag.split('-', 1);
    if (AVAILABLE_LOCALES.has(language)) return language;
  }
  return undefined;
}
