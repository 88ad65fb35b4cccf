/**
 * Reduces any value to plain data by having two functions call each other, one level deeper each
 * time. The depth limit keeps the copy finite even for records that contain themselves.
 */
const deepest = 5;

/**
 * A copy that can be written as JSON. Callers pass anything: errors, functions, records that
 * contain themselves.
 */
export function toPlain(value: unknown, depth = 0): unknown {
  // An error's message isn't enumerable, so copying it as a record would lose it.
  if (value instanceof Error)
    return { name: value.name, message: value.message, stack: value.stack };
  if (typeof value === 'bigint' || typeof value === 'symbol') return String(value);
  if (typeof value === 'function') return `[function ${value.name}]`;
  if (typeof value !== 'object' || value === null) return value;
  // `toISOString` throws on an invalid date.
  if (value instanceof Date) return Number.isNaN(value.getTime()) ? null : value.toISOString();
  // With `r.self = r`, the copy nests through depths 0 to 4, and the fifth `self` becomes
  // "[record]".
  if (depth >= deepest) return Array.isArray(value) ? '[list]' : '[record]';
  if (Array.isArray(value)) return value.map((item) => toPlain(item, depth + 1));
  return toPlainRecord(value, depth);
}

export function toPlainRecord(record: object, depth = 0): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(record).map(([key, item]) => [key, toPlain(item, depth + 1)]),
  );
}
