/*
 * Searches a file's text, without its comments, for functions that phones or older browsers lack.
 * checkBuiltIns picks the lists by the file's name: one ending in `.web.ts` or `.web.tsx` is held
 * against the browsers' list alone, other files in src/ against both. Patterns know no types, so a
 * method of the same name on another object counts too.
 */
import { codeOf } from './imports';

/**
 * Patterns go without the g flag, with which exec would start where the last file's match ended.
 */
type Missing = readonly (readonly [RegExp, string])[];

/**
 * Functions that Node and browsers have but the phones' engine doesn't, with replacements. Globals
 * are in biome.json.
 */
const MISSING_ON_PHONES: Missing = [
  [/\.toSorted\(/, 'Write [...list].sort(…).'],
  [/\b(Object|Map)\.groupBy\b|\bArray\.fromAsync\b/, 'Write a loop.'],
  [/\bIntl\.PluralRules\b/, 'Give the text a `count`.'],
  [
    /\bIntl\.(RelativeTimeFormat|DurationFormat|ListFormat|DisplayNames|Segmenter|Locale)\b/,
    'Use date-fns or a text of our own.',
  ],
  [/\bglobalThis\.(crypto|document|localStorage)\b/, 'Use a facility of src/platform/.'],
];

/**
 * Likewise for the oldest browsers that the app serves (rsbuild.config.mts), as the compiler mends
 * only syntax.
 */
const MISSING_IN_BROWSERS: Missing = [
  [/\bAbortSignal\.any\b/, 'Abort a controller of your own.'],
  [/\.checkVisibility\(/, 'Ask for `getClientRects().length`.'],
  [/\b(Object|Map)\.groupBy\b/, 'Write a loop.'],
  [/\bPromise\.(withResolvers|try)\b/, 'Write `new Promise(…)` or an async function.'],
  [/\bURL\.parse\b/, 'Ask `URL.canParse` first.'],
  [/\bRegExp\.escape\b/, 'Compare texts without a pattern.'],
  [
    /\.(values|keys|entries)\(\)\.(map|filter|find|some|every|reduce|toArray)\(/,
    'Spread it first.',
  ],
];

function find(file: string, missing: Missing, who: string): string[] {
  const code = codeOf(file);
  return missing.flatMap(([pattern, advice]) => {
    // Only the first match is named, so three uses of `.toSorted(` in a file make one complaint.
    const found = pattern.exec(code)?.[0];
    return found ? [`${file} uses "${found}", which ${who} lack.\n  ${advice}`] : [];
  });
}

export function checkBuiltIns(file: string): string[] {
  if (!file.startsWith('src/')) return [];
  const inBrowsers = find(file, MISSING_IN_BROWSERS, 'some browsers');
  return /\.web\.tsx?$/.test(file)
    ? inBrowsers
    : [...inBrowsers, ...find(file, MISSING_ON_PHONES, 'phones')];
}
