export interface Booking {
  id: string;
  memberId: string;
  slotId: string;
  classId: number;
  partnerId: string;
  productId: string;
  startsAt: number;
  endsAt: number;
  at: number;
  /** When the partner says yes: at once, unless it approves each booking itself. */
  approvedAt: number;
  ending: { as: BookingEnding; at: number } | null;
}

type BookingEnding = 'CANCELED' | 'LATE_CANCELED' | 'REJECTED' | 'CANCELLED_BY_GYM';

export type BookingStatus = 'PENDING' | 'RESERVED' | 'COMPLETED' | 'NO_SHOW' | BookingEnding;

/** Paying lifts the block that too many missed classes put on booking. */
export interface Checkout {
  id: string;
  memberId: string;
  slotId: string | null;
  paidAt: number | null;
}

export interface CheckIn {
  id: string;
  memberId: string;
  partnerId: string;
  productId: string;
  /** Null for a walk-in. */
  bookingId: string | null;
  at: number;
  /** When the desk confirms, if that is before `expiresAt`. */
  confirmsAt: number;
  expiresAt: number;
  cancelledAt: number | null;
  /** What the member says they did there; null until they are asked. */
  activities: { ids: string[]; custom: string[] } | null;
}

export type CheckInStatus = 'PENDING' | 'CONFIRMED' | 'CANCELED' | 'EXPIRED';

/** A check-in that the desk has confirmed. */
export type Visit = CheckIn;

export interface FilledForm {
  memberId: string;
  partnerId: string;
  at: number;
}
