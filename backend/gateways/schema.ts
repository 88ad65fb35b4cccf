import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** All features of a gateway, one file each; types of the same name are joined. */
export function readSchema(gateway: string): string[] {
  const folder = join(__dirname, '..', 'schema', gateway);
  return readdirSync(folder)
    .filter((name) => name.endsWith('.graphql'))
    .map((name) => readFileSync(join(folder, name), 'utf8'));
}
