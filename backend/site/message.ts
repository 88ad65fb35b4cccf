import type { Context } from 'hono';
import { html } from 'hono/html';
import { isJsonRecord } from '../json';
import type { State } from '../state/state';
import { messageButton, showPage } from './layout';

/** The page that an in-app message consists of. */
export function inAppMessagePage(state: State, c: Context) {
  const message = state.world.members
    .flatMap(({ inAppMessages }) => inAppMessages)
    .filter(isJsonRecord)
    .find(({ id }) => id === c.req.param('id'));
  if (!message) return c.notFound();
  const { title, text, button, link } = message;
  return showPage(c, {
    title: String(title),
    body: html`<h1>${title}</h1><p class="lead">${text}</p>
${link ? messageButton(String(button ?? 'Show me'), { type: 'redirect', data: { url: link } }) : ''}
${messageButton('Close', { type: 'close' }, 'quiet')}`,
  });
}
