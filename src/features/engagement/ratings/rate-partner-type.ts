/** From where the rating sheet was opened. */
export const RatePartnerType = { STIMULUS: 'STIMULUS', PUSH: 'PUSH', RECENTS: 'RECENTS' } as const;
