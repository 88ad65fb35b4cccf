/*
 * Checks that the wording of a class's day follows the backend's clock across midnight.
 */
import { startBackend } from '../../testing';
import { partnerOf } from '../../world/catalogue/partners';
import { slotsOn } from '../../world/catalogue/slots';
import { MINUTE } from '../../world/local-time';

test('a class at midnight is today’s only once the day has begun', async () => {
  const backend = await startBackend();
  const { timeZone } = await backend.world();
  const [slot] = slotsOn(partnerOf('ironworks-gym'), '2031-03-12', timeZone);

  // The clock is set as an offset from real time, hence the subtraction of Date.now(). With a
  // midnight start, -20 lands on the previous day at 23:40 and 1 lands at 00:01 on the class's own
  // day.
  async function keyShown(minutesAfter: number) {
    const moment = (slot?.startsAt ?? 0) + minutesAfter * MINUTE;
    const offsetMinutes = Math.round((moment - Date.now()) / MINUTE);
    await backend.send('PATCH', '/control/clock', { offsetMinutes });
    await backend.send('POST', '/control/members/sub/bookings', { slotId: slot?.id });
    return backend.ask('sub', '{ attendanceFastCheckin { today { key } } }');
  }
  const text = (key: string) => ({ data: { attendanceFastCheckin: { today: { key } } } });
  expect(await keyShown(-20)).toEqual(text('fast_checkin.on_day'));
  expect(await keyShown(1)).toEqual(text('fast_checkin.today'));
  await backend.close();
});
