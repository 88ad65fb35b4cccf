import type { MiddlewareHandler } from 'hono';
import { getCookie } from 'hono/cookie';
import { withoutSecrets } from '../json';
import { readForm } from '../requests';
import type { State } from '../state/state';
import { fail } from './outages';

/** Fields with action tokens: the first in requests, the second in addresses. */
const actionTokens = /^(key|referer)$/;
const isForm = /^application\/x-www-form-urlencoded/;

/** Logs each request to a service, and makes it fail if a fault was set for it. */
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
