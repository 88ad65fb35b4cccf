/**
 * Fixed string values for challenges, with a few small pure helpers: one wraps a key as a
 * translation object, one tests a status, and one narrows a free string to a known variant. The
 * objects are `as const`, so their values can serve as literal types.
 */
export const ChallengeStatusValues = {
  ENDED: 'ended',
  COMING_SOON: 'comingSoon',
  PARTICIPATING: 'participating',
  AVAILABLE: 'available',
  PENDING_APPROVAL: 'pendingApproval',
} as const;

export const ChallengeTypeValues = { SOLO: 'solo', GROUP: 'group' } as const;

export const ChallengePageOrigin = {
  PROFILE: 'profile',
  PUSH_NOTIFICATION: 'push_notification',
  INVITATION: 'invitation_link',
} as const;

export const WidgetType = { USER_SCORE: 'USER_SCORE', CHALLENGE_SCORE: 'CHALLENGE_SCORE' } as const;

export const PromotedBy = {
  TEAMS: 'teams',
  COMPANIES: 'companies',
  KESTOVA: 'kestova',
  PARTNERS: 'partners',
} as const;

/**
 * Without `params` the property is left out altogether instead of being set to undefined.
 */
export const toTranslationObject = (key: string, params?: Readonly<Record<string, unknown>>) =>
  ({ __typename: 'Translation', key, ...(params && { params }) }) as const;

/**
 * A missing status, or one with a null value, counts as not ended.
 */
export const getChallengeIsEnded = (status?: { value?: string | null } | null) =>
  status?.value === ChallengeStatusValues.ENDED;

const VARIANTS = ['informative', 'neutral', 'success', 'attention'] as const;

/** The feedback colour of this name, if there is one. */
export const toVariant = (name: string | null | undefined) =>
  VARIANTS.find((variant) => variant === name);
