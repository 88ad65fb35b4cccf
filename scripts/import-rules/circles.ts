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

export function findCircles(imports: readonly Import[]): string[] {
  const next = new Map<string, string[]>();
  const loading = imports.filter(({ isOwn, typeOnly, lazy }) => isOwn && !typeOnly && !lazy);
  const ofIndexes = loading.filter(({ from }) => isFeatureIndex(from));
  for (const one of loading) {
    next.set(one.from, [...(next.get(one.from) ?? []), ...loadedBy(one, ofIndexes)]);
  }
  const done = new Set<string>();
  const circles: string[] = [];
  const visit = (file: string, path: readonly string[]) => {
    const start = path.indexOf(file);
    if (start >= 0) {
      circles.push([...path.slice(start), file].join(' -> '));
      return;
    }
    if (done.has(file)) return;
    for (const target of next.get(file) ?? []) visit(target, [...path, file]);
    done.add(file);
  };
  for (const file of next.keys()) visit(file, []);
  return circles.map(
    (circle) => `Import circle: ${circle}\n  Move what both need into a third file.`,
  );
}
