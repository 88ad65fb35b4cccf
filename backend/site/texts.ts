import { join } from 'node:path';
import type { Context } from 'hono';
import { languageOf } from '../requests';
import { readTexts } from '../services/texts';

export type PageText = (key: string, values?: Record<string, string | number>) => string;

/** The texts of `texts/<language>/<name>.json`, in the language that the visitor's device asks for. */
export async function pageTexts(c: Context, name: string): Promise<PageText> {
  const table = await readTexts(join(__dirname, 'texts'), languageOf(c), name);
  return (key, values = {}) => {
    const text = table[key];
    if (text === undefined) throw new Error(`The texts of "${name}" lack "${key}".`);
    return text.replace(/\{\{(\w+)\}\}/g, (_, value: string) => String(values[value] ?? ''));
  };
}
