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
  /** Milliseconds until the sheet comes. */
  timeout?: number;
  onClosePress?: () => void;
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

interface StoreReview {
  /** A review has been asked for, whether or not the sheet then showed. */
  isEnabled: boolean;
  requestReview: (request: ReviewRequest) => void;
}

export const StoreReviewContext = createContext<StoreReview>({
  isEnabled: false,
  requestReview: () => {},
});
