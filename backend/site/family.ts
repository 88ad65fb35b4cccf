/*
 * Lets a member see, invite and remove the people on their family places. The query picks the
 * view: remove asks for confirmation, anything else shows the list. Both forms arrive at the same
 * act, where the field remove tells them apart. Its result travels as changed to the next step,
 * where overview marks what is new.
 */
import { html } from 'hono/html';
import { familyOf, inviteToFamily, removeFromFamily } from '../world/members/family';
import { fullName } from '../world/members/member';
import { planOf } from '../world/members/subscription';
import { actionForm, type MemberPage, type Visit } from './member-page';

/**
 * Brings relatives and open invitations into one shape, relatives first, so that the list and the
 * removal can treat them alike.
 */
function peopleOf({ world, member, t }: Visit) {
  const { members, invitations } = familyOf(world, member);
  return [
    ...members.map((relative) => {
      const own = planOf(world, relative);
      const state = own ? t('with_plan', { plan: own.plan.name }) : t('without_plan');
      // Decides which warning is shown before removal. A suspended plan counts as not running, and
      // so does an invitation.
      const runsOn = own !== null && !own.suspension;
      return { id: relative.id, name: fullName(relative), state, runsOn };
    }),
    ...invitations.map(({ id, name, email }) => ({
      id,
      name,
      state: t('invited', { email }),
      runsOn: false,
    })),
  ];
}

/**
 * The form is sent with novalidate and aria-required only informs screen readers, so empty fields
 * do reach act.
 */
function invitation(visit: Visit) {
  const { t } = visit;
  const inputs = html`<label for="name">${t('name')}</label>
<input id="name" name="name" autocomplete="off" aria-required="true">
<label for="email">${t('email')}</label>
<input id="email" name="email" type="email" autocomplete="off" aria-required="true">`;
  return html`<section class="card"><h2>${t('invite_title')}</h2>
${actionForm(visit, t('invite'), { inputs })}</section>`;
}

function overview(visit: Visit) {
  const { world, member, t, step, query } = visit;
  // With 5 places of which 2 are free, the tag shows 3 of 5 as taken.
  const { invitations, places, free } = familyOf(world, member);
  // If changed is the id of an open invitation, the note that it was sent is the result. Any other
  // value, as after a removal, marks the count of places instead.
  const isSent = invitations.some(({ id }) => id === query.changed);
  if (places === 0) return html`<p class="lead">${t('no_places')}</p>`;
  return html`<p class="lead">${t('lead')}</p>
${isSent && html`<p class="note" data-result>${t('sent')}</p>`}
<p><span class="tag" ${query.changed && !isSent && 'data-result'}>${t('places', { taken: places - free, places })}</span></p>
<ul class="rows">${peopleOf(visit).map(
    ({ id, name, state }) => html`<li class="row">
  <span class="avatar" aria-hidden="true">${[...name][0]?.toUpperCase()}</span>
  <div><strong>${name}</strong><small>${state}</small></div>
  <a class="button quiet" href="${step({ remove: id })}" aria-label="${t('remove_name', { name })}">${t('remove')}</a>
</li>`,
  )}</ul>
${free > 0 ? invitation(visit) : html`<p class="lead">${t('full')}</p>`}`;
}

export const familyPage: MemberPage = {
  texts: 'family',
  show(visit) {
    const { t, step, query } = visit;
    // Looked up only among this member's own people. An id that is unknown or already removed
    // falls back to the list.
    const leaving = peopleOf(visit).find(({ id }) => id === query.remove);
    const body = leaving
      ? html`<h1>${t('remove_title', { name: leaving.name })}</h1><p class="lead">${t(leaving.runsOn ? 'remove_text' : 'remove_free')}</p>
${actionForm(visit, t('remove'), { fields: { remove: leaving.id }, isFinal: true })}
<a class="button quiet" data-back href="${step()}">${t('keep')}</a>`
      : html`<h1>${t('title')}</h1>${overview(visit)}
<a class="button quiet" href="vantora://home">${t('back_to_app')}</a>`;
    return { title: t('title'), body };
  },
  act({ world, member }, { remove, name = '', email = '' }) {
    const outcome = remove
      ? removeFromFamily(world, member, remove)
      : inviteToFamily(world, member, { name, email });
    // Where nobody is found, they have left since or have accepted the invitation. The page shows which.
    if (!outcome.ok && outcome.reason !== 'not-found') return { refusal: outcome.reason };
    // Without an id, as when nobody was found, "1" still tells the overview that something was
    // done.
    return { next: { changed: (outcome.ok && outcome.value?.id) || '1' } };
  },
};
