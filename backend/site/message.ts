import type { Context } from 'hono';
import { html } from 'hono/html';
import { isJsonRecord } from '../json';
import type { State } from '../state/state';
import { messageButton, showPage } from './layout';
import { pageTexts } from './texts';

/** The page of an in-app message. */
export async function inAppMessagePage(state: State, c: Context) {
  const message = state.world.members
    .flatMap(({ inAppMessages }) => inAppMessages)
    .filter(isJsonRecord)
    .find(({ id }) => id === c.req.param('id'));
  if (!message) return c.notFound();
  const t = await pageTexts(c, 'site');
  // Without texts of its own, the message shows the built-in ones in the member's language.
  const { title = t('rest_day.title'), text = t('rest_day.text'), button, link } = message;
  return showPage(c, {
    title: String(title),
    body: html`<h1>${title}</h1><p class="lead">${text}</p>
${link ? messageButton(String(button ?? t('show_me')), { type: 'redirect', data: { url: link } }) : ''}
${messageButton(t('close'), { type: 'close' }, 'quiet')}`,
  });
}
