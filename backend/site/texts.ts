/*
 * Loads translated texts from JSON tables and returns functions that look them up. Page texts are
 * strict, so a missing key throws, while names of products, apps and activities fall back to the
 * untranslated one they were given. The site has its own folder of tables, and only the activity
 * names come from the app's.
 */
import { join } from 'node:path';
import type { Context } from 'hono';
import type { CheckedKey } from '../../src/resources/translations';
import { fillText } from '../../src/shell/i18n/fill';
import { languageOf } from '../requests';
import { readTexts } from '../services/texts';
import type { Product, WellnessApp } from '../world/catalogue/types';
import { slugOf } from '../world/words';
import type { TextKeys } from './texts/keys.generated';

/**
 * The key is checked against the keys of all tables together, so one that belongs to another table
 * can pass the compiler and fail only at the lookup in `siteTexts`.
 */
export type PageText = <Key extends string>(
  key: CheckedKey<Key, TextKeys[keyof TextKeys]>,
  values?: Record<string, string | number>,
) => string;

const SITE_TEXTS = join(__dirname, 'texts');
const APP_TEXTS = join(__dirname, '../../src/resources/translations/namespaced');

/** The texts of `texts/<language>/<name>.json`. */
export async function siteTexts(language: string, name: string): Promise<PageText> {
  const table = await readTexts(SITE_TEXTS, language, name);
  return (key: string, values = {}) => {
    const text = table[key];
    if (text === undefined) throw new Error(`The texts of "${name}" lack "${key}".`);
    return fillText(text, values, language);
  };
}

/** The page's texts in the language of the visitor's device. */
export const pageTexts = (c: Context, name: string) => siteTexts(languageOf(c), name);

/** Translated names of products, and a line about each app. */
export async function catalogueTexts(language: string) {
  const texts = await readTexts(SITE_TEXTS, language, 'catalogue');
  return {
    productName: ({ name }: Pick<Product, 'name'>) => texts[`product.${slugOf(name)}`] ?? name,
    appTitle: ({ slug, title }: Pick<WellnessApp, 'slug' | 'title'>) =>
      texts[`app.${slug}`] ?? title,
  };
}

/** Translated names of activities and categories, the same as in the app. */
export async function activityNames(language: string) {
  const names = await readTexts(APP_TEXTS, language, 'partner_activities');
  // The table's keys lack the namespace: `partner_activities.yoga` is looked up as `yoga`.
  return ({ name, translationKey }: { name: string; translationKey: string }) =>
    names[translationKey.replace('partner_activities.', '')] ?? name;
}
