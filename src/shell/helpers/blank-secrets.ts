const tokenNames = 'action_?token|claim_?token|access_?token|refresh_?token|token';
const names = `code|${tokenNames}`;

const isToken = new RegExp(`^(?:${tokenNames})$`, 'i');

/** An address inside another is percent-encoded, once or several times. */
const encoded = (...digits: readonly string[]) => `%(?:25)*(?:${digits.join('|')})`;
const valueEnd = `[^&#\\s"'<>]`;

const inAddress = new RegExp(
  `(^|[?&#;\\s"']|${encoded('3F', '26', '23')})(${names})` +
    `(?:(=)${valueEnd}*|(${encoded('3D')})(?:(?!${encoded('26', '23')})${valueEnd})*)`,
  'gi',
);

/** The identity server's pages take the action token as their key. */
const inActionTokenAddress = new RegExp(`(action-token\\?(?:[^\\s#]*&)?key=)${valueEnd}*`, 'gi');

const inJson = new RegExp(`"(${names})"(\\s*:\\s*)"([^"]*)"`, 'gi');

/**
 * Failures have codes too, and those are wanted in reports: short, or made of words, where a login
 * code is long and mixes letters and digits.
 */
const isLoginCode = (code: string) => code.length >= 16 && /[a-z]\d|\d[a-z]/i.test(code);

const isSecret = (name: string, value: unknown) =>
  isToken.test(name) || (/^code$/i.test(name) && typeof value === 'string' && isLoginCode(value));

const blankText = (text: string) =>
  text
    .replace(inAddress, (_, before, name, plain, inner) => before + name + (plain ?? inner))
    .replace(inActionTokenAddress, '$1')
    .replace(inJson, (pair, name, colon, value) =>
      isSecret(name, value) ? `"${name}"${colon}""` : pair,
    );

const isPlain = (value: object) => {
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

function blank(value: unknown, parents: readonly object[]): unknown {
  if (typeof value === 'string') return blankText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (parents.includes(value)) return '[circular]';
  const path = [...parents, value];
  if (Array.isArray(value)) return value.map((item) => blank(item, path));
  if (value instanceof Error) {
    const { name, message, stack, ...members } = value;
    return blank({ name, message, stack, ...members }, path);
  }
  if (!isPlain(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      isSecret(name, member) ? '' : blank(member, path),
    ]),
  );
}

/**
 * Addresses that open the app carry login codes and tokens that let whoever reads them act as the
 * member. Gives a copy of a text, list or record that may go to reports, with those values emptied.
 */
export function blankSecrets<Value>(value: Value): Value;
export function blankSecrets(value: unknown): unknown {
  return blank(value, []);
}
