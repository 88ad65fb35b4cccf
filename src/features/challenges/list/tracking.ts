/**
 * Holds the names and parameters of the tracking events around the challenge list. The full list
 * combines EventNames with defaultEventParams by itself, while the groups for the profile are
 * finished pairs of name and parameters, built by inProfile.
 */
export const EventNames = {
  SEE_ALL_SELECTED: 'profile_challenge_list_see_all_selected',
  CHALLENGE_LIST_COMPLETE_VIEW: 'PV_challenge_list_complete',
  STATUS_SELECTED: 'challenge_list_complete_status_selected',
  CHALLENGE_SELECTED: 'challenge_list_complete_selected',
} as const;

export const defaultEventParams = {
  journey: 'challenges',
  step: 'challenge_list_complete',
  feature: 'challenges',
  screen: 'challenge_list_complete',
  label: 'challenge_list_complete',
};

export const seeAllSelectedEventParams = {
  journey: 'challenges',
  step: 'profile',
  feature: 'challenges',
  screen: 'profile',
  label: 'profile',
};

/**
 * Without a section the spread adds nothing, so the parameter is absent instead of undefined:
 * "PV_profile_challenges" has five parameters, "profile_challenge_selected" has six.
 */
const inProfile = (name: string, section?: string) => ({
  name,
  params: { ...seeAllSelectedEventParams, ...(section && { section }) },
});

/**
 * The page view here has no section, unlike those of the two groups below.
 */
export const challengeListEvents = {
  clickstream: inProfile('profile_challenge_selected', 'eligible_challenges'),
  pageview: inProfile('PV_profile_challenges'),
};

export const participatingChallengesEvents = {
  clickstream: inProfile('profile_participating_challenge_selected', 'participating_challenges'),
  pageview: inProfile('PV_profile_participating_challenges', 'participating_challenges'),
};

export const nextMovesChallengesEvents = {
  clickstream: inProfile('profile_next_move_challenge_selected', 'next_moves_challenges'),
  pageview: inProfile('PV_profile_next_moves_challenges', 'next_moves_challenges'),
  join: inProfile('profile_next_move_challenge_join', 'next_moves_challenges'),
};
