/*
 * Serves the registration form behind a sealed link and records when a member has filled it in.
 * GET and POST both go through registrationPage, and only POST passes answers. Depending on the
 * seal, the answers and the member's requirements, it shows an expired notice, the form or a done
 * page.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { readForm } from '../../requests';
import { showPage } from '../../site/layout';
import { type PageText, pageTexts } from '../../site/texts';
import type { State } from '../../state/state';
import { fillInForm, requirementsOf } from '../../world/attendance/forms';
import { findPartner } from '../../world/catalogue/partners';
import { fullName } from '../../world/members/member';
import { REGISTRATION_PATH, sealOf } from './registration-link';

/**
 * A name needs one character that isn't a space. A phone number may start with a plus and needs 6
 * to 15 digits, with spaces, brackets or hyphens before any of them: 600123456 passes with nine
 * digits, 12345 fails with five.
 */
const FIELDS = [
  { name: 'name', type: 'text', autocomplete: 'name', isValid: /\S/ },
  { name: 'phone', type: 'tel', autocomplete: 'tel', isValid: /^\+?(?:[ ()-]*\d){6,15}\s*$/ },
];

type Answers = Partial<Record<string, string>>;

/**
 * The fault is the name of the failing field and selects its message. Earlier answers are put back
 * into the inputs so that the member needn't retype them.
 */
function form(t: PageText, partner: string, answers: Answers, fault?: string) {
  return html`<h1>${t('title', { partner })}</h1>
<p class="lead">${t('lead')}</p>
<form method="post">
${FIELDS.map(
  ({ name, type, autocomplete }) => html`<label for="${name}">${t(`${name}.label`)}</label>
<input id="${name}" name="${name}" type="${type}" autocomplete="${autocomplete}" value="${answers[name]}" maxlength="120" required>`,
)}
${fault && html`<p role="alert" class="alert">${t(`${fault}.fault`)}</p>`}
<button type="submit" class="button primary">${t('send')}</button>
</form>
<p><small>${t('note')}</small></p>`;
}

async function registrationPage(state: State, c: Context, answers?: Answers) {
  const t = await pageTexts(c, 'registration');
  const { world } = state;
  const partner = findPartner(c.req.param('partner') ?? '');
  // The link holds no member id, so the seal is recomputed for each member until one matches. The
  // signing key is random for each process, so a link made before a restart shows the expired
  // page.
  const member =
    partner && world.members.find((one) => sealOf(one, partner) === c.req.param('seal'));
  if (!partner || !member) {
    const body = html`<h1>${t('expired.title')}</h1><p class="lead">${t('expired.lead')}</p>`;
    return showPage(c, { title: t('expired.title'), body }, 404);
  }

  // A missing field is tested as an empty string and fails. Only the first failing field is
  // reported.
  const fault = answers && FIELDS.find(({ name, isValid }) => !isValid.test(answers[name] ?? ''));
  // This must come before the requirements check: valid answers then meet the requirement and the
  // same request shows the done page. The answers serve only for validation; just the member and
  // the partner are passed on.
  if (answers && !fault) fillInForm(world, member, partner.id);
  if (requirementsOf(world, member, partner) === 'REQUIREMENTS_NEEDED') {
    const body = form(t, partner.name, answers ?? { name: fullName(member) }, fault?.name);
    // A rejected submission returns 400 with the form, while a first visit returns 200.
    return showPage(c, { title: partner.name, body }, fault ? 400 : 200);
  }
  const body = html`<h1>${t('done.title')}</h1>
<p class="lead">${t('done.lead', { partner: partner.name })}</p>
<a class="button primary" href="vantora://home">${t('done.button')}</a>`;
  return showPage(c, { title: partner.name, body });
}

/** A page in place of a partner's own form. */
export function registrationRoutes(state: State): Hono {
  const path = `${REGISTRATION_PATH}/:partner/:seal`;
  return new Hono()
    .get(path, (c) => registrationPage(state, c))
    .post(path, async (c) => registrationPage(state, c, await readForm(c)));
}
