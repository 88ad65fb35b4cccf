/**
 * Fixed metric strings, kept as literal types by `as const`.
 */
export const ChallengeMetric = {
  STEPS: 'steps',
  CHECK_INS: 'check_ins',
  POINTS: 'points',
} as const;
