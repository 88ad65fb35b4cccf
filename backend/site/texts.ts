import { join } from 'node:path';
import type { Context } from 'hono';
import { elide } from '../../src/shell/i18n/elision';
import { languageOf } from '../requests';
import { readTexts } from '../services/texts';

export type PageText = (key: string, values?: Record<string, string | number>) => string;

const APP_TEXTS = join(__dirname, '../../src/resources/translations/namespaced');

/** The texts of `texts/<language>/<name>.json`. */
export async function siteTexts(language: string, name: string): Promise<PageText> {
  const table = await readTexts(join(__dirname, 'texts'), language, name);
  return (key, values = {}) => {
    const text = table[key];
    if (text === undefined) throw new Error(`The texts of "${name}" lack "${key}".`);
    const filled = text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? ''));
    return elide(filled, language);
  };
}

/** In the language that the visitor's device asks for. */
export const pageTexts = (c: Context, name: string) => siteTexts(languageOf(c), name);

/** Names activities and their categories as the app does. */
export async function activityNames(language: string) {
  const names = await readTexts(APP_TEXTS, language, 'partner_activities');
  return ({ name, translationKey }: { name: string; translationKey: string }) =>
    names[translationKey.replace('partner_activities.', '')] ?? name;
}
