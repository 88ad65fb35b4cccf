/*
 * Checks the edges of isUserInactive with a fixed clock and a fixed zone offset.
 */
import { isUserInactive } from './is-user-inactive';

/** Three hours behind UTC, where a day of check-ins begins at three in the morning. */
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 15) });
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(180);
});

// Seven days back, midnight plus 180 minutes gives 03:00. A check-in at exactly 03:00:00 is not
// earlier, so it counts as active; 02:59:59 does not.
test.each([
  ['never', undefined, 7, true],
  ['right at the threshold', '2026-05-13T03:00:00', 7, false],
  ['just before it', '2026-05-13T02:59:59', 7, true],
  ['today, where only today counts', '2026-05-20T04:00:00', 0, false],
  ['on a date nobody can read', 'soon', 7, false],
  ['long ago, with a setting that is no number', '2020-01-01', Number.NaN, false],
])('a member who last checked in %s', (_, lastCheckInDate, exploreInactiveDays, isInactive) => {
  expect(isUserInactive({ lastCheckInDate, exploreInactiveDays })).toBe(isInactive);
});
