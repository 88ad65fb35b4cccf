export { asChallengeScreen } from './as-challenge-screen';
export { BOLD_MARK, boldValue, MarkedText } from './marked-text';
export { ChallengeMetric } from './metric';
export { PictureAndWords } from './picture-and-words';
