/*
 * Lets two members use the same browser in turn and checks that stored reminders and dismissed
 * messages go with the first and come back with her. It counts storage entries before the
 * sign-out, during the other member's session and after the return.
 */
import { expect, test } from '../../support';
import { arrive, linkTo, nextClass } from '../booking/classes';
import { openScreen } from '../checkin/door';

test('The next member finds nothing of the one before, who finds everything on her return', async ({
  app,
  backend,
  page,
}) => {
  // The text is searched in key and value together, as join makes one string of both. It is passed
  // as an argument because the function runs in the browser.
  const countStored = (part: string) =>
    page.evaluate(
      (wanted) =>
        Object.entries(localStorage).filter((entry) => entry.join().includes(wanted)).length,
      part,
    );
  const countReminders = () => countStored('local-notifications');
  async function leave() {
    await app.follow('vantora://settings');
    await app.press('Log out');
    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  }

  // Some tokens name the member by the other claim only.
  await backend.member('sub', { claims: { uid: null } });
  await arrive(app, linkTo(nextClass('ironworks-gym', ({ day }) => day === '2031-03-12')));
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
  await expect.poll(countReminders).toBe(3);
  await openScreen(app, 'ChangePlansFeedback', {
    productId: 'muted-product',
    title: 'Open practice is changing plans',
    dontShowThisAgainLabel: 'Don’t show this again',
  });
  await app.press('Don’t show this again');
  await expect.poll(() => countStored('muted-product')).toBe(1);

  await leave();
  await expect.poll(countReminders).toBe(0);
  expect(await countStored('muted-product')).toBe(0);
  await app.signInAs('own');
  await backend.screen('Attendance');
  expect(await countReminders()).toBe(0);

  await leave();
  await app.signInAs('sub');
  // Three again, as after the booking: the reminders are restored and not doubled.
  await expect.poll(countReminders).toBe(3);
  expect(await countStored('muted-product')).toBe(1);
});
