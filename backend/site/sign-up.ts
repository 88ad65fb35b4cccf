import { Hono } from 'hono';
import { html } from 'hono/html';
import { clientId, prefixes, realm } from '../addresses';
import { refuse } from '../refusal';
import { readForm } from '../requests';
import type { State } from '../state/state';
import { employers, findEmployer } from '../world/members/employers';
import { acceptInvitation, invitationFor } from '../world/members/family';
import { createMember, findByEmail, isEmailAddress } from '../world/members/member';
import { type Markup, messageButton, showPage } from './layout';

const root = `${prefixes.site}/sign-up`;

function accountForm(fields: { company?: string; kind?: string }): Markup {
  return html`<form method="post" action="${root}/account" data-send class="card">
  <input type="hidden" name="company" value="${fields.company ?? ''}">
  <input type="hidden" name="kind" value="${fields.kind ?? ''}">
  <p role="alert" class="alert" hidden></p>
  <label for="first">First name</label>
  <input id="first" name="firstName" autocomplete="given-name" required>
  <label for="last">Last name</label>
  <input id="last" name="lastName" autocomplete="family-name" required>
  <label for="email">E-mail</label>
  <input id="email" name="email" type="email" autocomplete="email" autocapitalize="none" required>
  <label for="password">Password, at least 8 characters</label>
  <input id="password" name="password" type="password" autocomplete="new-password" minlength="8" required>
  <button type="submit" class="button primary">Create my account</button>
</form>`;
}

/**
 * Inside the app the two controls are taken over by the script that the app brings; without it the
 * button leads to the sign-in page in place.
 */
function otherWays(): Markup {
  return html`<div class="button-wrapper" data-sign-up>
  <form action="${realm}/protocol/openid-connect/auth">
    <input type="hidden" name="client_id" value="${clientId}">
    <input type="hidden" name="response_type" value="code">
    <input type="hidden" name="redirect_uri" value="vantora://keycloak_authorizer">
    <button type="submit" class="button secondary" data-testid="login-button">I already have an account</button>
  </form>
  <div class="pair">
    <a class="button quiet vantora-link" href="${root}/company-search/">Start over</a>
    ${messageButton('Close', { event: 'closeSignUp' }, 'quiet')}
  </div>
</div>`;
}

export function signUpRoutes(state: State): Hono {
  const routes = new Hono();

  routes.get('/company-search', (c) =>
    showPage(c, {
      title: 'Sign up',
      body: html`<h1>Where do you work?</h1>
<p class="lead">Kestova comes with your job. Find your employer and bring your trainers.</p>
<label for="company">Company</label>
<input id="company" type="search" data-search=".rows li" autocomplete="organization">
<ul class="rows">${employers.map(
        ({ id, name, about }) => html`<li><a class="row" href="${root}/?company=${id}">
  <span class="avatar" aria-hidden="true">${name[0]}</span>
  <span><strong>${name}</strong><small>${about}</small></span></a></li>`,
      )}</ul>
<p data-none hidden>Not there yet. <a href="${root}/eligibility/">Check with your work e-mail</a>.</p>
${otherWays()}`,
    }),
  );

  routes.get('/eligibility', (c) =>
    showPage(c, {
      title: 'Are you in?',
      body: html`<h1>Let’s see if you’re in</h1>
<p class="lead">Your work e-mail tells us whether your employer offers Kestova.</p>
<form action="${root}/" class="card">
  <label for="work">Work e-mail</label>
  <input id="work" name="work_email" type="email" autocomplete="email" required>
  <button type="submit" class="button primary">Check</button>
</form>${otherWays()}`,
    }),
  );

  routes.get('/family-member', (c) =>
    showPage(c, {
      title: 'Join your family',
      body: html`<h1>Your family is waiting</h1>
<p class="lead">Somebody close to you shares their Kestova with you. Make an account and choose your own plan.</p>
${accountForm({ kind: 'family' })}${otherWays()}`,
    }),
  );

  // The address in invitations; on phones with the app it opens there instead.
  routes.get('/link', (c) => c.redirect(`${root}/${new URL(c.req.url).search}`));

  routes.get('/', (c) => {
    const company = findEmployer(c.req.query('company'));
    return showPage(c, {
      title: 'Sign up',
      body: html`<h1>Make it yours</h1>
<p class="lead">${company ? `${company.name} offers Kestova to its people.` : 'Your employer offers Kestova.'} One account, every gym in your plan.</p>
${accountForm({ company: company?.id ?? employers[0]?.id })}${otherWays()}`,
    });
  });

  routes.post('/account', async (c) => {
    const form = await readForm(c);
    const { firstName = '', lastName = '', email = '', password = '' } = form;
    if (!firstName.trim() || !lastName.trim() || !isEmailAddress(email)) {
      throw refuse(400, 'Tell us your name and an e-mail address that reaches you.');
    }
    if (password.length < 8) throw refuse(400, 'Choose a password of at least 8 characters.');
    if (findByEmail(state.world, email)) {
      throw refuse(400, 'There is an account with this e-mail address. Sign in instead.');
    }
    const isFamily = form.kind === 'family';
    if (isFamily && !invitationFor(state.world, email)) {
      throw refuse(400, 'Use the e-mail address that your invitation was sent to.');
    }
    const id = crypto.randomUUID();
    const member = createMember({
      id,
      email,
      firstName: firstName.trim(),
      lastName: lastName.trim(),
      employerId: isFamily ? undefined : findEmployer(form.company)?.id,
    });
    state.world.members.push(member);
    if (isFamily) acceptInvitation(state.world, member);
    state.passwords.set(id, password);
    return c.json({ redirect: 'vantora://mirel_sign_up_end' });
  });

  return routes;
}
