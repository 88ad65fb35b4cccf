/*
 * Tests when a press replaces the remembered partner and when that memory expires. The clock is
 * faked because the age is measured from the time of the press, and the storage is cleared so that
 * no test sees another's partner.
 */
import { store } from '@/store';
import {
  clearSimilarPartnerStorage,
  getSimilarPartnerStorage,
  handleExpireSimilarPartners,
  setSimilarHasRespondedToSurveyStorage,
  setSimilarPartnerStorage,
} from './similar-partner-memory';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-01-10T12:00:00Z') });
  clearSimilarPartnerStorage();
});
afterEach(() => jest.useRealTimers());

test('only another partner, from a widget that counts, replaces the memory', () => {
  setSimilarPartnerStorage({ partnerId: 'a', widgetId: 'facility_entity' });
  // Answered before the next presses, so that an unwanted rewrite would show up as false.
  setSimilarHasRespondedToSurveyStorage();
  setSimilarPartnerStorage({ partnerId: 'a', widgetId: 'FACILITY' });
  setSimilarPartnerStorage({ partnerId: 'b', widgetId: 'NEAR_YOU' });
  expect(getSimilarPartnerStorage()).toMatchObject({ partnerId: 'a', hasRespondedToSurvey: true });

  setSimilarPartnerStorage({ partnerId: 'b', widgetId: 'FACILITIES_RESULT' });
  expect(getSimilarPartnerStorage()).toMatchObject({ partnerId: 'b', hasRespondedToSurvey: false });
  expect(store.getState().exploreVariables.lastVisitedPartnerID).toBe('b');
});

// Whole days count: 7.9 days are 7 and within the limit, 8 are beyond it. A limit of 0 or NaN
// reports expiry but leaves the record in place.
test.each([
  { days: 7.9, daysToExpire: 7, isExpired: false, isKept: true },
  { days: 8, daysToExpire: 7, isExpired: true, isKept: false },
  { days: 1, daysToExpire: 0, isExpired: true, isKept: true },
  { days: 1, daysToExpire: Number.NaN, isExpired: true, isKept: true },
])('after $days days of $daysToExpire', ({ days, daysToExpire, isExpired, isKept }) => {
  setSimilarPartnerStorage({ partnerId: 'a', widgetId: 'FACILITY' });
  jest.advanceTimersByTime(days * 86_400_000);
  const storageSimilarPartners = getSimilarPartnerStorage();
  expect(handleExpireSimilarPartners({ daysToExpire, storageSimilarPartners })).toBe(isExpired);
  expect(Boolean(getSimilarPartnerStorage())).toBe(isKept);
});
