/*
 * Assembles the routes of the web pages shown inside the app. Requests for fixed files and the
 * bundled guard script are answered directly, POSTs pass through `actOnce` on their way to the
 * sign-up and action routes, and GETs that nothing earlier has answered fall to `sitePage`. Hono
 * tries handlers in the order of registration, so moving a line here can change which page
 * answers. The handlers that need data share the one `state` object.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'esbuild';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { prefixes } from '../addresses';
import type { State } from '../state/state';
import { actionRoutes } from './actions';
import { bridgeTestRoutes } from './bridge-test';
import { explorePage } from './explore';
import { actOnce } from './forms';
import { showPage } from './layout';
import { inAppMessagePage } from './message';
import { sitePage } from './pages';
import { signUpRoutes } from './sign-up';
import { termsPage, termsPages } from './terms';
import { pageTexts } from './texts';

const folder = join(__dirname, 'public');
/**
 * A file of `public/` is served only if it has an entry here, because request paths are never
 * joined to the folder. The key is the address below the site prefix, and `fonts/` at its start
 * decides the caching.
 */
const files: Record<string, { path: string; type: string }> = {
  'styles.css': { path: join(folder, 'styles.css'), type: 'text/css; charset=utf-8' },
  'helper.js': { path: join(folder, 'helper.js'), type: 'text/javascript; charset=utf-8' },
  'page.js': { path: join(folder, 'page.js'), type: 'text/javascript; charset=utf-8' },
  'plans.css': { path: join(folder, 'plans.css'), type: 'text/css; charset=utf-8' },
  'plans.js': { path: join(folder, 'plans.js'), type: 'text/javascript; charset=utf-8' },
  'hostile.js': { path: join(folder, 'hostile.js'), type: 'text/javascript; charset=utf-8' },
  'fonts/rubik.woff2': {
    path: require.resolve('@fontsource-variable/rubik/files/rubik-latin-wght-normal.woff2'),
    type: 'font/woff2',
  },
  'fonts/inter.woff2': {
    path: require.resolve('@fontsource-variable/inter/files/inter-latin-wght-normal.woff2'),
    type: 'font/woff2',
  },
};

/** Shares its rule with the app, and so is no file of `public/`. */
async function buildPressGuard() {
  // With `write: false` esbuild keeps the bundle in memory and hands it back in `outputFiles`, one
  // for the single entry point.
  const { outputFiles } = await build({
    entryPoints: [join(__dirname, 'press-guard.ts')],
    bundle: true,
    target: 'safari17',
    write: false,
  });
  return outputFiles[0]?.text ?? '';
}
/**
 * Holds the promise, not the text, so requests that arrive during the first build wait for it
 * instead of starting another. A changed script needs a restart to show.
 */
let pressGuard: Promise<string> | undefined;

/** The web pages that the app shows inside itself. */
export function siteRoutes(state: State): Hono {
  const routes = new Hono();

  for (const [name, { path, type }] of Object.entries(files)) {
    routes.get(`${prefixes.site}/${name}`, (c) => {
      // Fonts are kept for 604800 seconds, which is 7 days. With `no-cache` a browser may keep the
      // rest, but has to ask again before using it.
      c.header('cache-control', name.startsWith('fonts/') ? 'max-age=604800' : 'no-cache');
      return c.body(readFileSync(path), 200, { 'content-type': type });
    });
  }

  routes.get(`${prefixes.site}/press-guard.js`, async (c) => {
    pressGuard ??= buildPressGuard();
    c.header('cache-control', 'no-cache');
    return c.body(await pressGuard, 200, { 'content-type': 'text/javascript; charset=utf-8' });
  });

  // Must stay above the routes that take POSTs: a handler that answers ends the chain, so
  // `actOnce` would not run if it came later.
  routes.post(`${prefixes.site}/*`, actOnce());
  routes.route(`${prefixes.site}/sign-up`, signUpRoutes(state));
  routes.route(prefixes.site, bridgeTestRoutes(state));
  routes.route(prefixes.site, actionRoutes(state));
  routes.get(`${prefixes.site}/terms/:country/:language?`, termsPage);
  // These addresses have no `:language`, so `termsPage` takes the language from the request. They
  // must precede the wildcard, or `sitePage` would answer them.
  for (const name of Object.keys(termsPages)) routes.get(`${prefixes.site}/${name}`, termsPage);
  routes.get(`${prefixes.site}/messages/:id`, (c) => inAppMessagePage(state, c));
  routes.get(prefixes.site, (c) => sitePage(state, c));
  routes.get(`${prefixes.site}/*`, (c) => sitePage(state, c));
  routes.get(`${prefixes.exploreWeb}/:language/search`, (c) => explorePage(state, c));

  for (const [name, path] of Object.entries({
    shop: `${prefixes.shop}/*`,
    account: prefixes.accountManager,
  })) {
    // The name is also the start of the text keys: `shop` needs `shop.title` and `shop.lead`, and
    // a missing one throws.
    routes.get(path, async (c) => {
      const t = await pageTexts(c, 'site');
      const title = t(`${name}.title`);
      return showPage(c, {
        title,
        body: html`<h1>${title}</h1><p class="lead">${t(`${name}.lead`)}</p>`,
      });
    });
  }
  // Without the site's layout and headers, because it plays a page of another site.
  routes.get('/hostile', (c) =>
    c.html(html`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>A page of somebody else</title>
<link rel="stylesheet" href="${prefixes.site}/styles.css"><main>
<h1>A page of somebody else</h1>
<p class="lead">It tries to make the app do things. All it should manage is to scroll.</p>
<ul class="log" data-log></ul><div style="height:100vh"></div></main>
<script src="${prefixes.site}/hostile.js"></script></html>`),
  );

  return routes;
}
