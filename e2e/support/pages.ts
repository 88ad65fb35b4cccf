import { join } from 'node:path';
import { BUILD, buildWebApp, bundle, WEB_ROOT } from '../../scripts/lib';

function pageBesideTheApp(name: string) {
  const webRoot = join(BUILD, name);
  const build = () => bundle('web', webRoot, `e2e/${name}/index.ts`);
  return { testDir: `e2e/${name}`, webRoot, build };
}

/** The pages that journeys can test, with the folders of their journeys. */
export const pages = {
  app: { testDir: 'e2e/journeys', webRoot: WEB_ROOT, build: () => buildWebApp(() => {}) },
  gallery: pageBesideTheApp('gallery'),
  adapters: pageBesideTheApp('adapters'),
};
