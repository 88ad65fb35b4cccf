import { Hono } from 'hono';
import { deleteCookie, getCookie } from 'hono/cookie';
import { prefixes } from '../addresses';
import { refuse } from '../refusal';
import { isFromOwnPages, isFromThisMachine, readRecord } from '../requests';

/**
 * Reads and writes cookies for the browser app, which can't access HttpOnly ones as a phone's app
 * can. Only for pages of this back end on this machine.
 */
export function cookieRoutes(): Hono {
  const routes = new Hono();

  routes.use(prefixes.cookies, async (c, next) => {
    if (!isFromThisMachine(c) || !isFromOwnPages(c)) throw refuse(403, 'Not for this page.');
    c.header('cache-control', 'no-store');
    await next();
  });

  // Values are returned encoded, as on a phone: the app decodes them.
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
    // All sites of the back end have the same host. With a domain or "secure", browsers would drop
    // the cookie or store a second one of the same name.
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
