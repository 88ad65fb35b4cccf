/**
 * Names the places from which a check-in can start, so that events and navigation use the same
 * strings. An origin in `ROUTE_NAME_BY_ORIGIN` also decides which screen follows a failed reading.
 */
export const CHECK_IN_BOOKING_ORIGIN = {
  booking_in_spotlight: 'booking_in_spotlight',
  FastCheckin: 'FastCheckin',
  ClassSlotDetails: 'ClassSlotDetails',
} as const;

/** The screen to return to when the position could not be read. */
export const ROUTE_NAME_BY_ORIGIN: Readonly<Record<string, 'Attendance' | 'ClassSlotDetails'>> = {
  booking_in_spotlight: 'Attendance',
  FastCheckin: 'Attendance',
  ClassSlotDetails: 'ClassSlotDetails',
};

/**
 * Shares `booking_in_spotlight` and `FastCheckin` with the booking origins.
 */
export const CHECK_IN_STEPS_ORIGIN = {
  CheckInActivities: 'CheckInActivities',
  booking_in_spotlight: 'booking_in_spotlight',
  FastCheckin: 'FastCheckin',
  BookingSteps: 'BookingSteps',
  PartnerPage: 'PartnerPage',
} as const;

export const CHECK_IN_STEPS_TRACE_ORIGIN = {
  ATTENDANCE_CHECK_IN_TICKET_CONFIRMED: 'ATTENDANCE_CHECK_IN_TICKET_CONFIRMED',
} as const;
