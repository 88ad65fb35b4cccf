type RecordLike = { [key: string]: unknown };

function isRecord(value: unknown): value is RecordLike {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Lists are values, not records: a colour pair or a scale is replaced as a whole. */
export function merge<First extends object, Second extends object>(
  first: First,
  second: Second,
): First & Second;
export function merge(first: object, second: object): object {
  const merged: RecordLike = { ...first };
  for (const [key, value] of Object.entries(second)) {
    const own = merged[key];
    merged[key] = isRecord(own) && isRecord(value) ? merge(own, value) : value;
  }
  return merged;
}
