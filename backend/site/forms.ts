import { createHash, randomUUID } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import { html } from 'hono/html';
import { wantsPage } from '../requests';

/** The number of forms whose answers are kept. */
const KEPT = 1000;

/** Distinguishes a form that is sent once more from another one that says the same. */
export const formId = () => html`<input type="hidden" name="form" value="${randomUUID()}">`;

/**
 * Carries out each form once, however often it arrives: after a second press, a lost answer or Back.
 * It is answered as the first time. A refused form may be sent again.
 */
export function actOnce(): MiddlewareHandler {
  const answers = new Map<string, Promise<Response>>();
  return async (c, next) => {
    const text = await c.req.text();
    if (!new URLSearchParams(text).has('form')) return next();
    // Hashed, since forms contain passwords.
    const key = createHash('sha256').update(`${c.req.path} ${text}`).digest('base64');
    const known = answers.get(key);
    if (known) return (await known).clone();
    const answer = next().then(() => c.res.clone());
    answers.set(key, answer);
    if ((await answer).status >= 400) answers.delete(key);
    const [oldest] = answers.keys();
    if (oldest && answers.size > KEPT) answers.delete(oldest);
  };
}

/** Leads on from a form. A browser sends it without the page's script if that could not be loaded. */
export const leadOn = (c: Context, answer: { replace: string } | { redirect: string }) =>
  wantsPage(c)
    ? c.redirect('replace' in answer ? answer.replace : answer.redirect, 303)
    : c.json(answer);
