import type { Import } from './imports';

export const isFeatureIndex = (file: string) => /^src\/features\/[^/]+\/index\.ts$/.test(file);

/**
 * The files that an import loads. For a feature's index only those with the imported names count,
 * because babel.config.js imports them directly.
 */
function loadedBy({ to, names }: Import, ofIndexes: readonly Import[]): string[] {
  if (!isFeatureIndex(to)) return [to];
  return ofIndexes
    .filter(({ from }) => from === to)
    .filter(({ passesOn }) => names.includes('*') || passesOn.some((name) => names.includes(name)))
    .map((passedOn) => passedOn.to);
}

/** Each circle once, as the names on its way and its first one again. */
function circlesIn(next: ReadonlyMap<string, Iterable<string>>): string[][] {
  const done = new Set<string>();
  const circles: string[][] = [];
  const visit = (name: string, path: readonly string[]) => {
    const start = path.indexOf(name);
    if (start >= 0) {
      circles.push([...path.slice(start), name]);
      return;
    }
    if (done.has(name)) return;
    for (const target of next.get(name) ?? []) visit(target, [...path, name]);
    done.add(name);
  };
  for (const name of next.keys()) visit(name, []);
  return circles;
}

/** Files that load each other, which then may find each other empty. */
export function findCircles(imports: readonly Import[]): string[] {
  const next = new Map<string, string[]>();
  const loading = imports.filter(({ isOwn, typeOnly, lazy }) => isOwn && !typeOnly && !lazy);
  const ofIndexes = loading.filter(({ from }) => isFeatureIndex(from));
  for (const one of loading) {
    next.set(one.from, [...(next.get(one.from) ?? []), ...loadedBy(one, ofIndexes)]);
  }
  return circlesIn(next).map(
    (circle) => `Import circle: ${circle.join(' -> ')}\n  Move what both need into a third file.`,
  );
}

const featureOf = (file: string) => /^src\/features\/([^/]+)\//.exec(file)?.[1];

/** Features that stand on each other. Whoever changes one of them has to know them all. */
export function findFeatureCircles(imports: readonly Import[]): string[] {
  const next = new Map<string, Set<string>>();
  for (const { from, to, typeOnly } of imports) {
    const [user, used] = [featureOf(from), featureOf(to)];
    if (typeOnly || !user || !used || user === used) continue;
    next.set(user, (next.get(user) ?? new Set()).add(used));
  }
  return circlesIn(next).map(
    (circle) =>
      `Features in a circle: ${circle.join(' -> ')}\n  Move what both need down to components/, session/ or shell/, or have it handed in.`,
  );
}
