/*
 * Serves the sign-up pages and creates the member at their end. The company search, the
 * eligibility check and the family page are separate entrances; the first two lead to the account
 * page by query parameters, while the family page holds the account form itself. Both account
 * forms post to one handler, which checks the fields, settles the employer and writes the member
 * and password into the shared state. Its answer is a redirect to an app address, which the page's
 * script opens. The markup relies on data attributes and classes that page.js and helper.js look
 * up.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { clientId, prefixes, realm } from '../addresses';
import { refuse } from '../refusal';
import { languageOf, readForm } from '../requests';
import type { State } from '../state/state';
import { employers, findEmployer } from '../world/members/employers';
import { answerInvitation, invitationFor } from '../world/members/family';
import {
  createMember,
  findByEmail,
  findMember,
  isEmailAddress,
  MAX_NAME_LENGTH,
} from '../world/members/member';
import { formId, leadOn } from './forms';
import { type Markup, messageButton, showPage } from './layout';
import { type PageText, pageTexts } from './texts';

const root = `${prefixes.site}/sign-up`;

/**
 * The hidden fields carry the visitor's entrance to the POST handler: `company` an employer's id,
 * `kind` the value `family`, both empty if unknown. `data-send` lets page.js submit the form and
 * write a refusal into the empty alert. The fields have `aria-required` alone, as page.js makes
 * them required at the first press of the button.
 */
function accountForm(t: PageText, fields: { company?: string; kind?: string }): Markup {
  return html`<form method="post" action="${root}/account" data-send class="card">
  ${formId()}
  <input type="hidden" name="company" value="${fields.company ?? ''}">
  <input type="hidden" name="kind" value="${fields.kind ?? ''}">
  <p role="alert" class="alert" hidden></p>
  <label for="first">${t('first_name')}</label>
  <input id="first" name="firstName" autocomplete="given-name" aria-required="true">
  <label for="last">${t('last_name')}</label>
  <input id="last" name="lastName" autocomplete="family-name" aria-required="true">
  <label for="email">${t('email')}</label>
  <input id="email" name="email" type="email" autocomplete="email" autocapitalize="none" aria-required="true">
  <label for="password">${t('password')}</label>
  <input id="password" name="password" type="password" autocomplete="new-password" minlength="8" aria-required="true">
  <button type="submit" class="button primary">${t('create')}</button>
</form>`;
}

/**
 * Links to the login and the sign-up. In the app its own script handles them; elsewhere the button
 * opens the sign-in page.
 */
function otherWays(t: PageText): Markup {
  // helper.js recognises a sign-up page by `data-sign-up`, and finds the link and the login button
  // by `.button-wrapper .vantora-link` and `data-testid`. Renaming any of them here would leave
  // the app without its `openSignup` or `openLogin` message.
  return html`<div class="button-wrapper" data-sign-up>
  <form action="${realm}/protocol/openid-connect/auth">
    <input type="hidden" name="client_id" value="${clientId}">
    <input type="hidden" name="response_type" value="code">
    <input type="hidden" name="redirect_uri" value="vantora://keycloak_authorizer">
    <button type="submit" class="button secondary" data-testid="login-button">${t('have_account')}</button>
  </form>
  <div class="pair">
    <a class="button quiet vantora-link" href="${root}/company-search/">${t('start_over')}</a>
    ${messageButton(t('close'), { event: 'closeSignUp' }, 'quiet')}
  </div>
</div>`;
}

