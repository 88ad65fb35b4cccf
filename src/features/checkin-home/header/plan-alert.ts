/*
 * Turns the member's plan conditions into at most one alert, made of text keys, values, tracking
 * parameters and perhaps a button. The function planAlertOf picks the case by status in a fixed
 * order, and a builder for that case picks the wording by the type of the eligibility. In each
 * builder a family member gets a message without a button. Nothing is translated, sent or opened
 * here; the header does that with the result.
 */
import type { ActionTokenParams } from '@/session/identity';
import { fieldsOf } from '@/shell/helpers';
import type { ScheduledDowngradeQuery, UserConditionsQuery } from './documents.generated';

type User = NonNullable<UserConditionsQuery['user']>;
type Conditions = NonNullable<NonNullable<User['orders']>[number]['conditions']>;
type Eligibility = NonNullable<User['membership']>['eligibility'] | undefined;
type Values = Record<string, unknown>;

export interface AlertButton {
  label: string;
  hint?: string;
  event: string;
  /** The page of the account that the button opens. */
  page: string | ActionTokenParams;
}

/**
 * A message about the member's plan; its texts are keys. Without `message` nothing shows, but the
 * view is still tracked.
 */
interface PlanAlert {
  message?: string;
  values?: Values;
  hidesIcon?: boolean;
  button?: AlertButton;
  viewEvent?: string;
  /** Parameters of the events for the view and the button. */
  params: Values;
}

const base = {
  journey: 'engagement',
  step: 'home',
  screen: 'checkin_walkin',
  label: 'checkin_walkin',
};
/**
 * A missing eligibility counts as not family, so suspension and planChange then give the message
 * with the button. The pause builder tests for a missing one before it asks this.
 */
const isFamily = (eligibility: Eligibility) => eligibility?.eligibilityType === 'FAMILY_MEMBER';

/**
 * The parameters are complete here and don't build on base, because the journey is home and the
 * other fields carry the tab's name.
 */
function suspension(eligibility: Eligibility): PlanAlert {
  const tab = 'checkin_attendance';
  const shared = {
    hidesIcon: true,
    viewEvent: 'PV_modal_home_order_suspended',
    params: { journey: 'home', step: tab, feature: tab, screen: tab, label: tab },
  };
  if (isFamily(eligibility)) {
    return { ...shared, message: 'alert_plan.family_member.suspended_by_payment_failure.message' };
  }
  return {
    ...shared,
    message: 'alert_plan.suspended_by_payment_failure.message',
    button: {
      label: 'alert_plan.suspended_by_payment_failure.action',
      event: 'pay_now_home_order_suspended',
      page: { url_id: 'pay_now', origin: 'app-notification-banner' },
    },
  };
}

/**
 * The order of the checks matters, as the type is judged before cancelAllowRevert. A NON_EMPLOYEE
 * gets the button even when that flag is false, and a FAMILY_MEMBER gets none even when it is
 * true. For the remaining types, such as ASSOCIATE, the flag decides between a plain message and
 * one with a button.
 */
function cancellation(conditions: Conditions, eligibility: Eligibility): PlanAlert {
  const type = eligibility?.eligibilityType;
  const date = conditions.cancelExecutionDate;
  const hint = 'accessibility.checkin_tab.stop_button_link_hint';
  const stop = { event: 'undo_it_banner_scheduled_cancellation', page: 'undo_cancel_subscription' };
  // Adds what all cancellation alerts share. The one date is given under four names, so a text can
  // use any of them. Keys are passed without their common start: fes.stop_cancellation becomes
  // alert_plan.fes.stop_cancellation. Without a button argument the field stays undefined and the
  // header draws none.
  const alert = (message: string, button?: Pick<AlertButton, 'label' | 'hint'>): PlanAlert => ({
    message: `alert_plan.${message}`,
    values: { executionDate: date, next_date: date, cancelExecutionDate: date, endDate: date },
    button: button && { ...stop, ...button, label: `alert_plan.${button.label}` },
    viewEvent: 'modal_undo_scheduled_cancellation_alert',
    params: {
      ...base,
      feature: 'cancel_subscription',
      has_active_pause: false,
      has_free_trial: false,
      free_trial_expiry_date: null,
      has_schedulled_cancellation: true,
      subscription_will_be_canceled_at: conditions.formattedCancelExecutionDate,
      campaing_id: type === 'NON_EMPLOYEE' ? eligibility?.nesCampaignId : null,
    },
  });

  if (type === 'FORMER_EMPLOYEE_ASSOCIATE') {
    return alert('fes.cancellation_will_be_canceled', { label: 'fes.stop_cancellation', hint });
  }
  if (type === 'NON_EMPLOYEE') {
    return alert('nes.cancellation_will_be_canceled', { label: 'nes.stop_cancellation' });
  }
  if (isFamily(eligibility)) return alert('cancellation_scheduled.family_member.message');
  if (!conditions.cancelAllowRevert)
    return alert('cancellation_scheduled.no_revert_allowed.message');
  const undo = 'cancellation_scheduled.undo_cancellation';
  return alert(`${undo}.message`, { label: `${undo}.action`, hint });
}

