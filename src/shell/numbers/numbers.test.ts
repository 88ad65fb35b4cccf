/*
 * Checks that ratings keep two decimals and follow the region in force at each call.
 */
import { locales } from '@/platform/locales';
import { formatRating } from '.';

function liveIn(languageCode: string, countryCode: string) {
  const languageTag = `${languageCode}-${countryCode}`;
  jest.spyOn(locales, 'getLocales').mockReturnValue([{ languageTag, languageCode, countryCode }]);
}

test("writes a rating as the member's region does", () => {
  liveIn('de', 'DE');
  expect(formatRating(4.5)).toBe('4,50');
  // The region is part of the formatter's cache key, so the German formatter isn't reused.
  liveIn('en', 'US');
  expect(formatRating(4.567)).toBe('4.57');
});
