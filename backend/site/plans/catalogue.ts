/*
 * Draws the list of plans, with the member's own plan or a partner's name in the heading. The
 * page's address can name partners or a plan, which decides the plan that comes first and is
 * tagged. Cards are then sorted around that choice, and each links to the step for its plan.
 */
import { html } from 'hono/html';
import { pictures } from '../../pictures/names';
import { cheapestPlanFor, findIncluded } from '../../world/members/offers';
import { hasAppsOnly, planOf, whyNoChoice } from '../../world/members/subscription';
import { findPlan, type Plan, type PlanId, planIncludes, plans } from '../../world/plans';
import type { Markup } from '../layout';
import type { Visit } from '../member-page';
import { ownPlan } from './own-plan';
import { figures, locationBar, priceLine, whyNoPlans } from './pieces';

/**
 * Typed by `PlanId`, so a new plan doesn't compile without a picture. The page of a single plan
 * uses these too.
 */
export const COVERS: Record<PlanId, string> = {
  'plan-stride': pictures.cover('treadmill', 2),
  'plan-flow': pictures.cover('yoga', 3),
  'plan-peak': pictures.cover('boxing', 3),
  'plan-summit': pictures.cover('pool', 1),
};

/**
 * One parameter of the address holds a whole query string, so it is parsed a second time:
 * `searchParams=plan_id%3Dplan-flow` gives `plan_id` as `plan-flow`.
 */
export const searchOf = ({ asked }: Visit) => new URLSearchParams(asked.get('searchParams') ?? '');

/**
 * `lacks` is the name of a partner that the plan leaves out. It replaces the promise and drops the
 * picture and figures.
 */
function card(visit: Visit, plan: Plan, { tag, lacks }: { tag?: string; lacks?: string }): Markup {
  const { t, step } = visit;
  return html`<li class="plan ${tag ? 'picked' : ''}" style="--plan:${plan.color}">
  ${lacks ? '' : html`<img src="${COVERS[plan.id]}" alt="" width="780" height="488" loading="lazy">`}
  ${tag && html`<span class="tag flag">${tag}</span>`}
  <div class="inside">
    <h2>${plan.name}</h2>
    <p class="promise">${lacks ? t('not_included', { partner: lacks }) : t(`promise.${plan.id}`)}</p>
    ${priceLine(visit, plan)}
    ${lacks ? '' : figures(visit, plan)}
    <a class="button ${tag ? 'primary' : 'secondary'}" href="${step({ plan: plan.id })}">${t('see', { plan: plan.name })}</a>
  </div>
</li>`;
}

/**
 * The first plan on the page: the cheapest that includes the partner, or else the one that a link
 * names.
 */
function bestFit(visit: Visit, partnerId: string | undefined): Plan | undefined {
  const search = searchOf(visit);
  // A partner in the page's own address outranks the list, where `a,b` stands for two partners.
  const looked = partnerId ? [partnerId] : (search.get('partner_ids')?.split(',') ?? []);
  const isRecommendation = visit.id.endsWith('_recommendation');
  const named = search.get('plan_id') ?? (isRecommendation ? 'plan-peak' : '');
  // The named plan counts only if the partners lead to no plan.
  return cheapestPlanFor(looked) ?? findPlan(named);
}

export function catalogue(visit: Visit): Markup {
  const { world, member, asked, id, t } = visit;
  const partner = findIncluded(asked.get('partner_id') ?? '');
  const own = planOf(world, member);
  const best = bestFit(visit, partner?.id);
  // Without a partner this is undefined for each plan, so no card reads as lacking something.
  const lacks = (plan: Plan) => partner && !planIncludes(plan.id, partner.minimumPlanId);
  // The best fit gets 0, plans without the partner get 2 and the rest 1. The sort is stable, so
  // equal ranks keep the order of `plans`.
  const rank = (plan: Plan) => (plan === best ? 0 : lacks(plan) ? 2 : 1);
  const noPlans = whyNoPlans(visit);
  const mayChoose = whyNoChoice(world, member) === null;
  // Others may have a plan one day, and can look at them all.
  const seesOnlyChoices = (own && !partner) || hasAppsOnly(member);
  // The filter also makes a new array, so the sort below leaves the shared `plans` as it is. A
  // holder's own plan is left out here because the heading shows it.
  const listed = plans.filter((plan) => !seesOnlyChoices || (mayChoose && plan !== own?.plan));

  function heading() {
    // Comes before the own plan, so a holder who asks about a partner sees the comparison.
    if (partner && best) {
      return html`<h1>${t('title_coverage', { partner: partner.name })}</h1>
<p class="lead">${t('lead_coverage', { plan: best.name })}</p>`;
    }
    if (own)
      return html`<h1>${t('title_own')}</h1>${ownPlan(visit, own)}${mayChoose && html`<h2>${t('other_plans')}</h2>`}`;
    const title = id.endsWith('_recommendation') ? 'title_recommended' : 'title';
    return html`<h1>${t(title)}</h1><p class="lead">${t('lead')}</p>`;
  }

  function tagOf(plan: Plan) {
    // Tested first, so a plan that is both owned and the best fit is tagged as the member's own,
    // though it still ranks first.
    if (plan === own?.plan) return t('yours');
    return plan === best ? t('recommended') : undefined;
  }

  const isHome = id === 'plan_management' && !own && !searchOf(visit).has('has_go_back');
  return html`${heading()}
${noPlans}
${isHome && !noPlans && html`<a class="button secondary" href="vantora://explore">${t('explore')}</a>`}
${listed.length > 0 && locationBar(visit)}
<ul class="plans">${listed
    .sort((a, b) => rank(a) - rank(b))
    .map((plan) =>
      card(visit, plan, { tag: tagOf(plan), lacks: lacks(plan) ? partner?.name : undefined }),
    )}</ul>`;
}