export function signUpRoutes(state: State): Hono {
  const routes = new Hono();

  // The search needs no request: page.js hides the rows matching `data-search` whose text lacks
  // the typed words, and shows `data-none` once no row is left. Each row passes its employer's id
  // on as `company`.
  routes.get('/company-search', async (c) => {
    const t = await pageTexts(c, 'sign-up');
    return showPage(c, {
      title: t('title'),
      body: html`<h1>${t('company.title')}</h1>
<p class="lead">${t('company.lead')}</p>
<label for="company">${t('company.label')}</label>
<input id="company" type="search" data-search=".rows li" autocomplete="organization">
<ul class="rows">${employers.map(
        ({ id, name, trade, staff }) => html`<li><a class="row" href="${root}/?company=${id}">
  <span class="avatar" aria-hidden="true">${name[0]}</span>
  <span><strong>${name}</strong><small>${t(`company.about.${trade}`, { staff: staff.toLocaleString(languageOf(c)) })}</small></span></a></li>`,
      )}</ul>
<div role="status"><p data-none hidden>${t('company.none')} <a href="${root}/eligibility/">${t('company.check')}</a>.</p></div>
<a class="button secondary" href="${root}/family-member/">${t('company.family')}</a>
${otherWays(t)}`,
    });
  });

  // Without a `method` the form is a GET, so the typed address travels in the query to the account
  // page. In a frame, helper.js hands that address to the app instead.
  routes.get('/eligibility', async (c) => {
    const t = await pageTexts(c, 'sign-up');
    return showPage(c, {
      title: t('title'),
      body: html`<h1>${t('eligibility.title')}</h1>
<p class="lead">${t('eligibility.lead')}</p>
<form action="${root}/" class="card">
  <label for="work">${t('eligibility.label')}</label>
  <input id="work" name="work_email" type="email" autocomplete="email" aria-required="true">
  <button type="submit" class="button primary">${t('eligibility.button')}</button>
</form>${otherWays(t)}`,
    });
  });

  // With `kind` set to `family`, the POST handler accepts only an email address that has an
  // invitation.
  routes.get('/family-member', async (c) => {
    const t = await pageTexts(c, 'sign-up');
    return showPage(c, {
      title: t('title'),
      body: html`<h1>${t('family.title')}</h1>
<p class="lead">${t('family.lead')}</p>
${accountForm(t, { kind: 'family' })}${otherWays(t)}`,
    });
  });

  // The address in invitations. On phones with the app it opens there.
  routes.get('/link', (c) => c.redirect(`${root}/${new URL(c.req.url).search}`));

  // A `company` that matches no employer is no error: the page shows the general lead and leaves
  // the hidden field empty.
  routes.get('/', async (c) => {
    const t = await pageTexts(c, 'sign-up');
    const company = findEmployer(c.req.query('company'));
    return showPage(c, {
      title: t('title'),
      body: html`<h1>${t('account.title')}</h1>
<p class="lead">${company ? t('account.lead_company', { company: company.name }) : t('account.lead')}</p>
${accountForm(t, { company: company?.id })}${otherWays(t)}`,
    });
  });

  routes.post('/account', async (c) => {
    const t = await pageTexts(c, 'sign-up');
    const form = await readForm(c);
    const { email = '', password = '' } = form;
    const firstName = form.firstName?.trim() ?? '';
    const lastName = form.lastName?.trim() ?? '';
    // The names are trimmed before this, so one made of spaces counts as missing. The checks run
    // in order and the first that fails throws, so a form with several mistakes shows one message
    // at a time.
    if (!firstName || !lastName || !isEmailAddress(email)) {
      throw refuse(400, t('refused.details'));
    }
    if (Math.max(firstName.length, lastName.length) > MAX_NAME_LENGTH) {
      throw refuse(400, t('refused.name', { most: MAX_NAME_LENGTH }));
    }
    // Repeats the form's `minlength`, which binds only a browser. The password isn't trimmed, so
    // spaces count towards the 8.
    if (password.length < 8) throw refuse(400, t('refused.password'));
    // Nothing is awaited from here until the member is stored, so a second request with the same
    // address can't slip in between.
    if (findByEmail(state.world, email)) {
      throw refuse(400, t('refused.taken'));
    }
    // Looked up for every sign-up, so an invited address joins its family from the ordinary form
    // too.
    const invitation = invitationFor(state.world, email);
    if (form.kind === 'family' && !invitation) throw refuse(400, t('refused.not_invited'));
    const holder = findMember(state.world, invitation?.holderId ?? null);
    // The employer named in the form comes first, then that of the invitation's holder, then the
    // first in the list. If the holder is at A, an empty `company` gives A, which is passed below
    // as undefined, while naming B passes B.
    const employerId = findEmployer(form.company)?.id ?? holder?.employerId ?? employers[0]?.id;
    const id = crypto.randomUUID();
    const member = createMember({
      id,
      email,
      firstName,
      lastName,
      // Whoever was invited joins the family, unless they have named another employer than its own.
      employerId: employerId === holder?.employerId ? undefined : employerId,
    });
    // The password is kept apart from the member, under the same id.
    state.world.members.push(member);
    answerInvitation(state.world, member);
    state.passwords.set(id, password);
    return leadOn(c, { redirect: 'vantora://mirel_sign_up_end' });
  });

  return routes;
}
