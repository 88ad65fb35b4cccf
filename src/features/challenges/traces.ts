/**
 * Names the loading traces of the challenge screens, grouped by screen or action. A trace is
 * started and stopped by its name, possibly in different places, so both have to use the constant
 * from here. `CHALLENGE` is special: `useChallengeTrace` compares with it to tell that the trace
 * is already running, whereas the other names passed there count as not yet started.
 */
export const ChallengeTraces = {
  /** Started where the page is opened from. */
  CHALLENGE: 'challenge_screen',
  CHALLENGE_LEADERBOARD: 'challenge_leaderboard',
  CHALLENGE_PERFORMANCE: 'challenge_performance',
  JOIN_CHALLENGE_ACTION: 'join_challenge_action',
} as const;

export const LEADERBOARD_TRACES = {
  LEADERBOARD_DETAILS_QUERY: 'leaderboard_details',
  LEADERBOARD_DETAILS_SCREEN: 'leaderboard_details_screen',
} as const;

export const EXPORT_LEADERBOARD_TRACES = {
  EXPORT_LEADERBOARD_MUTATION: 'export_leaderboard',
  EXPORT_LEADERBOARD_SCREEN: 'export_leaderboard_screen',
} as const;

export const DELETE_CHALLENGE_TRACES = {
  DELETE_CHALLENGE: 'delete_challenge',
  DELETE_CHALLENGE_SCREEN: 'delete_challenge_screen',
} as const;

export const JOIN_REQUESTS_TRACING = {
  CHALLENGE_JOIN_REQUESTS_SCREEN: 'challenge_join_requests_screen',
} as const;

export const CHALLENGE_LIST_COMPLETE_TRACES = {
  CHALLENGE_LIST_COMPLETE: 'challenge_list_complete_screen',
} as const;

export const CREATE_CHALLENGE_TRACES = {
  CREATE_CHALLENGE_SCREEN: 'create_challenge_screen',
  CREATE_CHALLENGE: 'create_challenge',
  CREATE_CHALLENGE_SUCCESS_SCREEN: 'create_challenge_success_screen',
} as const;
