/** The partner and the visit to rate. */
export interface RatedPartnerDetails {
  partnerId: string;
  partnerType?: string | null;
  partnerName?: string | null;
  isPersonalTrainer?: boolean | null;
  avatarUrl?: string | null;
  productId?: string | null;
  transactionalId?: string | null;
  attendanceType?: string | null;
}

export interface RatingsParams {
  partnerDetails?: RatedPartnerDetails | null;
  /** `entryType` is "STIMULUS", "PUSH" or "RECENTS". */
  eventParams?: { entryType?: string; isFromBackground?: boolean };
}
