/*
 * Opens pages by action token and carries out the forms on them. Both ways in, actionPage and the
 * POST route, go through findVisit, which turns a key into a member, a page and a Visit. Showing
 * ends in the page's show. A form ends in its act, which gives either a refusal or the query of
 * the next step, reached with the same key.
 */
import { type Context, Hono } from 'hono';
import { realm } from '../addresses';
import { findActionToken } from '../identity/tickets';
import { refuse } from '../refusal';
import { languageOf, readForm } from '../requests';
import type { State } from '../state/state';
import { HOUR } from '../world/local-time';
import { findByHandle } from '../world/members/member';
import { CHECKOUT_PAGE, checkoutPage } from './checkout';
import { expiredPage } from './failure';
import { familyPage } from './family';
import { leadOn } from './forms';
import { showPage } from './layout';
import type { MemberPage, Visit } from './member-page';
import { notices } from './notices';
import { plansPage } from './plans/page';
import { termsPages } from './terms';
import { pageTexts } from './texts';

/**
 * How long a page of the plan catalogue can be used. It is the first screen of some members, and
 * stays open as long as the app.
 */
const OPEN_FOR = 24 * HOUR;

/**
 * Several ids share one page object, which can tell them apart by visit.id.
 */
const pages = new Map<string, MemberPage>(
  Object.entries({
    ...notices,
    ...termsPages,
    [CHECKOUT_PAGE]: checkoutPage,
    family_member: familyPage,
    family_member_home: familyPage,
    plan_management: plansPage,
    plan_management_menu: plansPage,
    plan_management_partner_coverage: plansPage,
    plan_management_kestova_plus_recommendation: plansPage,
    purchase_details_v2: plansPage,
  }),
);

export const isActionId = (id: string) => pages.has(id);

/**
 * A purpose such as "plan_management?planId=x" gives the id "plan_management" and asked with
 * planId=x; without a question mark, asked is empty. The result is undefined if the ticket, the
 * member or the page isn't found.
 */
async function findVisit(state: State, c: Context, key: string) {
  const ticket = findActionToken(state, key);
  const member = ticket && findByHandle(state.world, ticket.memberName);
  const [id = '', asked] = ticket?.purpose.split('?') ?? [];
  const page = pages.get(id);
  if (!member || !page) return undefined;
  // Changed only after the checks above, so a failed lookup extends nothing. Each page shown and
  // each form sent moves the end to OPEN_FOR from that moment.
  ticket.isShown = true;
  ticket.expires = Date.now() + OPEN_FOR;
  const visit: Visit = {
    world: state.world,
    member,
    id,
    key,
    asked: new URLSearchParams(asked),
    query: c.req.query(),
    language: languageOf(c),
    t: await pageTexts(c, page.texts),
    why: await pageTexts(c, 'refusals'),
    // The key comes last, so that no query can replace it: step({ remove: '7' }) ends in
    // "?remove=7&key=…", and step() carries the key alone.
    step: (query) =>
      `${realm}/login-actions/action-token?${new URLSearchParams({ ...query, key })}`,
  };
  return { page, visit };
}

/** Shows the page for which an action token was issued. */
export async function actionPage(state: State, c: Context, key: string) {
  const found = await findVisit(state, c, key);
  if (found) return showPage(c, found.page.show(found.visit));
  return expiredPage(c, 400);
}

/** The requests that the buttons of these pages send. */
export function actionRoutes(state: State): Hono {
  const routes = new Hono();
  routes.post('/actions', async (c) => {
    const form = await readForm(c);
    const found = await findVisit(state, c, form.key ?? '');
    if (!found) throw refuse(400, (await pageTexts(c, 'notices'))('expired.text'));
    const outcome = found.page.act(found.visit, form);
    if ('refusal' in outcome) throw refuse(400, found.visit.why(outcome.refusal));
    return leadOn(c, { replace: found.visit.step(outcome.next) });
  });
  return routes;
}
