import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';

const FILES = join(__dirname, 'files');

export function pictureRoutes(): Hono {
  const routes = new Hono();
  routes.get('/:folder{[a-z]+}/:file{[a-z0-9-]+\\.webp}', async (c) => {
    const { folder, file } = c.req.param();
    const content = await readFile(join(FILES, folder, file)).catch(() => null);
    if (!content) return c.notFound();
    return c.body(new Uint8Array(content), 200, {
      'content-type': 'image/webp',
      'cache-control': 'public, max-age=31536000, immutable',
      // Share cards are drawn on a canvas, which accepts only pictures with this header.
      'access-control-allow-origin': '*',
    });
  });
  return routes;
}
