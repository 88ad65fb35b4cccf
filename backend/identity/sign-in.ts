import type { Context } from 'hono';
import { Hono } from 'hono';
import { setCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { clientId, realm } from '../addresses';
import { isFromOwnPages, isFromThisMachine, readForm } from '../requests';
import { showPage } from '../site/layout';
import { type PageText, pageTexts } from '../site/texts';
import type { State } from '../state/state';
import { findByEmail, findByHandle, fullName } from '../world/members/member';
import { seededNames } from '../world/seed/members';
import { issueTicket, readChallenge } from './tickets';

/** Codes are sent only to addresses of the app. */
const redirectAddresses = [
  'vantora://keycloak_authorizer',
  'vantora://vantora/keycloak_authorizer',
];
const codeMs = 60_000;

/** Fields that the app may add to the request; the sign-in page passes them on. */
const clientFields = ['redirect_uri', 'state', 'code_challenge', 'code_challenge_method'];

interface Attempt {
  asked: Record<string, string>;
  email?: string;
  message?: string;
}

function people(t: PageText, state: State, password: string) {
  return seededNames.flatMap((name) => {
    const member = findByHandle(state.world, name);
    if (!member) return [];
    const initials = fullName(member)
      .replace(/(\S)\S*\s*/g, '$1')
      .slice(0, 2);
    return html`<li>
      <button type="button" class="person" data-email="${member.email}" data-password="${password}">
        <span class="avatar" aria-hidden="true">${initials}</span>
        <span><strong>${fullName(member)}</strong><small>${t(`member.${name}`)}</small></span>
      </button>
    </li>`;
  });
}

export function signInRoutes(state: State, password: string): Hono {
  const routes = new Hono();

  async function signInPage(c: Context, { asked, email = '', message = '' }: Attempt) {
    const t = await pageTexts(c, 'sign-in');
    // The seeded password is filled in only on this machine, and only for the page itself: a page
    // of another site could read it from the answer.
    const known = isFromThisMachine(c) && isFromOwnPages(c) ? password : '';
    return showPage(
      c,
      {
        title: t('title'),
        guarded: true,
        body: html`<h1>${t('heading')}</h1>
<p class="lead">${t('lead')}</p>
<form method="post" action="${realm}/login-actions/authenticate" data-send class="card">
  ${clientFields.flatMap((name) => (asked[name] ? html`<input type="hidden" name="${name}" value="${asked[name]}">` : []))}
  <p role="alert" class="alert" ${message ? '' : 'hidden'}>${message}</p>
  <label for="email">${t('email')}</label>
  <input id="email" name="email" type="email" autocomplete="username" autocapitalize="none" aria-required="true" value="${email}">
  <label for="password">${t('password')}</label>
  <input id="password" name="password" type="password" autocomplete="current-password" aria-required="true">
  <button type="submit" class="button primary">${t('title')}</button>
</form>
<section aria-labelledby="look-around">
  <h2 id="look-around">${t('look_around')}</h2>
  <p>${t('look_around_lead')}</p>
  <ul class="people">${people(t, state, known)}</ul>
</section>`,
      },
      message ? 401 : 200,
    );
  }

  routes.get('/protocol/openid-connect/auth', async (c) => {
    const asked = c.req.query();
    const isRight =
      asked.client_id === clientId &&
      asked.response_type === 'code' &&
      redirectAddresses.includes(asked.redirect_uri ?? '') &&
      (!asked.code_challenge || readChallenge(asked.code_challenge, asked.code_challenge_method));
    if (!isRight) {
      const t = await pageTexts(c, 'sign-in');
      return showPage(
        c,
        {
          title: t('broken.title'),
          body: html`<h1>${t('broken.title')}</h1>
<p class="lead">${t('broken.lead')}</p>`,
        },
        400,
      );
    }
    setCookie(c, 'INGRESSCOOKIE', crypto.randomUUID(), { path: '/', httpOnly: true });
    return signInPage(c, { asked });
  });

  routes.post('/login-actions/authenticate', async (c) => {
    const form = await readForm(c);
    const redirectUri = form.redirect_uri ?? '';
    const wantsJson = c.req.header('accept')?.includes('application/json') ?? false;
    const member = findByEmail(state.world, form.email ?? '');
    const passed = state.passwords.isRight(member?.handle ?? '', form.password ?? '');
    if (!passed || !member || !redirectAddresses.includes(redirectUri)) {
      const wrong = (await pageTexts(c, 'sign-in'))('wrong');
      if (wantsJson) return c.json({ message: wrong }, 401);
      return signInPage(c, { asked: form, email: form.email, message: wrong });
    }
    const challenge = readChallenge(form.code_challenge, form.code_challenge_method);
    const ticket = { memberName: member.handle, purpose: redirectUri, challenge };
    const code = issueTicket(state.codes, ticket, codeMs);
    const answer = new URLSearchParams(form.state ? { state: form.state, code } : { code });
    const redirect = `${redirectUri}?${answer}`;
    return wantsJson ? c.json({ redirect }) : c.redirect(redirect);
  });

  return routes;
}
