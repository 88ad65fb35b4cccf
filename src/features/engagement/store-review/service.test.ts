/*
 * Checks the waiting period between review requests by moving a fake clock.
 */
import { StoreReviewService } from './service';

afterEach(() => jest.useRealTimers());

test('a review is asked for again only after the period', () => {
  jest.useFakeTimers({ now: new Date(2031, 0, 15, 12) });
  expect(StoreReviewService.canRequestReview(6)).toBe(true);
  StoreReviewService.setLastRequestDate();
  expect(StoreReviewService.canRequestReview(6)).toBe(false);
  // Six months from 15 January end on 15 July: the 13th is too early, the 17th is late enough.
  jest.setSystemTime(new Date(2031, 6, 13));
  expect(StoreReviewService.canRequestReview(6)).toBe(false);
  jest.setSystemTime(new Date(2031, 6, 17));
  expect(StoreReviewService.canRequestReview(6)).toBe(true);
});
