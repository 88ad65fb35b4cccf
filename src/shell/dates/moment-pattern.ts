// biome-ignore format: a table
const TOKENS: Readonly<Record<string, string>> = {
  YYYY: 'yyyy', YY: 'yy', MMMM: 'MMMM', MMM: 'MMM', MM: 'MM', M: 'M', Do: 'do', DD: 'dd', D: 'd',
  dddd: 'EEEE', ddd: 'EEE', dd: 'EEEEEE', HH: 'HH', H: 'H', hh: 'hh', h: 'h', kk: 'kk', k: 'k',
  mm: 'mm', m: 'm', ss: 'ss', s: 's', SSS: 'SSS', A: 'a', a: 'aaa', ZZ: 'xx', Z: 'xxx', X: 't',
  x: 'T', LTS: 'pp', LT: 'p', LLLL: 'PPPPp', LLL: 'PPPp', LL: 'PPP', L: 'P', lll: 'PPp', ll: 'PP',
};

/** The longer tokens stand first in the table, and so are tried first. */
const PIECES = new RegExp(`\\[([^\\]]*)\\]|${Object.keys(TOKENS).join('|')}|[^]`, 'g');

/** Rewrites a pattern with literal text in square brackets as date-fns reads it. */
export function fromMomentPattern(pattern: string): string {
  let written = '';
  let literal = '';
  const flush = () => {
    const escaped = literal.replaceAll("'", "''");
    written += /[a-z]/i.test(literal) ? escaped.replace(/[a-z].*/is, "'$&'") : escaped;
    literal = '';
  };
  for (const [piece, bracketed] of pattern.matchAll(PIECES)) {
    const token = TOKENS[piece];
    if (token) {
      flush();
      written += token;
    } else {
      literal += bracketed ?? piece;
    }
  }
  flush();
  return written;
}
