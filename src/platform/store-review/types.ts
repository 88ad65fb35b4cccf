type ReviewResult = 'SUCCESS' | 'FAILURE' | 'CANCELED';

export interface InAppReview {
  /** With `isRehearsal` it succeeds without asking the store. May reject. */
  requestReview(isRehearsal: boolean): Promise<ReviewResult>;
}
