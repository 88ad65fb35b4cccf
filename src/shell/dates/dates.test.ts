/*
 * Checks how one fixed evening is written by bracket patterns and by patterns of either kind. The
 * locale is shared module state, so English is loaded anew before each test.
 */
import { formatDate, formatDay, formatMoment, loadDateLocale } from '.';

const evening = new Date(2025, 11, 29, 17, 5);

beforeEach(() => loadDateLocale('en'));

test.each([
  ['h:mm a', '5:05 pm'],
  ['HH[h]mm', '17h05'],
  ["H [o'clock] [at] dddd, Do MMM", "17 o'clock at Monday, 29th Dec"],
  ['YYYY-MM-DDTHH:mm:ss.SSS', '2025-12-29T17:05:00.000'],
])('writes the bracket pattern %s', (pattern, expected) => {
  expect(formatMoment(evening, pattern)).toBe(expected);
});

// A quoted h is no sign of Moment, but DD and YYYY are. The U of Uhr makes date-fns throw, and the
// empty pattern ends at the fallback "Pp".
test.each([
  ["HH'h'mm", '17h05'],
  ['h:mm aaa', '5:05 pm'],
  ['DD/MM/YYYY', '29/12/2025'],
  ['H:mm [Uhr]', '17:05 Uhr'],
  ['', '12/29/2025, 5:05 PM'],
])('makes sense of the pattern "%s"', (pattern, expected) => {
  expect(formatDate(evening, pattern)).toBe(expected);
});

test('doesn’t shift a date without a time, and returns an empty text for an invalid date', () => {
  expect(['2026-03-09', 'soon', null].map(formatDay)).toEqual(['2026-03-09', '', '']);
});

test("speaks the member's language, also where the region has no locale", async () => {
  await loadDateLocale('es-MX');
  expect(formatDate(evening, 'EEEE d MMM')).toBe('lunes 29 dic');
  expect(formatMoment(evening, 'h:mm a')).toBe('5:05 p.m.');
});
