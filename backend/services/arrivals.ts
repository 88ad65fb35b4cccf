import type { MiddlewareHandler } from 'hono';
import { getCookie } from 'hono/cookie';
import { withoutSecrets } from '../json';
import { readForm } from '../requests';
import type { State } from '../state/state';
import { fail } from './outages';

/** Action tokens travel under the first name, and in the addresses under the second. */
const actionTokens = /^(key|referer)$/;
const isForm = /^application\/x-www-form-urlencoded/;

/** Notes each request to a service, and fails those that were asked to fail. */
export function arrivals(state: State): MiddlewareHandler {
  return async (c, next) => {
    const headers = Object.fromEntries(c.req.raw.headers);
    const entry = state.log.add('rest', {
      method: c.req.method,
      path: c.req.path,
      query: withoutSecrets(c.req.query(), actionTokens),
      headers: withoutSecrets(headers, actionTokens),
      cookies: Object.keys(getCookie(c)),
      ...(isForm.test(headers['content-type'] ?? '') && {
        form: withoutSecrets(await readForm(c), actionTokens),
      }),
    });
    const { response } = await fail(state, c);
    if (response) c.res = response;
    else await next();
    entry.status = c.res.status;
  };
}
