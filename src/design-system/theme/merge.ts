import { isRecord } from '@/shell/helpers';
import { namedList } from '../assets/tokens/named-list';

type RecordLike = { [key: string]: unknown };

/** What a scale or a colour pair holds by name; a plain list holds nothing so. */
function namedMembers(list: readonly unknown[]): RecordLike {
  return Object.fromEntries(Object.entries(list).slice(list.length));
}

function join(own: unknown, value: unknown): unknown {
  if (!isRecord(value)) return value;
  if (isRecord(own)) return merge(own, value);
  const names = Array.isArray(own) ? namedMembers(own) : {};
  return Object.keys(names).length > 0 ? namedList({ ...names, ...value }) : value;
}

/** A list replaces a list as a whole; a record changes the members that it names, of a scale too. */
export function merge<First extends object, Second extends object>(
  first: First,
  second: Second,
): First & Second;
export function merge(first: object, second: object): object {
  const merged: RecordLike = { ...first };
  for (const [key, value] of Object.entries(second)) merged[key] = join(merged[key], value);
  return merged;
}
