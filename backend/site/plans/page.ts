/*
 * Joins the views of plans into one page with several steps. The query picks the step when the
 * page is shown: confirmation, cancellation, a single plan or else the list. A submitted form is
 * first compared with the present plan, then carried out, and the handler returns the query for
 * the step that follows.
 */
import { html } from 'hono/html';
import { choosePlan, planOf } from '../../world/members/subscription';
import { findPlan } from '../../world/plans';
import { brand, type Markup, type Page } from '../layout';
import type { MemberPage, Visit } from '../member-page';
import { catalogue, searchOf } from './catalogue';
import { cancellation, changes, isOffered } from './own-plan';
import { icons, planMark } from './pieces';
import { bought, purchase } from './purchase';

/** A close or back button, because the app shows these pages without a header. */
function wayOut(visit: Visit): Markup {
  const { id, t } = visit;
  if (id === 'plan_management_menu') {
    return html`<a class="round" href="vantora://home" aria-label="${t('back_to_app')}">${icons.back}</a>`;
  }
  // Just the presence of `has_go_back` counts, whatever its value.
  if (id === 'plan_management' && !searchOf(visit).has('has_go_back')) {
    return html`${brand}<a class="round last" href="vantora://profile" aria-label="${t('profile')}">${icons.person}</a>`;
  }
  return html`<button type="button" class="round" data-post='{"type":"goBack"}' aria-label="${t('back')}">${icons.back}</button>`;
}

function stepOf(visit: Visit): Page {
  const { world, member, asked, query, step, t } = visit;
  const own = planOf(world, member);
  const back = html`<a class="round" data-back href="${step()}" aria-label="${t('back')}">${icons.back}</a>`;
  const paid = findPlan(query.bought ?? '');
  // Confirms a plan only if the member has it or is due to move to it, so an address that names
  // another plan falls through to the next steps.
  if (own && paid && [own.planId, own.downgrade?.planId].includes(paid.id)) {
    return { title: paid.name, body: bought(visit, own, paid) };
  }
  // Once the plan is cancelled this no longer holds, and the same address shows the list.
  if (own && query.cancel && isOffered(visit, own, 'cancel')) {
    return { title: own.plan.name, header: back, body: cancellation(visit, own) };
  }
  // A plan picked on the page outranks the one in its address. Only the picked one gets a link
  // back to the list.
  const plan = findPlan(query.plan ?? asked.get('planId') ?? '');
  if (plan) {
    return {
      title: plan.name,
      header: query.plan ? back : wayOut(visit),
      body: purchase(visit, plan),
    };
  }
  return { title: t('title_own'), header: wayOut(visit), body: catalogue(visit) };
}

/** The pages for comparing, buying and changing plans. */
export const plansPage: MemberPage = {
  texts: 'plans',
  show: (visit) => ({ ...stepOf(visit), extras: 'plans' }),
  act(visit, { change = '', plan = '', seen }) {
    const { world, member } = visit;
    const own = planOf(world, member);
    // A form without `seen` skips this comparison and depends on the next test alone.
    const isOld = seen && seen !== planMark(visit);
    // Another tab or the app has changed the plan since. The member first sees what this would do now.
    if (isOld || (change && !(own && isOffered(visit, own, change)))) {
      return { next: { ...(plan && { plan }) } };
    }
    // Read before the change, which may give the member a first subscription.
    const isFirst = !member.subscription;
    // A form for buying has an empty `change`, which finds no function and so leads to
    // `choosePlan`.
    const outcome = changes.get(change)?.(world, member) ?? choosePlan(world, member, plan);
    if (!outcome.ok) return { refusal: outcome.reason };
    const done = plan ? 'bought' : 'changed';
    // A first purchase of Flow gives `bought` as `plan-flow` and `first` as `1`.
    return { next: { [done]: plan || '1', ...(isFirst && { first: '1' }) } };
  },
};
