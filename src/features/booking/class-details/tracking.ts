/**
 * Fixed fields that the class details screen adds to its page view event.
 */
export const bookingCheckinDataTracker = {
  step: 'booking',
  feature: 'checkin',
  journey: 'enjoyment',
} as const;
