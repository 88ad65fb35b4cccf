import { type ConfigValue, REMOTE_CONFIG } from '@/shell/constants';

/** Most texts are no JSON, and a parse that fails is slow. Each start reads every setting twice. */
const MAY_BE_JSON = /^\s*(?:[-\d"[{]|true|false|null)/;

function parse(text: string): unknown {
  if (!MAY_BE_JSON.test(text)) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Converts a fetched text to the type of the built-in value; undefined when it can't be. */
function asKindOf(example: ConfigValue, text: string): unknown {
  const value = parse(text);
  if (value === null) return null;
  if (typeof example === 'boolean') return Boolean(value);
  if (typeof example === 'string') return typeof value === 'string' ? value : text;
  if (typeof example === 'number') {
    const number = typeof value === 'string' && !value.trim() ? Number.NaN : Number(value);
    return Number.isFinite(number) ? number : undefined;
  }
  if (Array.isArray(example)) return Array.isArray(value) ? value.map(String) : undefined;
  // A list is let through too: some records are passed to the back end unread.
  return typeof value === 'object' ? value : undefined;
}

const defaults = new Map<string, ConfigValue>(
  Object.entries(REMOTE_CONFIG).map(([key, { value }]) => [key, value]),
);

/** The value of a fetched setting, or undefined when the app can't use it. */
export function readSetting(key: string, text: string): unknown {
  const example = defaults.get(key);
  return example === undefined ? parse(text) : asKindOf(example, text);
}
