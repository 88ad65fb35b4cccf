/*
 * Checks both directions between a moment and what the gym's calendar and clock show, over odd
 * offsets and clock changes. The learned zone stays stored, so a case learns its own before it
 * converts.
 */
import { addToDay, gymTimeOf, learnGymZone, momentAtGym } from '.';

test.each([
  ['Europe/Madrid', '2031-01-14T22:59:30.000Z', '2031-01-14', 23, 59],
  ['Europe/Madrid', '2031-01-14T23:00:00.000Z', '2031-01-15', 0, 0],
  ['Europe/Madrid', '2031-03-30T00:59:00.000Z', '2031-03-30', 1, 59],
  ['Europe/Madrid', '2031-03-30T01:00:00.000Z', '2031-03-30', 3, 0],
  ['Europe/Madrid', '2031-10-26T04:00:00.000Z', '2031-10-26', 5, 0],
  ['America/New_York', '2031-03-09T07:00:00.000Z', '2031-03-09', 3, 0],
  ['Asia/Kathmandu', '2031-01-14T18:15:00.000Z', '2031-01-15', 0, 0],
  ['Pacific/Kiritimati', '2031-01-14T10:00:00.000Z', '2031-01-15', 0, 0],
])('in %s, %s is %s, %i:%i, and back', (zone, moment, day, hours, minutes) => {
  learnGymZone(zone);
  expect(gymTimeOf(moment)).toEqual({ day, hours, minutes });
  // The gym's time has no seconds, so the way back gives the start of the minute: 22:59:30 returns
  // as 22:59:00.
  const minute = Math.floor(Date.parse(moment) / 60_000) * 60_000;
  expect(momentAtGym(day, { hours, minutes })).toEqual(new Date(minute));
});

test.each([
  ['Atlantic/Azores', '2031-03-30', 0, '2031-03-30T01:00:00Z'],
  ['America/New_York', '2031-03-09', 2, '2031-03-09T07:00:00Z'],
  ['Europe/Madrid', '2031-03-30', 2, '2031-03-30T01:00:00Z'],
])('in %s the clocks skip %s, %i:00, which is an hour later', (zone, day, hours, moment) => {
  // In Madrid the next day's offset gives 00:00Z, where the offset is still one hour, so the day
  // before decides: 01:00Z.
  learnGymZone(zone);
  expect(momentAtGym(day, { hours, minutes: 0 })).toEqual(new Date(moment));
});

test('an answer without a zone changes nothing, and one that the phone lacks leaves it its own', () => {
  learnGymZone('Asia/Tokyo');
  learnGymZone(null);
  expect(momentAtGym('2031-01-15')).toEqual(new Date('2031-01-14T15:00:00Z'));
  // The unknown name is stored too, but no format can be made for it, so the phone's offset
  // applies.
  learnGymZone('Atlantis/Center');
  expect(momentAtGym('2031-01-15')).toEqual(new Date(2031, 0, 15));
});

test('days follow each other over months, leap days and changes of the clocks', () => {
  expect([1, 2, 31].map((count) => addToDay('2028-02-28', count))).toEqual([
    '2028-02-29',
    '2028-03-01',
    '2028-03-30',
  ]);
});
