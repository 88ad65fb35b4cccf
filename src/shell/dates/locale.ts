import type { Locale } from 'date-fns';
import { LegacyI18n } from '../legacy-texts';

/** date-fns writes the short forms as "AM" and "PM", which no Spanish speaker does. */
async function loadSpanish(): Promise<Locale> {
  const { es } = await import('date-fns/locale/es');
  const dayPeriod: Locale['localize']['dayPeriod'] = (period, options) =>
    period === 'am' || period === 'pm'
      ? `${period.charAt(0)}.m.`
      : es.localize.dayPeriod(period, options);
  return { ...es, localize: { ...es.localize, dayPeriod } };
}

/** American English is built into date-fns. A region without a row takes its language's. */
const LOCALES: Readonly<Record<string, () => Promise<Locale>>> = {
  de: async () => (await import('date-fns/locale/de')).de,
  'en-GB': async () => (await import('date-fns/locale/en-GB')).enGB,
  'en-IE': async () => (await import('date-fns/locale/en-IE')).enIE,
  es: loadSpanish,
  fr: async () => (await import('date-fns/locale/fr')).fr,
  it: async () => (await import('date-fns/locale/it')).it,
  nl: async () => (await import('date-fns/locale/nl')).nl,
  pt: async () => (await import('date-fns/locale/pt')).pt,
  'pt-BR': async () => (await import('date-fns/locale/pt-BR')).ptBR,
};

let locale: Locale | undefined;

export const getDateLocale = () => locale;

/** Awaited before a member's first screen. Where it fails, dates are written in English. */
export async function loadDateLocale(language: string = LegacyI18n.locale): Promise<void> {
  const load = LOCALES[language] ?? LOCALES[language.replace(/-.*/, '')];
  locale = await load?.().catch(() => locale);
}
