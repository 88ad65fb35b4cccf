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
export { useShareIcon } from './share/use-share-icon';
export { asChallengeScreen } from './shared/as-challenge-screen';
export { BOLD_MARK, boldValue, MarkedText } from './shared/marked-text';
export { PictureAndWords } from './shared/picture-and-words';
export {
  CHALLENGE_LIST_COMPLETE_TRACES,
  ChallengeTraces,
  CREATE_CHALLENGE_TRACES,
  JOIN_CHALLENGE_CONFIRMATION_TRACES,
} from './traces';
export {
  ChallengeMetric,
  ChallengeStatusValues,
  ChallengeTypeValues,
  PromotedBy,
  toTranslationObject,
} from './vocabulary';
