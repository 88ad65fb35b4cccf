/*
 * Two catch-all GET handlers share one Hono app and run in the order of their registration. The
 * first answers with a file of the built folder. What it leaves passes through next() to the
 * second, which serves index.html with the settings for the requesting origin put in. Without a
 * folder or a readable index.html, "/" shows a status page and other addresses go on to later
 * routes.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { type Context, Hono } from 'hono';
import { compress } from 'hono/compress';
import { html } from 'hono/html';
import { type Settings, settingsFor } from '../addresses';
import { originOf } from '../requests';
import { showPage } from '../site/layout';
import { readServedFile } from './compressed-file';
import { withSettings } from './settings-script';

/** File names with a hash: their content never changes, so browsers may cache it forever. */
const hashed = /[./][0-9a-f]{16,}\./;

function wantsPage(c: Context): boolean {
  // "/classes/42" has no extension and counts as a page. A missing "/app.js" does not, unless the
  // request accepts text/html, so a script is not answered with HTML.
  return extname(c.req.path) === '' || (c.req.header('accept')?.includes('text/html') ?? false);
}

/** The path in an address, or "/" if the address is malformed. */
function fileAt(address: string): string {
  try {
    // Decoding comes before normalizing, so that encoded dots are resolved too: "/%2e%2e/a.js"
    // becomes "/a.js". Malformed escapes such as "/%zz" make decodeURIComponent throw.
    return normalize(decodeURIComponent(address));
  } catch {
    return '/';
  }
}

/** Serves the built browser app: its files, and its page for every other address. */
export function builtAppRoutes(folder: string | undefined, more?: Settings): Hono {
  const routes = new Hono();

  routes.get('*', async (c, next) => {
    if (!folder) return next();
    const path = fileAt(c.req.path);
    // The bare index.html lacks the settings, so it is left to the handler below.
    if (path === '/' || path === '/index.html') return next();
    const file = await readServedFile(join(folder, path), c.req.header('accept-encoding') ?? '');
    if (!file) return next();
    return c.body(new Uint8Array(file.content), 200, {
      'content-type': file.type,
      'cache-control': hashed.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(file.encoding && { 'content-encoding': file.encoding }),
    });
  });

  routes.get('*', compress(), async (c, next) => {
    if (!wantsPage(c)) return next();
    // A failed read gives an empty text, which counts like a missing folder.
    const page = folder && (await readFile(join(folder, 'index.html'), 'utf8').catch(() => ''));
    if (page) {
      c.header('cache-control', 'no-cache');
      return c.html(withSettings(page, settingsFor(originOf(c), more)));
    }
    if (c.req.path !== '/') return next();
    return showPage(c, {
      title: 'The back end is up',
      body: html`<h1>The back end is up</h1>
<p class="lead">There is no built app to show yet. "npm start" builds it and opens it here.</p>
<a class="button secondary" href="/site/test">See a page of the service</a>`,
    });
  });

  return routes;
}
