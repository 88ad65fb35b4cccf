/*
 * Decides which changes suit the current state of a plan, and draws the member's own plan and the
 * question before cancelling. Each status has at most one main change, and cancelling is judged
 * apart from it. The page's handler uses the same `isOffered` as the buttons, so what is shown and
 * what is accepted follow one rule. A button sends a key of `changes`, which leads to the function
 * that does the work.
 */
import { html } from 'hono/html';
import { losesClasses } from '../../world/attendance/booking-status';
import { now } from '../../world/clock';
import { DAY } from '../../world/local-time';
import type { Member } from '../../world/members/member';
import {
  type CurrentPlan,
  cancellationOf,
  cancelPlan,
  isLocked,
  mayStop,
  pausePlan,
  payNow,
  renewalWithoutPause,
  resumePlan,
  undoCancellation,
  undoDowngrade,
} from '../../world/members/subscription';
import type { PlanStatus } from '../../world/members/types';
import type { World } from '../../world/world';
import type { Markup } from '../layout';
import { dayText, type Visit } from '../member-page';
import { planForm, priceLine } from './pieces';

/**
 * The pause itself, the payment date shown and the check for booked classes all use this number,
 * so they agree.
 */
const PAUSE_DAYS = 30;

/**
 * A Map knows just these keys, whereas a plain object would also answer to a name such as
 * `constructor`.
 */
export const changes = new Map(
  Object.entries({
    pause: (world: World, member: Member) => pausePlan(world, member, PAUSE_DAYS),
    resume: resumePlan,
    pay: payNow,
    keep: undoCancellation,
    stay: undoDowngrade,
    cancel: cancelPlan,
  }),
);

/** What the page offers for each state of a plan, and the date that it mentions. */
const states: Record<PlanStatus, { change?: string; day(own: CurrentPlan): number | undefined }> = {
  ACTIVE: { change: 'pause', day: (own) => own.renewsAt },
  CANCELED: { day: (own) => own.cancellation?.at },
  CANCELLATION_SCHEDULED: { change: 'keep', day: (own) => own.cancellation?.at },
  PAUSED: { change: 'resume', day: (own) => own.pause?.until },
  PAUSE_SCHEDULED: { change: 'resume', day: (own) => own.pause?.from },
  SUSPENDED: { change: 'pay', day: (own) => own.renewsAt },
  DOWNGRADE_SCHEDULED: { change: 'stay', day: (own) => own.downgrade?.at },
};

/** Whether the page offers a change to the plan as it is now. It makes no others. */
export function isOffered({ member }: Visit, own: CurrentPlan, change: string): boolean {
  // Without a cancellation the comparison is with undefined, so the plan passes. Only a
  // cancellation that is explicitly final blocks every change.
  if (isLocked(own) || own.cancellation?.canBeUndone === false) return false;
  // Cancelling doesn't depend on the status, so a paused plan can offer both this and `resume`.
  // One that is already cancelled doesn't offer it again.
  if (change === 'cancel') return !own.cancellation && mayStop(member, own);
  // An active plan allows `pause` and refuses `resume`. A status without a change matches no name,
  // so it allows nothing here.
  return change === states[own.status].change && (change !== 'pause' || mayStop(member, own));
}

/** Whether pausing now would take booked classes from the member. */
function pauseTakesClasses({ world, member }: Visit): boolean {
  const from = now(world);
  // Asks about a pause that is only supposed, before the member decides.
  return losesClasses(world, member, { pause: { from, until: from + PAUSE_DAYS * DAY } });
}

/** The button for what the plan needs next, and what that means. */
export function nextChange(visit: Visit, own: CurrentPlan): Markup {
  const { world, t } = visit;
  const { change } = states[own.status];
  // Gives empty markup, so callers can insert the result without a test of their own.
  if (!change || !isOffered(visit, own, change)) return html``;
  // A pause moves the payment by its full length: a renewal on 10 May is shown as 9 June.
  return html`
  ${change === 'pause' && html`<p class="promise">${t('pause.payment', { date: dayText(visit, own.renewsAt + PAUSE_DAYS * DAY) })}</p>`}
  ${change === 'pause' && pauseTakesClasses(visit) && html`<p class="promise">${t('pause.classes')}</p>`}
  ${change === 'resume' && html`<p class="promise">${t('resume.payment', { date: dayText(visit, renewalWithoutPause(world, own)) })}</p>`}
  ${planForm(visit, t(`do.${change}`), { fields: { change }, kind: 'secondary' })}`;
}

export function ownPlan(visit: Visit, own: CurrentPlan): Markup {
  const { t, why, step, query } = visit;
  // Falls back to the renewal when the field for this status is empty.
  const date = dayText(visit, states[own.status].day(own) ?? own.renewsAt);
  // A locked plan shows the refusal in place of its status and date.
  const state = isLocked(own) ? why('not-allowed') : t(`status.${own.status}`, { date });
  return html`<section class="plan" style="--plan:${own.plan.color}"><div class="inside">
  <h2>${own.plan.name}</h2>
  <p class="promise" ${query.changed && 'data-result'}>${state}</p>
  ${priceLine(visit, own.plan)}
  ${nextChange(visit, own)}
  ${isOffered(visit, own, 'cancel') && html`<a class="button quiet" href="${step({ cancel: '1' })}">${t('do.cancel')}</a>`}
</div></section>`;
}

export function cancellation(visit: Visit, own: CurrentPlan): Markup {
  const { world, member, t, step } = visit;
  // The end that cancelling now would bring. It is needed for the text and for the check of booked
  // classes.
  const end = cancellationOf(world, own);
  // A suspended plan ends at once, so neither a date nor the classes are mentioned.
  const consequences = own.suspension
    ? [t('cancel.at_once')]
    : [
        t('cancel.text', { date: dayText(visit, end.at) }),
        ...(losesClasses(world, member, { cancellation: end }) ? [t('cancel.classes')] : []),
      ];
  return html`<h1>${t('cancel.title', { plan: own.plan.name })}</h1>
${consequences.map((text) => html`<p class="lead">${text}</p>`)}
${planForm(visit, t('do.cancel'), { fields: { change: 'cancel' } })}
<a class="button quiet" data-back href="${step()}">${t('do.keep')}</a>`;
}
