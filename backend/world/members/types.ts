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

/** What was ordered and what is to come. How it stands now: `planOf`. */
export interface Subscription {
  orderId: string;
  planId: PlanId;
  startedAt: number;
  trialEndsAt: number | null;
  cancellation: { at: number; canBeUndone: boolean } | null;
  pause: { from: number; until: number } | null;
  downgrade: { planId: PlanId; at: number } | null;
  suspension: 'PAYMENT_FAIL' | 'FRAUD' | null;
  /** A payment failed and the plan still works. */
  paymentDue: boolean;
}

/** A place in an employee's family, kept for whoever has this address. */
export interface Invitation {
  id: string;
  holderId: string;
  name: string;
  email: string;
  at: number;
}
