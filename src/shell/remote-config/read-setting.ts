import { type ConfigValue, REMOTE_CONFIG } from '@/shell/constants';

/** Each start reads every setting twice, and a parse that fails is slow. */
const MAY_BE_JSON = /^\s*(?:[-\d"[{]|true|false|null)/;

function parse(text: string): unknown {
  if (!MAY_BE_JSON.test(text)) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** The value as its readers expect it; nothing when it cannot be read so. */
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
  // Some records go on to the back end as they are, and there a list may stand for one.
  return typeof value === 'object' ? value : undefined;
}

const defaults = new Map<string, ConfigValue>(
  Object.entries(REMOTE_CONFIG).map(([key, { value }]) => [key, value]),
);

/** Reads what the service answers for a key; nothing when the answer is no use to the app. */
export function readSetting(key: string, text: string): unknown {
  const example = defaults.get(key);
  return example === undefined ? parse(text) : asKindOf(example, text);
}
