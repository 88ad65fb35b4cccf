export const errorCodes = {
  PERMISSION_DENIED: 1,
  POSITION_UNAVAILABLE: 2,
  TIMEOUT: 3,
  PLAY_SERVICE_NOT_AVAILABLE: 4,
  SETTINGS_NOT_SATISFIED: 5,
  /** Only an approximate position is allowed, where the precise one is needed. */
  APPROXIMATE_ONLY: 6,
  INTERNAL_ERROR: -1,
} as const;
