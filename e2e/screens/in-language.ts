import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Mark } from './row';

/** The app's texts, and those of the back end and its pages. */
const FOLDERS = ['src/resources/translations/namespaced', 'backend/site/texts'];
const PLACEHOLDER = /\{\{[^{}]*\}\}/;

function readTexts(path: string): Record<string, string> {
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : {};
}

const quote = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
const ownWordsOf = (text: string) => text.split(PLACEHOLDER).join('');
/** Matches the text with any values. */
const patternOf = (text: string) => `^${text.split(PLACEHOLDER).map(quote).join('.+')}$`;

/** Each English text that has words of its own, with the translations of all regions. */
function readTranslations(language: string) {
  const [stem] = language.split('-');
  return FOLDERS.flatMap((folder) => {
    const regions = readdirSync(folder).filter((tag) => tag.split('-')[0] === stem);
    const files = readdirSync(join(folder, 'en')).filter((file) => file.endsWith('.json'));
    return files.flatMap((file) => {
      const tables = regions.map((tag) => readTexts(join(folder, tag, file)));
      return Object.entries(readTexts(join(folder, 'en', file)))
        .filter(([, english]) => /\p{L}/u.test(ownWordsOf(english)))
        .map(([key, english]) => ({ english, translations: tables.map((table) => table[key]) }));
    });
  });
}

/**
 * Gives a function that translates a row's marks. They are English texts as members see them, with
 * their values, so one mark can fit several texts: those count that have most of its words.
 */
export function inLanguage(language: string): (mark: Mark) => Mark {
  const texts = readTranslations(language);

  function translate(said: string | RegExp): RegExp {
    const source = said instanceof RegExp ? said.source : `^${quote(said)}$`;
    const words = said instanceof RegExp ? source.replace(/^\^|\$$/g, '') : said;
    const fitting = texts.flatMap(({ english, translations }) => {
      if (said instanceof RegExp && said.test(english)) return { own: words.length, translations };
      if (!new RegExp(patternOf(english)).test(words)) return [];
      return { own: ownWordsOf(english).length, translations };
    });
    const most = Math.max(...fitting.map(({ own }) => own));
    const patterns = fitting
      .filter(({ own }) => own === most)
      .flatMap(({ translations }) => translations.flatMap((text) => (text ? patternOf(text) : [])));
    return new RegExp([...new Set([source, ...patterns])].join('|'));
  }

  return (mark) => {
    if (typeof mark === 'string' || mark instanceof RegExp) return translate(mark);
    if ('id' in mark) return mark;
    const isWhole = texts.some(({ english }) => english === mark.inPage);
    const part = typeof mark.inPage === 'string' ? new RegExp(quote(mark.inPage)) : mark.inPage;
    return { inPage: translate(isWhole ? mark.inPage : part) };
  };
}
