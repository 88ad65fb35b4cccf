export type NamedList<Name extends string> = readonly number[] & Readonly<Record<Name, number>>;

/** A scale in rising order whose steps are read both by name and by position. */
export function namedList<Name extends string>(steps: Record<Name, number>): NamedList<Name> {
  return Object.assign(Object.values<number>(steps), steps);
}
