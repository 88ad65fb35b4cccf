import type { PlanId } from '../plans';

export const ELIGIBILITIES = [
  'ASSOCIATE',
  'FAMILY_MEMBER',
  'FORMER_EMPLOYEE_ASSOCIATE',
  'NON_EMPLOYEE',
] as const;

export type Eligibility = (typeof ELIGIBILITIES)[number];

export type PlanStatus =
  | 'ACTIVE'
  | 'CANCELED'
  | 'CANCELLATION_SCHEDULED'
  | 'PAUSED'
  | 'PAUSE_SCHEDULED'
  | 'SUSPENDED'
  | 'DOWNGRADE_SCHEDULED';

interface Cancellation {
  at: number;
  /** If the member has asked for it, and while they may have a plan. */
  canBeUndone: boolean;
  /** What it has stopped, and what goes on if it is undone. */
  pause: Subscription['pause'];
  downgrade: Subscription['downgrade'];
}

/** The order, with scheduled changes. `planOf` returns its present state. */
export interface Subscription {
  orderId: string;
  planId: PlanId;
  /**
   * When the free days end, or else when the plan began. Moved by each pause that has ended, since
   * paid time stands still meanwhile.
   */
  paidFrom: number;
  cancellation: Cancellation | null;
  pause: { from: number; until: number } | null;
  downgrade: { planId: PlanId; at: number } | null;
  suspension: { at: number; reason: 'PAYMENT_FAIL' | 'FRAUD' } | null;
  /** Whether a payment has failed while the plan still works. */
  paymentDue: boolean;
}

/** A place in an employee's family for the person with this address. */
export interface Invitation {
  id: string;
  holderId: string;
  name: string;
  email: string;
  at: number;
}
