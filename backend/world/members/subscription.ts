import { endLostBookings, losesClasses } from '../attendance/booking-status';
import { now } from '../clock';
import { DAY } from '../local-time';
import { done, type Outcome, refused } from '../outcome';
import { findPlan, type Plan, type PlanId } from '../plans';
import type { World } from '../world';
import type { Member } from './member';
import type { PlanStatus, Subscription } from './types';

const BILLING_PERIOD = 30 * DAY;
const FAMILY_SURCHARGE = 1.2;
const MAX_PAUSE_DAYS = 90;

/** A subscription in its present state, without changes that have taken effect. */
export interface CurrentPlan extends Subscription {
  plan: Plan;
  status: PlanStatus;
  /** Whether the member can check in and book with it. */
  isUsable: boolean;
  inTrial: boolean;
  renewsAt: number;
}

/** Paid time stands still during a pause: what is due after its start comes later by its length. */
function postponed(due: number, pause: Subscription['pause']): number {
  return pause && due > pause.from ? due + pause.until - pause.from : due;
}

/** The changes that end a pause at this time. Only what has passed of it postpones anything then. */
function endOfPause({ pause, paidFrom }: Subscription, at: number) {
  if (!pause) return {};
  const end = Math.min(Math.max(at, pause.from), pause.until);
  return { pause: null, paidFrom: paidFrom + end - pause.from };
}

function settled(subscription: Subscription, at: number): Subscription {
  const { downgrade, pause } = subscription;
  return {
    ...subscription,
    ...(pause && pause.until <= at && endOfPause(subscription, at)),
    ...(downgrade && downgrade.at <= at && { planId: downgrade.planId, downgrade: null }),
  };
}

/** The free days come before the first paid period. */
function renewalAfter({ paidFrom, pause }: Subscription, at: number): number {
  const paidTime = (pause ? Math.min(at, pause.from) : at) - paidFrom;
  const periods = Math.max(0, Math.floor(paidTime / BILLING_PERIOD) + 1);
  return postponed(paidFrom + periods * BILLING_PERIOD, pause);
}

function statusOf(
  { cancellation, suspension, pause, downgrade }: Subscription,
  at: number,
): PlanStatus {
  if (cancellation && cancellation.at <= at) return 'CANCELED';
  if (suspension) return 'SUSPENDED';
  if (pause && pause.from <= at) return 'PAUSED';
  if (cancellation) return 'CANCELLATION_SCHEDULED';
  if (pause) return 'PAUSE_SCHEDULED';
  return downgrade ? 'DOWNGRADE_SCHEDULED' : 'ACTIVE';
}

/** The member's last order, also if it has ended. */
export function orderOf(world: World, member: Member, at = now(world)): CurrentPlan | null {
  const subscription = member.subscription && settled(member.subscription, at);
  const plan = subscription && findPlan(subscription.planId);
  if (!subscription || !plan) return null;
  const status = statusOf(subscription, at);
  const { cancellation } = subscription;
  return {
    ...subscription,
    cancellation: cancellation && {
      ...cancellation,
      canBeUndone: cancellation.canBeUndone && isEntitled(member),
    },
    plan,
    status,
    isUsable: status !== 'CANCELED' && status !== 'SUSPENDED' && status !== 'PAUSED',
    inTrial: at < postponed(subscription.paidFrom, subscription.pause),
    renewsAt: renewalAfter(subscription, at),
  };
}

/** The member's plan, which may be paused or suspended. */
export function planOf(world: World, member: Member, at = now(world)): CurrentPlan | null {
  const order = orderOf(world, member, at);
  return order?.status === 'CANCELED' ? null : order;
}

export function repurchasablePlan(world: World, member: Member): Plan | null {
  const order = orderOf(world, member);
  return order?.status === 'CANCELED' && mayBuyPlan(member) ? order.plan : null;
}

export function priceFor(eligibility: string, plan: Plan): number {
  const factor = eligibility === 'FAMILY_MEMBER' ? FAMILY_SURCHARGE : 1;
  return Math.round(plan.price * factor * 100) / 100;
}

