/*
 * Builds pages that put one question with a single button, and lists them in a table by page id.
 * Showing a page and pressing its button use the same test of whether the plan still needs the
 * answer. The button's handler returns the query for the next view, and that query picks the
 * closing text.
 */
import { html } from 'hono/html';
import type { Member } from '../world/members/member';
import {
  type CurrentPlan,
  isLocked,
  payNow,
  planOf,
  renewalWithoutPause,
  resumePlan,
  undoCancellation,
} from '../world/members/subscription';
import { done, type Outcome } from '../world/outcome';
import type { World } from '../world/world';
import { actionForm, dayText, type MemberPage, type Refusal } from './member-page';

/** Changes the world when the button is pressed. The claim itself is removed in any case. */
type Settle = (world: World, member: Member) => Outcome<unknown, Refusal>;

/** A question about the plan is open only while the plan needs the answer. */
type Need = (plan: CurrentPlan) => boolean;

/**
 * Without `need` the question stays open. With it, a member without a plan is asked only if a
 * claim with this page's id is pending.
 */
function notice(name: string, settle?: Settle, need?: Need): MemberPage {
  function isNeeded(world: World, member: Member) {
    const plan = planOf(world, member);
    return !need || (plan !== null && need(plan));
  }
  return {
    texts: 'notices',
    show(visit) {
      const { world, member, id, t, query } = visit;
      const title = t(`${name}.title`);
      // After the button has counted, the text is `done`. A question that was settled elsewhere
      // shows `none`.
      const end = query.done ? 'done' : 'none';
      const isOpen = isNeeded(world, member) || member.claim?.claim_flow_type === id;
      const plan = planOf(world, member);
      const date = plan ? dayText(visit, renewalWithoutPause(world, plan)) : '';
      const body =
        query.done || !isOpen
          ? html`<h1>${t('done')}</h1><p class="lead">${t(`${name}.${end}`)}</p>
<a class="button primary" href="vantora://home">${t('back_to_app')}</a>`
          : html`<h1>${title}</h1><p class="lead">${t(`${name}.text`, { date })}</p>
${actionForm(visit, t(`${name}.button`), { isFinal: need !== undefined })}`;
      return { title, body };
    },
    act({ world, member, id }) {
      // It may have been settled since, in another tab or in the app.
      const next: Record<string, string> = isNeeded(world, member) ? { done: '1' } : {};
      // Runs after the test above, because a settle that clears what `need` reads would otherwise
      // make a good answer look like a late one.
      const settled = settle?.(world, member);
      // A refusal returns before the claim is cleared, so the question stays open.
      if (settled?.ok === false) return { refusal: settled.reason };
      // Compares with the id visited, so of the two ids that share the payment page, each clears
      // just its own claim.
      if (member.claim?.claim_flow_type === id) member.claim = null;
      return { next };
    },
  };
}

/**
 * Payable means not locked and either suspended or with a payment due.
 */
const payment = notice(
  'pay_now',
  payNow,
  (plan) => !isLocked(plan) && (plan.suspension !== null || plan.paymentDue),
);

/** The identity server's pages with a single question, by their id. */
export const notices: Record<string, MemberPage> = {
  account_billing_address: notice('account_billing_address'),
  account_settings: notice('account_settings'),
  pay_now: payment,
  bpux_claim_002: payment,
  resume_subscription: notice('resume_subscription', resumePlan, ({ pause }) => pause !== null),
  undo_cancel_subscription: notice(
    'undo_cancel_subscription',
    undoCancellation,
    ({ cancellation }) => cancellation?.canBeUndone === true,
  ),
  phone_number_campaign: notice('phone_number_campaign'),
  data_privacy_claim: notice('data_privacy_claim'),
  usage_statement: notice('usage_statement', (_, member) => {
    member.usageStatement.hasUsageStatement = true;
    return done(null);
  }),
  kestova_ai_activation_flow: notice('assistant'),
  migration: notice('migration'),
  confirm_email: notice('confirm_email'),
  verify_email: notice('confirm_email'),
  'verify-email': notice('confirm_email'),
  inform_email: notice('inform_email'),
  'inform-email': notice('inform_email'),
};
