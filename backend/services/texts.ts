import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';
import { isRecord } from '../json';
import { refuse } from '../refusal';

type Table = Record<string, string>;

const safeName = /^[\w-]+$/;

/** The languages in which to look for texts, the best one last: "es-MX" reads en, es, es-MX. */
function chain(acceptLanguage: string): string[] {
  const tag = acceptLanguage.split(/[,;]/)[0]?.trim() ?? '';
  if (!safeName.test(tag)) return ['en'];
  const [language = 'en', region] = tag.split('-');
  const tags = ['en', language.toLowerCase()];
  if (region) tags.push(`${language.toLowerCase()}-${region.toUpperCase()}`);
  return [...new Set(tags)];
}

async function readTable(folder: string, tag: string, namespace: string): Promise<Table> {
  const text = await readFile(join(folder, tag, `${namespace}.json`), 'utf8').catch(() => '{}');
  const table: unknown = JSON.parse(text);
  if (!isRecord(table)) return {};
  const filled = Object.entries(table).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string' && entry[1] !== '',
  );
  return Object.fromEntries(filled);
}

/** The texts of a file. Each key has its text in the best language that has one. */
export async function readTexts(folder: string, language: string, name: string): Promise<Table> {
  const levels = await Promise.all(chain(language).map((tag) => readTable(folder, tag, name)));
  return Object.assign({}, ...levels);
}

/** The app's texts, which can be changed here without a new build. */
export function textRoutes(folder: string): Hono {
  const routes = new Hono();
  for (const path of ['/v1/translation', '/preview/v1/translation']) {
    routes.get(path, async (c) => {
      const namespaces = (c.req.query('namespaces') ?? '').split(',').filter(Boolean);
      if (namespaces.length === 0 || !namespaces.every((name) => safeName.test(name))) {
        throw refuse(400, 'Name the "namespaces", with commas between them.');
      }
      const language = c.req.header('accept-language') ?? '';
      const tables = await Promise.all(
        namespaces.map(async (name) => [name, await readTexts(folder, language, name)]),
      );
      c.header('vary', 'accept-language');
      return c.json(Object.fromEntries(tables));
    });
  }
  return routes;
}
