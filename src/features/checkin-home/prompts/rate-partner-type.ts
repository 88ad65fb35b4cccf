/** How the member came to the rating sheet. */
export const RatePartnerType = { STIMULUS: 'STIMULUS', PUSH: 'PUSH', RECENTS: 'RECENTS' } as const;
