export type Json = null | boolean | number | string | Json[] | { [key: string]: Json };
export type JsonRecord = { [key: string]: Json };
export type JsonObject = JsonRecord | Json[];

/** The deepest allowed value. The app's are far less deep, and recursion is safe up to here. */
const deepest = 64;

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function isJsonWithin(value: unknown, depth: number): boolean {
  if (value === null) return true;
  if (typeof value !== 'object') return ['boolean', 'number', 'string'].includes(typeof value);
  return depth > 0 && Object.values(value).every((item) => isJsonWithin(item, depth - 1));
}

export function isJson(value: unknown): value is Json {
  return isJsonWithin(value, deepest);
}

export function isJsonRecord(value: unknown): value is JsonRecord {
  return isRecord(value) && isJson(value);
}

/** Merges records field by field. Other values are replaced, lists too. */
export function mergeJson(base: Json, changes: Json): Json {
  if (!isJsonRecord(base) || !isJsonRecord(changes)) return changes;
  const merged = new Map(Object.entries(base));
  for (const [key, value] of Object.entries(changes)) {
    merged.set(key, mergeJson(merged.get(key) ?? null, value));
  }
  return Object.fromEntries(merged);
}

const secretName = /token|password|secret|authorization|cookie|^jwt$|^code$/i;

/** A copy for the log without secrets. `others` matches further names to hide. */
export function withoutSecrets(record: JsonRecord, others?: RegExp): JsonRecord {
  const copy = (key: string, value: Json): Json => {
    if (Array.isArray(value)) return value.map((item) => copy(key, item));
    if (isJsonRecord(value)) return withoutSecrets(value, others);
    return value && (secretName.test(key) || others?.test(key)) ? '[hidden]' : value;
  };
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key, copy(key, value)]));
}