const TRIAL_DAYS: Partial<Record<PlanId, number>> = { 'plan-stride': 7, 'plan-flow': 7 };

/** The free days of a plan. Only a member's first plan has some, and only if they can buy it. */
export function trialDaysFor(member: Member, plan: Plan): number {
  return member.subscription || !mayBuyPlan(member) ? 0 : (TRIAL_DAYS[plan.id] ?? 0);
}

const newOrderId = () => `order-${crypto.randomUUID().slice(0, 8)}`;

export function newSubscription(planId: PlanId, paidFrom: number, orderId: string): Subscription {
  return {
    orderId,
    planId,
    paidFrom,
    cancellation: null,
    pause: null,
    downgrade: null,
    suspension: null,
    paymentDue: false,
  };
}

function amend(
  world: World,
  member: Member,
  changes: Partial<Subscription>,
): Outcome<CurrentPlan, 'no-plan'> {
  if (member.subscription) {
    endLostBookings(world, member);
    const next = { ...settled(member.subscription, now(world)), ...changes };
    // A smaller plan begins with the next payment, which a pause moves.
    if (next.downgrade) {
      next.downgrade = { ...next.downgrade, at: renewalAfter(next, now(world)) };
    }
    member.subscription = next;
  }
  const order = orderOf(world, member);
  return order ? done(order) : refused('no-plan');
}

type PlanRefusal =
  | 'unknown-plan'
  | 'not-eligible'
  | 'no-plan'
  | 'plan-paused'
  | 'plan-suspended'
  | 'plan-ending'
  | 'not-allowed'
  | 'bad-period';

/** Who has wellness apps only has them from the employer, and there is no plan to choose or manage. */
export const hasAppsOnly = ({ claims }: Member) => claims.client_type === 'NUTRITION_EXCLUSIVE';

/** Whether somebody offers the membership to the member. */
const isEntitled = ({ employerId, formerEmployerId, campaignId }: Member) =>
  Boolean(employerId || formerEmployerId || campaignId);

/** Whether the member can choose a plan. Nobody else is offered one. */
export const mayBuyPlan = (member: Member) => isEntitled(member) && !hasAppsOnly(member);

/** Why the member can't choose another plan now; null if they can. */
export function whyNoChoice(world: World, member: Member) {
  if (!mayBuyPlan(member)) return 'not-eligible';
  const current = planOf(world, member);
  if (current && isLocked(current)) return 'not-allowed';
  if (current?.status === 'SUSPENDED') return 'plan-suspended';
  if (current?.status === 'PAUSED') return 'plan-paused';
  return current?.cancellation?.canBeUndone === false ? 'plan-ending' : null;
}

type PlanOutcome = Outcome<CurrentPlan, PlanRefusal>;

/**
 * Buys or changes a plan. A more expensive plan starts at once, a cheaper one when the paid time
 * ends. Choosing the present plan revokes a scheduled change or cancellation.
 */
export function choosePlan(world: World, member: Member, planId: string): PlanOutcome {
  const plan = findPlan(planId);
  if (!plan) return refused('unknown-plan');
  const reason = whyNoChoice(world, member);
  if (reason) return refused(reason);
  const current = planOf(world, member);
  if (!current) {
    const paidFrom = now(world) + trialDaysFor(member, plan) * DAY;
    endLostBookings(world, member);
    member.subscription = newSubscription(plan.id, paidFrom, newOrderId());
    return amend(world, member, {});
  }
  const change =
    plan.price < current.plan.price
      ? { downgrade: { planId: plan.id, at: current.renewsAt } }
      : {
          planId: plan.id,
          downgrade: null,
          ...(plan !== current.plan && { orderId: newOrderId() }),
        };
  return amend(world, member, { ...change, cancellation: null });
}

/** Nothing can be changed about a plan that was suspended for fraud. */
export const isLocked = ({ suspension }: Subscription) => suspension?.reason === 'FRAUD';

