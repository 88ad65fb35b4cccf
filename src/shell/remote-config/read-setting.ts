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

/** Converts a fetched text to the type of the built-in value, which counts when that can't be. */
function asKindOf(builtIn: ConfigValue, text: string): unknown {
  const value = parse(text);
  if (value === null) return null;
  if (typeof builtIn === 'boolean') return Boolean(value);
  if (typeof builtIn === 'string') return typeof value === 'string' ? value : text;
  if (typeof builtIn === 'number') {
    const number = typeof value === 'string' && !value.trim() ? Number.NaN : Number(value);
    return Number.isFinite(number) ? number : builtIn;
  }
  if (Array.isArray(builtIn)) return Array.isArray(value) ? value.map(String) : builtIn;
  // A list is let through too: some records are passed to the back end unread.
  return typeof value === 'object' ? value : builtIn;
}

const defaults = new Map<string, ConfigValue>(
  Object.entries(REMOTE_CONFIG).map(([key, { value }]) => [key, value]),
);

/**
 * The value of a fetched setting. The service takes one back by emptying it, so the value before must
 * not stay.
 */
export function readSetting(key: string, text: string): unknown {
  const builtIn = defaults.get(key);
  return builtIn === undefined ? parse(text) : asKindOf(builtIn, text);
}
