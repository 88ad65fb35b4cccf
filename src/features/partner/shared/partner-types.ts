/**
 * Constant objects with string values for partners, each narrowed to its literals by `as const`.
 */
export const PartnerExclusivityType = { CONTRACTUAL: 'CONTRACTUAL', ONLY_AT: 'ONLY_AT' } as const;

export const PartnerTagSlugs = { RECENTLY_ENABLED: 'recently-enabled' } as const;

export const PartnerTypes = { FACILITY: 'FACILITY', PERSONAL_TRAINER: 'PERSONAL_TRAINER' } as const;