/** Whether the member can pause or cancel the plan. Who has apps only could never choose it again. */
export const mayStop = (member: Member, plan: Subscription) =>
  !hasAppsOnly(member) && !isLocked(plan);

export function undoDowngrade(world: World, member: Member): PlanOutcome {
  if (!planOf(world, member)) return refused('no-plan');
  return amend(world, member, { downgrade: null });
}

/** The next renewal if no pause goes on. */
export function renewalWithoutPause(world: World, current: CurrentPlan): number {
  const at = now(world);
  return renewalAfter({ ...current, ...endOfPause(current, at) }, at);
}

/** How the plan ends if it is cancelled now: with its paid time; without a payment at once. */
export function cancellationOf(world: World, current: CurrentPlan, canBeUndone = true) {
  const { pause, downgrade, suspension } = current;
  const at = suspension ? now(world) : renewalWithoutPause(world, current);
  return { at, canBeUndone, pause, downgrade };
}

/** Ends the plan. A pause ends too, so that the member has what is left of the paid time. */
export function endPlan(
  world: World,
  member: Member,
  { canBeUndone }: { canBeUndone: boolean },
): PlanOutcome {
  const current = planOf(world, member);
  if (!current) return refused('no-plan');
  const cancellation = cancellationOf(world, current, canBeUndone);
  const unpaused = endOfPause(current, now(world));
  return amend(world, member, { ...unpaused, cancellation, downgrade: null });
}

/**
 * Has an ending plan go on as it was. What is left of a pause does too, unless the member has booked
 * classes for that time meanwhile.
 */
export function continuePlan(world: World, member: Member): PlanOutcome {
  const current = planOf(world, member);
  if (!current) return refused('no-plan');
  if (!current.cancellation) return done(current);
  const { pause, downgrade } = current.cancellation;
  const rest = pause && { ...pause, from: Math.max(pause.from, now(world)) };
  const isPaused = rest && rest.from < rest.until && !losesClasses(world, member, { pause: rest });
  return amend(world, member, {
    cancellation: null,
    ...(isPaused && { pause: rest }),
    ...(downgrade && { downgrade }),
  });
}

export function cancelPlan(world: World, member: Member): PlanOutcome {
  const current = planOf(world, member);
  if (current && !mayStop(member, current)) return refused('not-allowed');
  return current?.cancellation ? done(current) : endPlan(world, member, { canBeUndone: true });
}

export function undoCancellation(world: World, member: Member): PlanOutcome {
  const isFinal = planOf(world, member)?.cancellation?.canBeUndone === false;
  return isFinal ? refused('not-allowed') : continuePlan(world, member);
}

export function pausePlan(
  world: World,
  member: Member,
  days: number,
  startsInDays = 0,
): PlanOutcome {
  const current = planOf(world, member);
  if (!current) return refused('no-plan');
  const isDayCount = (n: number) => Number.isInteger(n) && n >= 0 && n <= MAX_PAUSE_DAYS;
  if (days < 1 || !isDayCount(days) || !isDayCount(startsInDays)) return refused('bad-period');
  if (!mayStop(member, current)) return refused('not-allowed');
  if (current.status === 'SUSPENDED') return refused('plan-suspended');
  if (current.pause) return done(current);
  if (current.cancellation) return refused('plan-ending');
  const from = now(world) + startsInDays * DAY;
  return amend(world, member, { pause: { from, until: from + days * DAY } });
}

/** Ends a pause, or revokes a scheduled one. */
export function resumePlan(world: World, member: Member): PlanOutcome {
  const current = planOf(world, member);
  if (!current) return refused('no-plan');
  return amend(world, member, endOfPause(current, now(world)));
}

export function payNow(world: World, member: Member): PlanOutcome {
  const current = planOf(world, member);
  if (!current) return refused('no-plan');
  if (isLocked(current)) return refused('not-allowed');
  return amend(world, member, { suspension: null, paymentDue: false });
}
