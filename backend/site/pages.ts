import type { Context } from 'hono';
import { html } from 'hono/html';
import { prefixes } from '../addresses';
import type { State } from '../state/state';
import { type Markup, messageButton, showPage } from './layout';
import { visitor } from './visitor';

const answers = [
  [
    'How do I check in?',
    'Open the app at the front desk, choose the partner and press "Check in".',
  ],
  ['Can I change my plan?', 'Yes, at any time. The new one starts with your next payment.'],
  [
    'A class was cancelled. Now what?',
    'You get the visit back at once, and we suggest the next one nearby.',
  ],
  [
    'Does my employer see where I go?',
    'No. They see how many people take part, never who or where.',
  ],
];

function help(): Markup {
  return html`<h1>How can we help?</h1>
<p class="lead">The questions that come up most.</p>
${answers.map(([question, answer]) => html`<details class="card"><summary><strong>${question}</strong></summary><p>${answer}</p></details>`)}`;
}

function resetPassword(): Markup {
  return html`<h1>Choose a new password</h1>
<p class="lead">We send you a link that lets you in again.</p>
${messageButton('Send the link', { event: 'resetPasswordSuccess' })}`;
}

function signIn(): Markup {
  return html`<h1>Welcome back</h1>
<p class="lead">Your plan and your classes are in the app.</p>
${messageButton('Sign in', { event: 'openLogin' })}
${messageButton('Sign up', { event: 'openSignup' }, 'secondary')}`;
}

/**
 * The site has its addresses in the language of each country, so its pages are told by the words in
 * them: /ar/contacto and /de/kontakt are the same page.
 */
const pages: [words: RegExp, title: string, body: () => Markup][] = [
  [/contra|senha|password|passwor|kennwort|passe|wachtwoord/, 'Password', resetPassword],
  [/conta[ck]t|kontakt|contato|help/, 'Help', help],
  [/sign-in|entrar|iniciar|registrieren|connecter|login|aanmelden/, 'Sign in', signIn],
];

export async function sitePage(state: State, c: Context) {
  const path = c.req.path.slice(prefixes.site.length);
  const page = pages.find(([words]) => words.test(path));
  if (page) return showPage(c, { title: page[1], body: page[2]() });
  const member = await visitor(state, c);
  return showPage(c, {
    title: 'Wellness that comes with your job',
    body: html`<h1>${member ? `Hello, ${member.firstName}` : 'Move the way you like'}</h1>
<p class="lead">Gyms, studios, classes and wellness apps, all in one membership from your employer.</p>
<ul class="rows">
  <li><a class="row" href="${prefixes.site}/help"><span class="avatar" aria-hidden="true">?</span><span><strong>Help</strong><small>Answers to what comes up most</small></span></a></li>
  <li><a class="row" href="${prefixes.site}/terms/us/en"><span class="avatar" aria-hidden="true">§</span><span><strong>Terms of use</strong><small>Four short points</small></span></a></li>
</ul>`,
  });
}
