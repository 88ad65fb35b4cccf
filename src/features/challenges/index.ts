export type { JoinRequestsPageFragment as JoinRequestsPage } from './join-requests/documents.generated';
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
export { CHALLENGE_LIST_COMPLETE_TRACES, ChallengeTraces, CREATE_CHALLENGE_TRACES } from './traces';
export {
  ChallengeStatusValues,
  ChallengeTypeValues,
  PromotedBy,
  toTranslationObject,
} from './vocabulary';
