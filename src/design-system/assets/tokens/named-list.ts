type NamedList<Name extends string, Value = number> = readonly Value[] &
  Readonly<Record<Name, Value>>;

/** A list whose members can also be read by name. */
export function namedList<Name extends string, Value>(
  members: Record<Name, Value>,
): NamedList<Name, Value> {
  return Object.assign(Object.values<Value>(members), members);
}
