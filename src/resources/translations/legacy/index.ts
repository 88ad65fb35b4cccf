import shown from './shown.generated';

/** The flat texts of one language. */
type LegacyTable = Readonly<Record<string, string>>;

const loaders = {
  de: () => import('./de.json'),
  en: () => import('./en.json'),
  'en-GB': () => import('./en-GB.json'),
  'en-IE': () => import('./en-IE.json'),
  'en-US': () => import('./en-US.json'),
  es: () => import('./es.json'),
  'es-AR': () => import('./es-AR.json'),
  'es-CL': () => import('./es-CL.json'),
  'es-ES': () => import('./es-ES.json'),
  'es-MX': () => import('./es-MX.json'),
  'es-UY': () => import('./es.json'),
  fr: () => import('./fr.json'),
  it: () => import('./it.json'),
  nl: () => import('./nl.json'),
  pt: () => import('./pt.json'),
  'pt-BR': () => import('./pt-BR.json'),
};

export type LegacyLocale = keyof typeof loaders;

/** The keys that have an English text. */
export type LegacyKey = keyof typeof import('./en.json');

const isLegacyLocale = (tag: string): tag is LegacyLocale => Object.hasOwn(loaders, tag);

const tables: Record<LegacyLocale, LegacyTable> = { ...shown, 'es-UY': shown.es };

export const getTranslationKeys = () => Object.keys(loaders).filter(isLegacyLocale);

/**
 * The tables of all languages. From the first moment each holds the texts that the app itself
 * shows; the rows that only web pages name follow with `loadTranslations`.
 */
export const getTranslations = (): Readonly<Record<LegacyLocale, LegacyTable>> => tables;

/** Completes the tables in which a text of this language may be found. Safe to call again. */
export async function loadTranslations(locale: LegacyLocale): Promise<void> {
  const [language = ''] = locale.split('-');
  const needed = new Set([locale, language, 'en'].filter(isLegacyLocale));
  await Promise.allSettled(
    [...needed].map(async (tag) => {
      tables[tag] = (await loaders[tag]()).default;
    }),
  );
}
