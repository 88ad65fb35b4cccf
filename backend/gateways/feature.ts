import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Hono } from 'hono';
import { isRecord } from '../json';
import type { State } from '../state/state';
import type { Resolvers as BffResolvers } from './bff.generated';
import type { Resolvers } from './frontdoor.generated';
import { FEATURES } from './schema';

/** What the `index.ts` of a folder in `features/` exports as `feature`. */
export interface Feature {
  frontdoor?: Resolvers[];
  bff?: BffResolvers[];
  /**
   * Services and pages of the feature, with their whole path. They come before those of the site.
   */
  routes?: (state: State) => Hono;
}

export type Features = ReadonlyMap<string, Feature>;

function load(name: string): Feature {
  const file = join(FEATURES, name, 'index.ts');
  const { feature }: { feature?: Feature } = existsSync(file) ? require(file) : {};
  if (isRecord(feature)) return feature;
  throw new Error(`backend/features/${name}/ needs an index.ts that exports "feature".`);
}

/** Finds the features by their folders. There is no list of them. */
export function findFeatures(): Features {
  const folders = readdirSync(FEATURES, { withFileTypes: true }).filter((entry) =>
    entry.isDirectory(),
  );
  return new Map(folders.map(({ name }) => [name, load(name)]));
}
