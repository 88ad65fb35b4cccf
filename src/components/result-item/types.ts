interface ResultTag {
  slug?: string | null;
  translationKey?: string | null;
}

/** What the card reads of a partner, a class, a trainer or an app. */
export interface ResultRecord {
  id?: string | null;
  name?: string | null;
  imageUrl?: string | null;
  /** "pt" makes the picture round. */
  type?: string | null;
  /** A key of "explore_ux". */
  attendance?: string | null;
  virtual?: boolean | null;
  restrictionGroup?: string | null;
  exclusivity?: { isContractual?: boolean | null } | null;
  tags?: readonly (ResultTag | null)[] | null;
  rating?: number | null;
  ratingCount?: number | null;
}
