/** A "%" that begins no valid escape stands for itself. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

interface Pair {
  text: string;
  name: string;
  value: string;
}

function readPair(text: string): Pair {
  const equals = text.indexOf('=');
  const end = equals < 0 ? text.length : equals;
  return { text, name: decode(text.slice(0, end)), value: decode(text.slice(end + 1)) };
}

function split(address: string) {
  const [beforeHash = ''] = address.split('#', 1);
  const mark = beforeHash.indexOf('?');
  const end = mark < 0 ? beforeHash.length : mark;
  const query = beforeHash.slice(end + 1);
  return {
    base: beforeHash.slice(0, end),
    pairs: query ? query.split('&').map(readPair) : [],
    hash: address.slice(beforeHash.length),
  };
}

/** The values of the query after the first "?"; of a repeated name, the first. */
export function getParams(address: string): Partial<Record<string, string>> {
  const { pairs } = split(address);
  const values = new Map<string, string>();
  for (const { text, name, value } of pairs) {
    if (text && !values.has(name)) values.set(name, value);
  }
  return Object.fromEntries(values);
}

export type QueryValue = string | number | boolean | null | undefined;

function setParam(pairs: readonly Pair[], name: string, value: string): readonly Pair[] {
  const held = pairs.filter((pair) => pair.name === name);
  if (held.length > 0 && held.every((pair) => pair.value === value)) return pairs;
  const text = `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
  const [first] = held;
  if (!first) return [...pairs, { text, name, value }];
  return pairs.flatMap((pair) => {
    if (pair === first) return [{ text, name, value }];
    return pair.name === name ? [] : [pair];
  });
}

/**
 * Sets query parameters, leaving out absent values. What the address holds already stays byte for
 * byte: a web view loads its page again when the address differs in any way.
 */
export function addParams(address: string, params: Readonly<Record<string, QueryValue>>): string {
  const { base, pairs, hash } = split(address);
  let result: readonly Pair[] = pairs;
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined && value !== null) result = setParam(result, name, String(value));
  }
  if (result === pairs) return address;
  return `${base}?${result.map(({ text }) => text).join('&')}${hash}`;
}
