/*
 * Holds the parts that the plan pages share: icons, prices, figures, the location bar and the form
 * that carries a mark of the plan. The query is turned into one search area, which the figures and
 * the list of nearest places both use, so they count the same surroundings.
 */
import { createHash } from 'node:crypto';
import { html, raw } from 'hono/html';
import { distanceText } from '../../features/base';
import { allowanceOf } from '../../world/attendance/limits';
import { type Area, includedIn } from '../../world/members/offers';
import { hasAppsOnly, mayBuyPlan, priceFor, trialDaysFor } from '../../world/members/subscription';
import { type Plan, priceText } from '../../world/plans';
import { boundsOf, isPosition } from '../../world/town/geo';
import type { Markup } from '../layout';
import { actionForm, type FormOptions, type Visit } from '../member-page';

/**
 * In metres. A radius in the query counts only if it is one of these.
 */
const RADII = [2000, 5000, 10_000, 25_000];
/**
 * Has to be one of the radii above, or the select would have no option marked as chosen.
 */
const USUAL_RADIUS = 5000;

/**
 * `raw` keeps the template from escaping the tags. The paths are constants of this module.
 */
const icon = (path: string) =>
  raw(
    `<svg viewBox="0 0 24 24" width="24" height="24" aria-hidden="true" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`,
  );

export const icons = {
  back: icon('M19 12H5m6-6-6 6 6 6'),
  person: icon('M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8Zm-7 8a7.4 7.4 0 0 1 14 0'),
  pin: icon('M12 21s7-6 7-11a7 7 0 0 0-14 0c0 5 7 11 7 11Zm0-9a2 2 0 1 0 0-4 2 2 0 0 0 0 4Z'),
};

/** Tells one state of the member's plan from another. */
export const planMark = ({ member }: Visit) =>
  createHash('sha256').update(JSON.stringify(member.subscription)).digest('base64url');

/** A form that counts for the plan as it was when the member read the page. */
export const planForm = (visit: Visit, button: string, options: FormOptions): Markup =>
  actionForm(visit, button, {
    ...options,
    fields: { ...options.fields, seen: planMark(visit) },
    isFinal: true,
  });

export const money = ({ language }: Visit, amount: number) => priceText(amount, language);

/** The area of the member's search, which the page's script gets from the app. */
export function areaOf({ query }: Visit): Area {
  // Bounds win over a position, and the radius is then not used.
  const bounds = boundsOf(query.bounds?.split(','));
  if (bounds) return { bounds };
  // `48.1,11.5` becomes two numbers. A missing half becomes NaN, so it can't pass for a
  // coordinate.
  const [latitude = NaN, longitude = NaN] = (query.near ?? '').split(',').map(Number);
  const near = { latitude, longitude };
  // Compares as text: `10000` is found, while `7000` or no radius at all gives 5000.
  const radius = RADII.find((known) => String(known) === query.radius) ?? USUAL_RADIUS;
  // Without a valid position `near` is left out, and the radius remains.
  return { radius, ...(isPosition(near) && { near }) };
}

/** Tells members who can't choose any plan. */
export function whyNoPlans({ member, t }: Visit): Markup | undefined {
  // Undefined means that the member may buy, so callers use the result both as a note and as a
  // test.
  if (mayBuyPlan(member)) return undefined;
  return html`<p class="note">${t(hasAppsOnly(member) ? 'apps_only' : 'not_eligible')}</p>`;
}

export function locationBar(visit: Visit): Markup {
  const { t } = visit;
  return html`<div class="where" role="group" aria-label="${t('location')}" data-where>
  <button type="button" data-post='{"type":"changeLocation"}'>${icons.pin}<span data-place>${t('choose_location')}</span></button>
  <select aria-label="${t('radius')}" data-radius>${RADII.map(
    (metres) =>
      html`<option value="${metres}" ${metres === USUAL_RADIUS ? 'selected' : ''}>${distanceText(visit, metres)}</option>`,
  )}</select>
</div>`;
}

export function priceLine(visit: Visit, plan: Plan): Markup {
  const { member, t } = visit;
  const days = trialDaysFor(member, plan);
  // The price depends on the member's eligibility, so two members can see different amounts for
  // one plan.
  return html`<p class="price"><strong>${money(visit, priceFor(member.eligibility, plan))}</strong> ${t('a_month')}
${days > 0 && html`<span class="tag">${t('trial', { days })}</span>`}</p>`;
}

export function figures(visit: Visit, plan: Plan): Markup {
  const { facilities, apps } = includedIn(visit.world, plan, areaOf(visit));
  // The keys double as text keys for the labels. A plan without an allowance of a kind has
  // undefined there.
  const counts = {
    places_near: facilities.length,
    apps: apps.length,
    premium: allowanceOf(plan.id, 'premium')?.visits,
    private: allowanceOf(plan.id, 'private')?.visits,
  };
  // Undefined drops the row, but a count of 0 is still shown. The plan's id keeps the element ids
  // apart when several cards share a page.
  return html`<dl id="figures-${plan.id}" data-follows>${Object.entries(counts).map(
    ([name, count]) =>
      count !== undefined && html`<div><dt>${visit.t(name)}</dt><dd>${count}</dd></div>`,
  )}</dl>`;
}
