import { Hono } from 'hono';
import { deleteCookie, getCookie } from 'hono/cookie';
import { prefixes } from '../addresses';
import { refuse } from '../refusal';
import { isFromOwnPages, isFromThisMachine, readRecord } from '../requests';

/**
 * A phone's cookie store can be read and written by the app; a browser's cannot, where cookies are
 * HttpOnly. These calls stand in for it. They exist on this machine and for our own pages alone.
 */
export function cookieRoutes(): Hono {
  const routes = new Hono();

  routes.use(prefixes.cookies, async (c, next) => {
    if (!isFromThisMachine(c) || !isFromOwnPages(c)) throw refuse(403, 'Not for this page.');
    c.header('cache-control', 'no-store');
    await next();
  });

  // Values are given as they travel: the app decodes them itself, as on a phone.
  routes.get(prefixes.cookies, (c) => {
    const pairs = (c.req.header('cookie') ?? '').split('; ').filter(Boolean);
    return c.json(
      Object.fromEntries(
        pairs.map((pair) => {
          const end = pair.indexOf('=');
          return [pair.slice(0, end), pair.slice(end + 1)];
        }),
      ),
    );
  });

  routes.post(prefixes.cookies, async (c) => {
    const { header } = await readRecord(c);
    if (typeof header !== 'string' || !/^[^=;\s]+=/.test(header) || /[\r\n]/.test(header)) {
      throw refuse(400, '"header" must be the text of a set-cookie header.');
    }
    // All sites of the back end share this host: with a domain or "secure", browsers would drop the
    // cookie or keep a second one of the same name.
    const kept = header
      .split(';')
      .filter((part) => !/^\s*(domain=.*|secure|path=.*|samesite=.*)\s*$/i.test(part));
    c.header('set-cookie', `${kept.join(';')}; Path=/; SameSite=Lax`, { append: true });
    return c.json({ stored: true });
  });

  routes.delete(prefixes.cookies, (c) => {
    for (const name of Object.keys(getCookie(c))) deleteCookie(c, name, { path: '/' });
    return c.json({ cleared: true });
  });

  return routes;
}
