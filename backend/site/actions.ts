import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { prefixes } from '../addresses';
import { findActionToken } from '../identity/tickets';
import { refuse } from '../refusal';
import { readForm } from '../requests';
import type { State, Ticket } from '../state/state';
import { findByHandle } from '../world/members/member';
import { choosePlan, type PlanRefusal, planOf, priceFor } from '../world/members/subscription';
import { currency, findPlan, type Plan, plans, priceText } from '../world/plans';
import { type Markup, messageButton, showPage } from './layout';
import { notices } from './notices';

const planPages = [
  'plan_management',
  'plan_management_menu',
  'plan_management_partner_coverage',
  'purchase_details_v2',
];

const refusals: Record<PlanRefusal, string> = {
  'unknown-plan': 'There is no such plan.',
  'not-eligible': 'Plans come with an employer that offers Kestova. Add yours first.',
  'no-plan': 'You have no plan at the moment.',
  'plan-paused': 'Your plan is paused. Resume it first.',
  'plan-suspended': 'Your plan is suspended. Settle the open payment first.',
  'plan-ending': 'Your plan is ending. Choose a new one once it has.',
  'not-scheduled': 'There is nothing to undo: your plan goes on as it is.',
  'not-allowed': 'This cannot be changed here. Our help centre will sort it out with you.',
  'bad-period': 'Choose another length for the pause.',
};

export function isActionId(id: string): boolean {
  return planPages.includes(id) || Object.hasOwn(notices, id);
}

function actionForm(key: string, button: string, fields: Record<string, string> = {}): Markup {
  return html`<form method="post" action="${prefixes.site}/actions" data-send>
  <input type="hidden" name="key" value="${key}">
  ${Object.entries(fields).map(([name, value]) => html`<input type="hidden" name="${name}" value="${value}">`)}
  <p role="alert" class="alert" hidden></p>
  <button type="submit" class="button primary">${button}</button>
</form>`;
}

function catalogue(key: string, eligibility: string, ownPlanId?: string): Markup {
  return html`<div data-plan-page>
<h1>${ownPlanId ? 'Your plan' : 'Find your plan'}</h1>
<p class="lead">One plan, every partner in it. Change or leave whenever you like.</p>
<ul class="plans">${plans.map(
    (plan) => html`<li class="card">
  <span class="swatch" style="background:${plan.color}"></span>
  <h2>${plan.name}</h2>
  <p>${plan.promise}</p>
  <p class="price"><strong>${priceText(priceFor(eligibility, plan))}</strong> a month</p>
  ${
    plan.id === ownPlanId
      ? html`<p class="tag">Your plan</p>`
      : html`<a class="button secondary" href="?key=${encodeURIComponent(key)}&plan=${plan.id}">See ${plan.name}</a>`
  }
</li>`,
  )}</ul></div>`;
}

function purchase(key: string, eligibility: string, plan: Plan): Markup {
  const price = priceText(priceFor(eligibility, plan));
  return html`<div data-plan-page>
<h1>${plan.name}</h1>
<p class="lead">${plan.promise}.</p>
<dl class="card">
  <div><dt>Every month</dt><dd>${price}</dd></div>
  <div><dt>Today</dt><dd>${price}</dd></div>
  <div><dt>Paid in</dt><dd>${currency.id}</dd></div>
</dl>
${actionForm(key, `Start ${plan.name}`, { plan: plan.id })}
${messageButton('Not now', { type: 'goBack' }, 'quiet')}</div>`;
}

function bought(orderId: string, plan: Plan, from: string): Markup {
  return html`<div data-plan-page data-order="${orderId}">
<h1>You’re in</h1>
<p class="lead">${plan.name} is yours from ${from}. Your first class is a few taps away.</p>
${messageButton('Find something to do', { type: 'goBack' })}</div>`;
}

/** The page behind an action token; `ticket` is missing when the token has run out. */
export function actionPage(state: State, c: Context, key: string, ticket?: Ticket) {
  const member = ticket && findByHandle(state.world, ticket.memberName);
  if (!member) {
    return showPage(
      c,
      {
        title: 'Link expired',
        body: html`<h1>This link has expired</h1>
<p class="lead">Open the page from the app once more.</p>`,
      },
      400,
    );
  }
  const [id = '', query] = ticket.purpose.split('?');
  const notice = notices[id];
  if (notice && c.req.query('done')) {
    return showPage(c, {
      title: notice.title,
      body: html`<h1>All set</h1><p class="lead">${notice.done}</p>
<a class="button primary" href="vantora://home">Back to the app</a>`,
    });
  }
  if (notice) {
    return showPage(c, {
      title: notice.title,
      body: html`<h1>${notice.title}</h1><p class="lead">${notice.text}</p>
${actionForm(key, notice.button)}`,
    });
  }

  const own = planOf(state.world, member);
  const wanted = c.req.query('plan') ?? new URLSearchParams(query).get('planId') ?? '';
  const plan = findPlan(wanted);
  if (plan && own && [own.planId, own.downgrade?.planId].includes(plan.id)) {
    const from = own.planId === plan.id ? 'today' : 'your next payment';
    return showPage(c, { title: plan.name, body: bought(own.orderId, plan, from) });
  }
  const { eligibility } = member;
  const body = plan ? purchase(key, eligibility, plan) : catalogue(key, eligibility, own?.planId);
  return showPage(c, { title: plan?.name ?? 'Plans', body });
}

/** What the buttons of these pages do. */
export function actionRoutes(state: State): Hono {
  const routes = new Hono();
  routes.post('/actions', async (c) => {
    const form = await readForm(c);
    const key = form.key ?? '';
    const ticket = findActionToken(state, key);
    const member = ticket && findByHandle(state.world, ticket.memberName);
    if (!member) throw refuse(400, 'This page has expired. Open it from the app once more.');
    const page = `${prefixes.identity}/auth/realms/master/login-actions/action-token?key=${key}`;
    if (form.plan) {
      const chosen = choosePlan(state.world, member, form.plan);
      if (!chosen.ok) throw refuse(400, refusals[chosen.reason]);
      return c.json({ location: `${page}&plan=${form.plan}` });
    }
    const id = ticket.purpose.split('?')[0] ?? '';
    const settled = notices[id]?.settle?.(state.world, member);
    if (settled?.ok === false) throw refuse(400, refusals[settled.reason]);
    if (member.claim?.claim_flow_type === id) member.claim = null;
    return c.json({ location: `${page}&done=1` });
  });
  return routes;
}
