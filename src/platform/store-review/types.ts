type ReviewResult = 'SUCCESS' | 'FAILURE' | 'CANCELED';

export interface InAppReview {
  /** A rehearsal goes well without troubling the store. May reject. */
  requestReview(isRehearsal: boolean): Promise<ReviewResult>;
}
