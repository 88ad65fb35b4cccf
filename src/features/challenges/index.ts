export {
  challengeListTranslations,
  getPromotedByTranslation,
  getTimeLeftTranslation,
} from './list/captions';
export { AvatarImage, DateStatusLabel, DefaultChallengeItem } from './list/default-challenge-item';
export {
  challengeListEvents,
  EventNames,
  nextMovesChallengesEvents,
  participatingChallengesEvents,
  seeAllSelectedEventParams,
} from './list/tracking';
export { useShareIcon } from './share/use-share-icon';
export { CHALLENGE_LIST_COMPLETE_TRACES, ChallengeTraces, CREATE_CHALLENGE_TRACES } from './traces';
export {
  ChallengeMetric,
  ChallengeStatusValues,
  ChallengeTypeValues,
  PromotedBy,
} from './vocabulary';
