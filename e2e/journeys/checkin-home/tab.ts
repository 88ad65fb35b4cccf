import { partnerOf } from '../../../backend/world/catalogue/partners';
import { slotsOn } from '../../../backend/world/catalogue/slots';
import type { App } from '../../support';

export const generations = [
  ['older', { cib_enable_new_checkin_attendance: false }],
  ['newer', { cib_enable_new_checkin_attendance: true }],
] as const;

/** A Wednesday, twenty minutes before the class at half past ten. */
export const BEFORE_CLASS = '2031-03-12T10:10:00+01:00';

/** Books a class at Ironworks Gym, where one begins every half hour. */
export async function bookClass(app: App, hour: number, day = '2031-03-12') {
  const slots = slotsOn(partnerOf('ironworks-gym'), day, 'Europe/Madrid');
  const slot = slots.find(({ startMinutes }) => startMinutes === hour * 60);
  await app.backend.call('POST', 'members/sub/bookings', { slotId: slot?.id });
}

export async function leaveAndReturn(app: App) {
  await app.press('Explore');
  await app.backend.screen('Explore');
  await app.press('Check-in');
  await app.backend.screen('Attendance');
}

/** Makes the next request for a position fail, whatever the permission is. */
export const failNextPosition = (app: App, reason: 'PERMISSION_DENIED' | 'TIMEOUT') =>
  app.page.evaluate((name) => {
    const { geolocation } = navigator;
    const works = geolocation.getCurrentPosition;
    geolocation.getCurrentPosition = (_, fail) => {
      geolocation.getCurrentPosition = works;
      const codes = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 } as const;
      fail?.({ ...codes, code: codes[name], message: name });
    };
  }, reason);

/** Delays the next position until the returned function is called. */
export async function holdNextPosition({ page }: App) {
  await page.evaluate(() => {
    const { geolocation } = navigator;
    const works = geolocation.getCurrentPosition;
    geolocation.getCurrentPosition = (...asked) => {
      geolocation.getCurrentPosition = works;
      window.addEventListener('locate', () => works.apply(geolocation, asked), { once: true });
    };
  });
  return () => page.evaluate(() => window.dispatchEvent(new Event('locate')));
}
