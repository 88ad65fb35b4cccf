import { isRecord } from '@/shell/helpers';
import { namedList } from '../assets/tokens/named-list';

type RecordLike = { [key: string]: unknown };

/** The named members of a scale or colour pair; a plain list has none. */
function namedMembers(list: readonly unknown[]): RecordLike {
  return Object.fromEntries(Object.entries(list).slice(list.length));
}

function join(own: unknown, value: unknown): unknown {
  if (!isRecord(value)) return value;
  if (isRecord(own)) return merge(own, value);
  const names = Array.isArray(own) ? namedMembers(own) : {};
  return Object.keys(names).length > 0 ? namedList({ ...names, ...value }) : value;
}

/**
 * Merges two records. A list replaces a list; a record changes only the members that it names, also
 * in a scale.
 */
export function merge<First extends object, Second extends object>(
  first: First,
  second: Second,
): First & Second;
export function merge(first: object, second: object): object {
  const merged: RecordLike = { ...first };
  for (const [key, value] of Object.entries(second)) merged[key] = join(merged[key], value);
  return merged;
}
