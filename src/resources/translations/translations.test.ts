/*
 * Checks the translation files against the English texts, the manifests and the particulars of
 * each language. The suites differ in where they read a table and which keys they demand; they
 * then hand it to `faults`, which returns one line per defect, so a correct table gives an empty
 * list. Namespaced and site languages are found by reading folders, so a new folder is covered
 * without a change here. The flat languages come from the manifest's `lacking`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { wholeLanguages } from '../../../scripts/text-modules';
import equal from '../../../tools/translations/manifest/equal.json';
import flatManifest from '../../../tools/translations/manifest/legacy.json';
import namespacedManifest from '../../../tools/translations/manifest/namespaced.json';
import { getNamespaceFallback } from '.';

// How the files are made and checked: tools/translations/README.md

type Table = Record<string, string>;

/** What is particular to one language; every member is by namespace, or "legacy" for flat texts. */
interface Particulars {
  /** Agreed wording, odd spellings included. */
  fixed?: Record<string, Table>;
  /** Rows that hold the English text on purpose. */
  english?: Record<string, string[]>;
  /** Rows whose placeholders differ from the other languages'. */
  placeholders?: Record<string, Record<string, string[]>>;
  /** Rows that are empty on purpose. */
  empty?: Record<string, string[]>;
}

const namespacedRoot = join(__dirname, 'namespaced');
const legacyRoot = join(__dirname, 'legacy');
const particularsRoot = join(__dirname, '../../../tools/translations/particulars');

const read = (path: string) => JSON.parse(readFileSync(path, 'utf8'));
/**
 * Names of the JSON files without their ending: `badges.json` gives `badges`.
 */
const filesIn = (folder: string) =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.json'))
    .map((name) => name.slice(0, -'.json'.length));

/**
 * Most rules need no exception, so a language without a file of its own gets an empty object.
 */
const particularsOf = (tag: string): Particulars =>
  filesIn(particularsRoot).includes(tag) ? read(join(particularsRoot, `${tag}.json`)) : {};

/**
 * Sorted, because a translation may change the word order, and with repeats kept, because each use
 * counts: `{{name}}: %{count}` gives `%{count}`, `{{name}}`.
 */
const placeholdersIn = (text: string) => (text.match(/%\{\w+\}|\{\{\w+\}\}|\{\w+\}/g) ?? []).sort();
const placeholdersOf = (table: Table) =>
  Object.fromEntries(Object.entries(table).map(([key, text]) => [key, placeholdersIn(text)]));
/**
 * Finds only tags without attributes, such as `<b>`, `</b>` and `<br/>`.
 */
const markupIn = (text: string) => (text.match(/<\/?\w+\/?>/g) ?? []).sort();
/**
 * True from three words with a letter, placeholders in double braces left out. `Hi {{name}} 24
 * there` leaves `Hi`, `24` and `there`, of which two count, so it is no phrase. Short texts may
 * well be the same in two languages.
 */
const isPhrase = (text: string) =>
  text
    .replace(/\{\{\w+\}\}/g, '')
    .split(/\s+/)
    .filter((word) => /\p{L}/u.test(word)).length > 2;

interface Case {
  tag: string;
  /** The namespace, or "legacy". */
  name: string;
  table: Table;
  /** Placeholders by key: the keys that the table may hold. */
  expected: Record<string, string[]>;
  /** Those that it must hold; all of them unless told. */
  required?: string[];
  english: Table[];
}

/**
 * Compares one table with its rules and collects every defect, so that a single run shows them
 * all. The particulars are looked up by language and then by `name`, which is why flat texts must
 * pass "legacy".
 */
function faults({ tag, name, table, expected, required, english }: Case): string[] {
  const particulars = particularsOf(tag);
  const empty = particulars.empty?.[name] ?? [];
  const inEnglish = particulars.english?.[name] ?? [];
  const missing = (required ?? Object.keys(expected)).filter((key) => !(key in table));
  const found = missing.map((key) => `${key}: missing`);

  for (const [key, text] of Object.entries(table)) {
    // A language's own placeholders take the place of the expected ones for that row.
    const wanted = particulars.placeholders?.[name]?.[key] ?? expected[key];
    const sameAsEnglish = english.some((other) => other[key] === text);
    // The first English table that has the key provides the markup to compare with; without one
    // the markup is not checked.
    const reference = english.find((other) => key in other)?.[key];
    if (!wanted) {
      found.push(`${key}: no such key`);
      // Without an expected entry the checks below have nothing to compare with.
      continue;
    }
    // Works both ways: an empty text must be listed, and a listed row must be empty.
    if (empty.includes(key) !== (text === '')) found.push(`${key}: empty`);
    // The copy is needed because `sort` changes an array in place, and `wanted` belongs to the
    // shared manifest or particulars.
    if (text !== '' && String(placeholdersIn(text)) !== String([...wanted].sort())) {
      found.push(`${key}: placeholders, ${wanted.join(' ') || 'none'} wanted`);
    }
    if (text !== '' && reference && String(markupIn(text)) !== String(markupIn(reference))) {
      found.push(`${key}: markup`);
    }
    // A key that is a plain word may well be its own text.
    if ((text === key && /[._]/.test(key)) || (name === 'legacy' && text in table))
      found.push(`${key}: text is a key`);
    if (inEnglish.includes(key) && !sameAsEnglish) found.push(`${key}: not the English text`);
    // Tags that begin with `en` are exempt, as their texts naturally match the English ones.
    if (!tag.startsWith('en') && !inEnglish.includes(key) && sameAsEnglish && isPhrase(text)) {
      found.push(`${key}: still in English`);
    }
  }
  // Runs over the agreed rows and not over the table, so an agreed row that is absent is reported
  // too.
  for (const [key, text] of Object.entries(particulars.fixed?.[name] ?? {})) {
    if (table[key] !== text) found.push(`${key}: agreed wording is ${JSON.stringify(text)}`);
  }
  return found;
}

