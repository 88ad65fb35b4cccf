import { createContext } from 'react';

export const STORE_REVIEW_FLOW = {
  BOOKING: 'BOOKING',
  CHECK_IN: 'CHECK_IN',
  UNKNOWN: 'UNKNOWN',
} as const;

export const STORE_REVIEW_TYPE = { IN_APP: 'IN_APP', STORE: 'STORE' } as const;

export type StoreReviewFlow = keyof typeof STORE_REVIEW_FLOW;

export interface ReviewRequest {
  flow: StoreReviewFlow;
  /** The delay before the sheet opens, in milliseconds. */
  timeout?: number;
  onClosePress?: () => void;
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

interface StoreReview {
  /** Whether a review was requested, even if no sheet was shown. */
  isEnabled: boolean;
  requestReview: (request: ReviewRequest) => void;
}

export const StoreReviewContext = createContext<StoreReview>({
  isEnabled: false,
  requestReview: () => {},
});