/**
 * The keys are the very status values, so pause can look up its texts directly. The entries own
 * and family are only the start of a key, to which pause adds .message or .action.
 */
const pauses = {
  PAUSE_SCHEDULED: {
    viewEvent: 'modal_resume_scheduled_pause_alert',
    own: 'alert_plan.pause_scheduled.eligible',
    family: 'alert_plan.pause_scheduled.family_member.eligible',
    hint: 'accessibility.checkin_tab.resume_button_link_hint',
  },
  PAUSED: {
    viewEvent: 'modal_paused_subscription_resume',
    own: 'alert_plan.paused.eligible',
    family: 'alert_plan.paused.family_member',
    hint: undefined,
  },
};

function pause(
  status: keyof typeof pauses,
  conditions: Conditions,
  eligibility: Eligibility,
): PlanAlert {
  const { viewEvent, own, family, hint } = pauses[status];
  const shared = {
    viewEvent,
    values: { pauseStartDate: conditions.pauseStartDate, pauseEndDate: conditions.pauseEndDate },
    params: {
      ...base,
      feature: 'pause_subscription',
      scheduled_pause_start_date: conditions.formattedPauseStartDate,
      scheduled_pause_end_date: conditions.formattedPauseEndDate,
    },
  };
  // Without an eligibility there is no telling which wording fits, so only the view's event and
  // parameters go back: the view is tracked and nothing is drawn.
  if (!eligibility) return shared;
  if (isFamily(eligibility)) return { ...shared, message: `${family}.message` };
  // The press has the same event for a scheduled pause and a running one; only their view events
  // differ.
  const event = 'click_modal_paused_subscription_resume';
  return {
    ...shared,
    message: `${own}.message`,
    button: { label: `${own}.action`, hint, event, page: 'resume_subscription' },
  };
}

/**
 * Serves both sources of a downgrade, which is why the values for the text come from the caller.
 * There is no viewEvent, so only the press on the button is tracked.
 */
function planChange(values: Values, eligibility: Eligibility): PlanAlert {
  const shared = { values, params: { category: 'home' } };
  if (isFamily(eligibility)) {
    return { ...shared, message: 'membership.family_member.downgrade_scheduled.disclaimer.label' };
  }
  return {
    ...shared,
    message: 'membership.downgrade_scheduled.disclaimer.label',
    button: {
      label: 'membership.downgrade_scheduled.disclaimer.action',
      event: 'home_undo_downgrade_clicked',
      page: 'plan_management_menu',
    },
  };
}

/** The most urgent message about the member's plan. */
export function planAlertOf(
  user: User | null | undefined,
  downgrade: ScheduledDowngradeQuery['scheduledDowngrade'] | undefined,
  enableSuspended: boolean,
): PlanAlert | undefined {
  // Only the first order is looked at. Without a user, an order or its conditions there is no
  // alert, even if a downgrade was passed.
  const conditions = user?.orders?.[0]?.conditions;
  if (!conditions) return undefined;
  const eligibility = user.membership?.eligibility;
  const { status, actionType } = conditions;

  // FRAUD ends the search, so not even a queried downgrade shows. Any other suspension that isn't
  // a payment failure, or any at all with the flag off, falls through. It matches no status below,
  // so only a queried downgrade can still give an alert.
  if (status === 'SUSPENDED') {
    if (actionType === 'FRAUD') return undefined;
    if (enableSuspended && actionType === 'PAYMENT_FAIL') return suspension(eligibility);
  }
  if (status === 'CANCELLATION_SCHEDULED') return cancellation(conditions, eligibility);
  if (status === 'PAUSE_SCHEDULED' || status === 'PAUSED')
    return pause(status, conditions, eligibility);
  // Comes after cancellation and pause, so those hide a downgrade. It comes before the status
  // check, so the queried downgrade's own parameters win over the values from the conditions.
  if (downgrade) return planChange(fieldsOf(downgrade.label.params), eligibility);
  // Reached only without a queried downgrade. The status alone isn't enough: with no execution
  // date there is no alert.
  if (status !== 'DOWNGRADE_SCHEDULED' || !conditions.downgradeExecutionDate) return undefined;
  const billingDate = conditions.formattedDowngradeExecutionDate;
  return planChange({ planName: user.planInformation?.title, billingDate }, eligibility);
}
