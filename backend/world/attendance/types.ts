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
  /**
   * When the partner approves the booking. That is at once, unless the partner approves each one.
   */
  approvedAt: number;
  ending: { as: BookingEnding; at: number } | null;
}

type BookingEnding = 'CANCELED' | 'LATE_CANCELED' | 'REJECTED' | 'CANCELLED_BY_GYM';

export type BookingStatus = 'PENDING' | 'RESERVED' | 'COMPLETED' | 'NO_SHOW' | BookingEnding;

/** A payment that lets the member book again after too many missed classes. */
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
  /** Null for a check-in without a booking. */
  bookingId: string | null;
  at: number;
  /** When the desk confirms the check-in, unless it expires before. */
  confirmsAt: number;
  expiresAt: number;
  cancelledAt: number | null;
  /** What the member did there; null until they have answered. */
  activities: { ids: string[]; custom: string[] } | null;
}

export type CheckInStatus = 'PENDING' | 'CONFIRMED' | 'CANCELED' | 'EXPIRED';

/** A confirmed check-in. */
export type Visit = CheckIn;

export interface FilledForm {
  memberId: string;
  partnerId: string;
  at: number;
}
