export const bookingCheckinDataTracker = {
  step: 'booking',
  feature: 'checkin',
  journey: 'enjoyment',
} as const;

export const checkinWalkinDataTracker = {
  step: 'checkin',
  journey: 'enjoyment',
  feature: 'checkin',
  partner_type: 'facilities',
} as const;
