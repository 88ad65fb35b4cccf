/*
 * Answers the site's addresses with a page chosen by the words in the path, or with the home page
 * when no words match. The fixed pages are built from texts alone. Just the home page looks up the
 * visitor, to greet a member by first name.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { prefixes } from '../addresses';
import type { State } from '../state/state';
import { type Markup, messageButton, showPage } from './layout';
import { type PageText, pageTexts } from './texts';
import { visitor } from './visitor';

/**
 * Each name is the middle of two text keys, such as `help.plan.question` and `help.plan.answer`,
 * so a new name needs both texts.
 */
const questions = ['check_in', 'plan', 'cancelled', 'privacy'];

function help(t: PageText): Markup {
  return html`<h1>${t('help.heading')}</h1>
<p class="lead">${t('help.lead')}</p>
${questions.map((name) => html`<details class="card"><summary><strong>${t(`help.${name}.question`)}</strong></summary><p>${t(`help.${name}.answer`)}</p></details>`)}`;
}

function resetPassword(t: PageText): Markup {
  // There is no field to fill in here. The page's one action is the event on its button.
  return html`<h1>${t('password.heading')}</h1>
<p class="lead">${t('password.lead')}</p>
${messageButton(t('password.send'), { event: 'resetPasswordSuccess' })}`;
}

function signIn(t: PageText): Markup {
  return html`<h1>${t('sign_in.heading')}</h1>
<p class="lead">${t('sign_in.lead')}</p>
${messageButton(t('sign_in.title'), { event: 'openLogin' })}
${messageButton(t('sign_up'), { event: 'openSignup' }, 'secondary')}`;
}

/**
 * The site's pages, found by a word in the address, because each country has addresses in its own
 * language: /ar/contacto and /de/kontakt are the same page.
 */
const pages: [words: RegExp, title: string, body: (t: PageText) => Markup][] = [
  [/contra|senha|password|passwor|kennwort|passe|wachtwoord/, 'password.heading', resetPassword],
  [/conta[ck]t|kontakt|contato|help/, 'help.title', help],
  [/sign-in|entrar|iniciar|registrieren|connecter|login|aanmelden/, 'sign_in.title', signIn],
];

export async function sitePage(state: State, c: Context) {
  const t = await pageTexts(c, 'site');
  // Cuts the prefix by its length, so that its own letters can't match a page's words.
  const path = c.req.path.slice(prefixes.site.length);
  // The words may stand anywhere in the path, and the first match wins. A path with both
  // `password` and `login` opens the password page, because that entry comes first.
  const page = pages.find(([words]) => words.test(path));
  if (page) return showPage(c, { title: t(page[1]), body: page[2](t) });
  // Without a member, the heading below is the general one.
  const member = await visitor(state, c);
  return showPage(c, {
    title: t('home.title'),
    body: html`<h1>${member ? t('home.hello', { name: member.firstName }) : t('home.heading')}</h1>
<p class="lead">${t('home.lead')}</p>
<ul class="rows">
  <li><a class="row" href="${prefixes.site}/help"><span class="avatar" aria-hidden="true">?</span><span><strong>${t('help.title')}</strong><small>${t('home.help')}</small></span></a></li>
  <li><a class="row" href="${prefixes.site}/terms/us"><span class="avatar" aria-hidden="true">§</span><span><strong>${t('terms')}</strong><small>${t('home.terms')}</small></span></a></li>
</ul>`,
  });
}