const manifest: Record<string, Record<string, string[]>> = namespacedManifest;
/**
 * By namespace, groups of keys whose texts must be identical within a language.
 */
const equalTexts: Record<string, string[][]> = equal;

const languagesIn = (folder: string) =>
  readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

/**
 * A whole language is also checked for every name that English has, so a file it lacks makes a
 * test fail instead of going unseen.
 */
const namesToCheck = (root: string, tag: string) => [
  ...new Set(
    [tag, ...(wholeLanguages.includes(tag) ? ['en'] : [])].flatMap((one) =>
      filesIn(join(root, one)),
    ),
  ),
];

describe.each(languagesIn(namespacedRoot))('%s', (tag) => {
  const names = new Set([...Object.keys(manifest), ...namesToCheck(namespacedRoot, tag)]);

  it.each([...names])('%s', async (name) => {
    const table = await getNamespaceFallback(tag, name);
    if (!table) throw new Error('no such file, or `npm run generate` has not been run');
    const english: Table = read(join(namespacedRoot, 'en', `${name}.json`));
    // Where both name a key, the manifest's placeholders win over those read from the English
    // text.
    const expected = { ...placeholdersOf(english), ...manifest[name] };
    // A whole language must hold every expected key, any other only those of the manifest; its
    // further keys are allowed as long as English has them.
    const required = Object.keys(wholeLanguages.includes(tag) ? expected : (manifest[name] ?? {}));

    expect(faults({ tag, name, table, expected, required, english: [english] })).toEqual([]);
    // A group with texts `A`, `A`, `B` makes a set of two and fails; a group that is absent
    // altogether makes a set of one, `undefined`, and passes.
    const unequal = (equalTexts[name] ?? []).filter(
      (keys) => new Set(keys.map((key) => table[key])).size > 1,
    );
    expect(unequal).toEqual([]);
  });
});

const siteRoot = join(__dirname, '../../../backend/site/texts');

describe.each(languagesIn(siteRoot))('%s pages', (tag) => {
  it.each(namesToCheck(siteRoot, tag))('%s', (name) => {
    const english: Table = read(join(siteRoot, 'en', `${name}.json`));
    const table = read(join(siteRoot, tag, `${name}.json`));
    const expected = placeholdersOf(english);
    // `undefined` makes `faults` require every English key, while the empty list requires none.
    const required = wholeLanguages.includes(tag) ? undefined : [];
    expect(faults({ tag, name, table, expected, required, english: [english] })).toEqual([]);
  });
});

/**
 * Follows the order of the manifest's keys, so that the lists of two languages can be compared
 * position by position.
 */
async function agreedTexts(tag: string, name: string) {
  const table = await getNamespaceFallback(tag, name);
  return Object.keys(manifest[name] ?? {}).map((key) => table?.[key]);
}

it.each([
  ['es-ES', 'es'],
  ['pt-BR', 'pt'],
])('%s says what %s says', async (tag, base) => {
  for (const name of Object.keys(manifest)) {
    const [own, ofBase] = await Promise.all([tag, base].map((one) => agreedTexts(one, name)));
    expect(own).toEqual(ofBase);
  }
});

const lacking: Record<string, string[]> = flatManifest.lacking;

it.each(Object.keys(lacking))('%s flat texts', (tag) => {
  // The keys this language must hold: all flat keys but those it is listed as lacking. As
  // `required` is not given, a missing key is a fault, and so is a row whose key is listed as
  // lacking.
  const held = Object.entries(flatManifest.keys).filter(([key]) => !lacking[tag]?.includes(key));
  const table = read(join(legacyRoot, `${tag}.json`));
  // A text that equals either English table counts as English.
  const english = ['en', 'en-US'].map((name) => read(join(legacyRoot, `${name}.json`)));
  const expected = Object.fromEntries(held);

  expect(faults({ tag, name: 'legacy', table, expected, english })).toEqual([]);
});
