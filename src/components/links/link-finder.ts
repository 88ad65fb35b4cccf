interface FoundLink {
  start: number;
  /** The link as the text has it. */
  text: string;
  /** With "https://" or "mailto:" where the text names no scheme. */
  url: string;
}

export type LinkFinder = (text: string) => FoundLink[];

interface FinderOptions {
  /** Schemes that are followed by two slashes. */
  schemes?: readonly string[];
  /** "//bold.message": how the server marks a place in a text. */
  protocolRelative?: boolean;
  /** "kestova.com" and "help@kestova.com". */
  bare?: boolean;
}

const LETTER = 'a-z0-9\\u00c0-\\u024f';
const LABEL = `[${LETTER}][${LETTER}_-]{0,62}`;
const HOST = `${LABEL}(?:\\.${LABEL})*`;
const REST = '(?::\\d{1,5})?(?:[/?#][^\\s<>"]*)?';
const USER = `[${LETTER}._%+-]{1,64}`;

/** A short list, because otherwise every full stop without a space after it would make a link. */
const ENDINGS = 'com|org|net|edu|gov|info|io|app|fit|eu|ar|br|ca|cl|de|es|fr|ie|it|mx|nl|pt|uk|uy';

const IN_WORD = new RegExp(`[${LETTER}@/:_-]`, 'i');

const count = (text: string, sign: string) => text.split(sign).length - 1;

/** Removes punctuation of the sentence, and a bracket that was opened before the link. */
function trimEnd(text: string): string {
  const bare = text.replace(/[.,;:!?'’”»*]+$/, '');
  const isStray = bare.endsWith(')') && count(bare, ')') > count(bare, '(');
  return isStray ? trimEnd(bare.slice(0, -1)) : bare;
}

export function createLinkFinder({
  schemes = ['http', 'https', 'ftp'],
  protocolRelative = true,
  bare = true,
}: FinderOptions = {}): LinkFinder {
  const mail = `(?:mailto:)?${USER}@${LABEL}(?:\\.${LABEL})+`;
  const domain = `(?:www\\.${HOST}|${HOST}\\.(?:${ENDINGS})(?![${LETTER}]))${REST}`;
  const whole = `([a-z][a-z0-9+-]{0,20}:)?//(?:${USER}(?::${USER})?@)?${HOST}${REST}`;
  const pattern = new RegExp(`(${whole})|(${mail})|${domain}`, 'gi');

  function addressOf(text: string, [, isWhole, scheme, isMail]: RegExpMatchArray) {
    if (scheme) return schemes.includes(scheme.slice(0, -1).toLowerCase()) && text;
    if (isWhole) return protocolRelative && text;
    if (isMail) return bare && `mailto:${text.replace(/^mailto:/i, '')}`;
    return bare && `https://${text}`;
  }

  return (text) =>
    [...text.matchAll(pattern)].flatMap((match) => {
      const written = trimEnd(match[0]);
      const url = addressOf(written, match);
      const isInWord = !match[1] && IN_WORD.test(text[match.index - 1] ?? '');
      return url && !isInWord ? [{ start: match.index, text: written, url }] : [];
    });
}
