/*
 * Searches the source text of the app and the back end for literal translation keys and lists
 * those without an English text, each with its file.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '../../..');
/**
 * The names are relative to `folder`, so `^en\.json$` matches only a file directly in it.
 */
const filesBelow = (folder: string, ending: RegExp) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((name) => ending.test(name) && !/\.(test|generated)\./.test(name))
    .map((name) => join(folder, name));
const read = (file: string) => readFileSync(join(root, file), 'utf8');

const english = new Set(
  [
    ...filesBelow('src/resources/translations/namespaced/en', /\.json$/),
    ...filesBelow('src/resources/translations/legacy', /^en\.json$/),
    ...filesBelow('backend/site/texts/en', /\.json$/),
  ].flatMap((file) => Object.keys(JSON.parse(read(file)))),
);
/**
 * A plural key is stored with endings: `days` counts as known if only `days_other` exists.
 */
const hasText = (key: string) => english.has(key) || english.has(`${key}_other`);

/** A key that is put together while the app runs is for the journeys to find. */
const NAMED = /(?:\b(?:t|common|translation|listText)\(\s*|i18nKey=)['"]([a-z][\w.:-]*)['"]/g;

test('every key that the app or the back end names has an English text', () => {
  // A namespace is cut off first, so `common:save` is looked up as `save` among the keys of all
  // files.
  const unknown = ['src', 'backend']
    .flatMap((folder) => filesBelow(folder, /\.tsx?$/))
    .flatMap((file) =>
      [...read(file).matchAll(NAMED)]
        .map(([, key = '']) => key.replace(/^\w+:/, ''))
        .filter((key) => !hasText(key))
        .map((key) => `${file}: ${key}`),
    );
  expect(unknown).toEqual([]);
});
