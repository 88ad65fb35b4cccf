/**
 * Names the journeys and the flow. Keys equal values, so `Journey` covers both.
 */
export const JourneyValues = {
  FAMILY_MEMBER: 'FAMILY_MEMBER',
  FAMILY_MEMBER_AFTER_BOOKING: 'FAMILY_MEMBER_AFTER_BOOKING',
} as const;

export type Journey = keyof typeof JourneyValues;

export const Flow = { FirstPurchase: 'firstPurchase' } as const;
