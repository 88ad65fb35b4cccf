/*
 * Checks planAlertOf with a table of eligibility type, changed conditions, expected part of the
 * message key and expected page of the button. The helper userWith fills in an active plan with
 * one order, and each row overrides only the fields it is about. No queried downgrade is passed,
 * so the DOWNGRADE_SCHEDULED row tests the path through the conditions.
 */
import type { UserConditionsQuery } from './documents.generated';
import { planAlertOf } from './plan-alert';

type User = NonNullable<UserConditionsQuery['user']>;
type Conditions = NonNullable<NonNullable<User['orders']>[number]['conditions']>;
type Who = NonNullable<NonNullable<User['membership']>['eligibility']>['eligibilityType'];

function userWith(eligibilityType: Who, changes: Partial<Conditions>): User {
  // The downgrade date is set for all rows, yet the first row expects no message: with status
  // ACTIVE the date alone must not raise an alert. The changes are spread last so that a row can
  // replace any default.
  const conditions: Conditions = {
    __typename: 'OrderConditions',
    status: 'ACTIVE',
    actionType: 'CREATE',
    cancelAllowRevert: false,
    pauseStartDate: null,
    pauseEndDate: null,
    cancelExecutionDate: null,
    downgradeExecutionDate: 'May 1',
    formattedPauseStartDate: null,
    formattedPauseEndDate: null,
    formattedCancelExecutionDate: null,
    formattedDowngradeExecutionDate: null,
    ...changes,
  };
  // A null type passes through as a null eligibility. The PAUSED row with null relies on this to
  // reach the alert that has no message.
  const eligibility =
    eligibilityType &&
    ({
      __typename: 'Eligibility',
      eligibleItemId: 'e',
      eligibilityType,
      nesCampaignId: null,
    } as const);
  return {
    __typename: 'User',
    id: 'u',
    planInformation: null,
    membership: { __typename: 'Membership', membershipId: 'm', eligibility },
    orders: [{ __typename: 'Orders', id: 'o', conditions }],
  };
}

const ending = { status: 'CANCELLATION_SCHEDULED' } as const;

test.each<[Who, Partial<Conditions>, string | undefined, string | undefined]>([
  ['ASSOCIATE', {}, undefined, undefined],
  ['ASSOCIATE', { status: 'SUSPENDED', actionType: 'FRAUD' }, undefined, undefined],
  ['ASSOCIATE', ending, 'no_revert_allowed', undefined],
  [
    'ASSOCIATE',
    { ...ending, cancelAllowRevert: true },
    'undo_cancellation',
    'undo_cancel_subscription',
  ],
  ['FAMILY_MEMBER', { ...ending, cancelAllowRevert: true }, 'family_member', undefined],
  ['FORMER_EMPLOYEE_ASSOCIATE', ending, '.fes.', 'undo_cancel_subscription'],
  ['NON_EMPLOYEE', ending, '.nes.', 'undo_cancel_subscription'],
  ['ASSOCIATE', { status: 'PAUSE_SCHEDULED' }, 'pause_scheduled.eligible', 'resume_subscription'],
  ['FAMILY_MEMBER', { status: 'PAUSED' }, 'paused.family_member', undefined],
  [null, { status: 'PAUSED' }, undefined, undefined],
  ['ASSOCIATE', { status: 'DOWNGRADE_SCHEDULED' }, 'membership.downgrade', 'plan_management_menu'],
])('%s with %j reads %s and is led to %s', (who, conditions, message, page) => {
  const alert = planAlertOf(userWith(who, conditions), null, true);
  // For a row without a message the matcher isn't built, and the message itself must be undefined.
  // That holds both when there is no alert, as for FRAUD, and when the alert only tracks a view,
  // as for PAUSED without an eligibility.
  expect(alert?.message).toEqual(message && expect.stringContaining(message));
  expect(alert?.button?.page).toBe(page);
});
