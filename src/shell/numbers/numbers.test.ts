import { locales } from '@/platform/locales';
import { formatDistance, formatPrice } from '.';

function liveIn(languageCode: string, countryCode: string) {
  const languageTag = `${languageCode}-${countryCode}`;
  jest.spyOn(locales, 'getLocales').mockReturnValue([{ languageTag, languageCode, countryCode }]);
  jest.spyOn(locales, 'getCountry').mockReturnValue(countryCode);
}

test("writes distances and prices as the member's region does", () => {
  liveIn('de', 'DE');
  expect([347, 998, 1240, 12_400].map(formatDistance)).toEqual([
    '350 m',
    '1 km',
    '1,2 km',
    '12 km',
  ]);
  expect(formatPrice(1234.5, 'EUR')).toBe('1.234,50\u00a0€');
  expect(formatPrice(9, 'coins')).toBe('9,00 coins');
  liveIn('en', 'US');
  expect([20, 1240].map(formatDistance)).toEqual(['0.1 mi', '0.8 mi']);
});
