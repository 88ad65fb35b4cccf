import type { Context } from 'hono';
import { html } from 'hono/html';
import { languageOf } from '../requests';
import { showPage } from './layout';
import { siteTexts } from './texts';

const points = ['membership', 'partners', 'paying', 'data'];

export async function termsPage(c: Context) {
  const language = c.req.param('language') ?? languageOf(c);
  const t = await siteTexts(language, 'terms');
  return showPage(c, {
    title: t('title'),
    language,
    body: html`<h1>${t('title')}</h1>
<p class="lead">${t('lead')}</p>
${points.map((name) => html`<section class="card"><h2>${t(`${name}.title`)}</h2><p>${t(`${name}.text`)}</p></section>`)}
<small>Kestova ${(c.req.param('country') ?? '').toUpperCase()}</small>`,
  });
}
