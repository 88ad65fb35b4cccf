/*
 * Draws the page of a single plan, from its price and nearest places down to the checkout, and the
 * confirmation after buying. The checkout shows a note, the reason for a refusal or a summary with
 * a form. That form sends the plan's id to the page's handler, which leads on to the confirmation
 * if the plan was accepted.
 */
import { html } from 'hono/html';
import { distanceText } from '../../features/base';
import { pictures } from '../../pictures/names';
import { losesClasses } from '../../world/attendance/booking-status';
import { now } from '../../world/clock';
import { DAY } from '../../world/local-time';
import { includedIn } from '../../world/members/offers';
import {
  type CurrentPlan,
  planOf,
  priceFor,
  trialDaysFor,
  whyNoChoice,
} from '../../world/members/subscription';
import type { Plan } from '../../world/plans';
import { type Markup, messageButton } from '../layout';
import { dayText, type Visit } from '../member-page';
import { COVERS } from './catalogue';
import { nextChange } from './own-plan';
import { areaOf, figures, locationBar, money, planForm, priceLine, whyNoPlans } from './pieces';

function nearest(visit: Visit, plan: Plan): Markup {
  // Takes the first four in the order that `includedIn` gives them.
  const hits = includedIn(visit.world, plan, areaOf(visit)).facilities.slice(0, 4);
  return html`<div id="nearest" data-follows>${
    hits.length === 0
      ? html`<p class="lead">${visit.t('none_near')}</p>`
      : html`<ul class="rows">${hits.map(
          ({ partner, metres }) => html`<li class="row">
  <img src="${partner.logo}" alt="" width="44" height="44">
  <div><strong>${partner.name}</strong><small>${distanceText(visit, metres)}</small></div>
</li>`,
        )}</ul>`
  }</div>`;
}

function checkout(visit: Visit, plan: Plan): Markup {
  const { world, member, t, why } = visit;
  const own = planOf(world, member);
  // Tested before the reasons for a refusal, so a member always reads that this is their plan.
  if (own?.plan === plan) return html`<p class="note">${t('have_it')}</p>`;
  const reason = whyNoChoice(world, member);
  // A holder also gets the button for what the plan needs first, such as paying.
  if (reason) return html`<p class="note">${why(reason)}</p>${own && nextChange(visit, own)}`;

  const price = priceFor(member.eligibility, plan);
  const days = trialDaysFor(member, plan);
  // Compares the plans' list prices, not what this member pays.
  const isSmaller = own !== null && plan.price < own.plan.price;
  // A smaller plan waits for the renewal. The object describes that future change for the check of
  // booked classes and is null otherwise.
  const downgrade = isSmaller ? { planId: plan.id, at: own.renewsAt } : null;
  // The keys are text keys, and the order is that of the summary. With a trial of 7 days, today
  // costs 0 and the first payment falls 7 days from now. Someone with a plan also pays 0 today,
  // and a new member without a trial pays the full price.
  const lines = {
    monthly: money(visit, price),
    today: money(visit, days || own ? 0 : price),
    ...(days > 0 && { first_payment: dayText(visit, now(world) + days * DAY) }),
    ...(own && { starts: dayText(visit, downgrade?.at ?? now(world)) }),
  };
  // Having a plan comes first, so a change is never labelled as a trial.
  const label = own ? 'change' : days ? 'start_trial' : 'start';
  return html`<h2>${t('summary')}</h2>
<dl class="card">${Object.entries(lines).map(([name, value]) => html`<div><dt>${t(name)}</dt><dd>${value}</dd></div>`)}</dl>
${losesClasses(world, member, { downgrade }) && html`<p class="lead">${t('change.classes', { plan: plan.name })}</p>`}
<div class="foot">
  ${planForm(visit, t(label, { plan: plan.name, days }), { fields: { plan: plan.id } })}
  <small>${t('demo')}</small>
</div>`;
}

export function purchase(visit: Visit, plan: Plan): Markup {
  const { t } = visit;
  // A member who can't buy still sees the plan and its places. The note comes first and the
  // checkout is left out.
  const noPlans = whyNoPlans(visit);
  return html`${noPlans}
<section class="plan" style="--plan:${plan.color}">
  <img src="${COVERS[plan.id]}" alt="" width="780" height="488">
  <div class="inside">
    <h1>${plan.name}</h1>
    <p class="promise">${t(`promise.${plan.id}`)}</p>
    ${priceLine(visit, plan)}
    ${figures(visit, plan)}
  </div>
</section>
<h2>${t('nearest')}</h2>
${locationBar(visit)}
${nearest(visit, plan)}
${!noPlans && checkout(visit, plan)}`;
}

export function bought(visit: Visit, own: CurrentPlan, plan: Plan): Markup {
  const { id, query, t } = visit;
  // Holds the scheduled downgrade if the plan just chosen isn't the current one. A member on Peak
  // who picks the cheaper Flow keeps Peak for now and reads the date of the move.
  const later = own.plan !== plan && own.downgrade;
  // Only the link carries this, and only after a first purchase.
  const flow = query.first ? '&flow=firstPurchase' : '';
  // The purchase screen gets the order in a message. Elsewhere the page follows a link.
  const onward =
    id === 'purchase_details_v2'
      ? messageButton(t('bought.go'), { type: 'goBack' })
      : html`<a class="button primary" href="vantora://home?initialRoute=Explore${flow}">${t('bought.go')}</a>`;
  return html`<div class="bought" data-order="${own.orderId}">
  <img src="${pictures.badge('party')}" alt="" width="160" height="160">
  <h1>${t(later ? 'bought.later_title' : 'bought.title')}</h1>
  <p class="lead">${later ? t('bought.later', { plan: plan.name, date: dayText(visit, later.at) }) : t('bought.now', { plan: plan.name })}</p>
  ${onward}
</div>`;
}
