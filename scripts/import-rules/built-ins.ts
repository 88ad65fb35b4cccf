import { codeOf } from './imports';

/**
 * Functions that Node and browsers have but the phones' engine doesn't, with replacements. Globals
 * are in biome.json.
 */
const MISSING: readonly (readonly [RegExp, string])[] = [
  [/\.toSorted\(/, 'Write [...list].sort(…).'],
  [/\b(Object|Map)\.groupBy\b|\bArray\.fromAsync\b/, 'Write a loop.'],
  [/\bIntl\.PluralRules\b/, 'Give the text a `count`.'],
  [
    /\bIntl\.(RelativeTimeFormat|DurationFormat|ListFormat|DisplayNames|Segmenter|Locale)\b/,
    'Use date-fns or a text of our own.',
  ],
  [/\bglobalThis\.(crypto|document|localStorage)\b/, 'Use a facility of src/platform/.'],
];

export function checkBuiltIns(file: string): string[] {
  if (!file.startsWith('src/') || /\.web\.tsx?$/.test(file)) return [];
  const code = codeOf(file);
  return MISSING.flatMap(([pattern, advice]) => {
    const found = pattern.exec(code)?.[0];
    return found ? [`${file} uses "${found}", which phones lack.\n  ${advice}`] : [];
  });
}
