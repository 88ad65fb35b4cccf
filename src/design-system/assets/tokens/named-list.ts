type NamedList<Name extends string, Value = number> = readonly Value[] &
  Readonly<Record<Name, Value>>;

/** Members in their order, read both by name and by position. */
export function namedList<Name extends string, Value>(
  members: Record<Name, Value>,
): NamedList<Name, Value> {
  return Object.assign(Object.values<Value>(members), members);
}
