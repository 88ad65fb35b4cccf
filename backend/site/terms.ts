import type { Context } from 'hono';
import { html } from 'hono/html';
import { languageOf } from '../requests';
import { type Markup, type Page, showPage } from './layout';
import type { MemberPage } from './member-page';
import { type PageText, siteTexts } from './texts';

const points = ['membership', 'partners', 'paying', 'data'];

const page = (t: PageText, heading: Markup): Page => ({
  title: t('title'),
  body: html`${heading}
${points.map((name) => html`<section class="card"><h2>${t(`${name}.title`)}</h2><p>${t(`${name}.text`)}</p></section>`)}`,
});

/** The terms for reading. The title is above the page already. */
export async function termsPage(c: Context) {
  const language = c.req.param('language') ?? languageOf(c);
  const t = await siteTexts(language, 'terms');
  return showPage(c, { ...page(t, html`<h1>${t('lead')}</h1>`), language });
}

/** The terms for a member who has to accept them. */
const terms: MemberPage = {
  texts: 'terms',
  show: ({ t }) => page(t, html`<h1>${t('title')}</h1><p class="lead">${t('lead')}</p>`),
  act: () => ({ next: {} }),
};

/** Both ids show the same page. */
export const termsPages = { account_terms: terms, account_terms_privacy: terms };
