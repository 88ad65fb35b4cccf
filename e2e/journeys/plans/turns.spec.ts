/*
 * Plays through changes to a member's plan that happen outside the app's own page, and checks what
 * the app shows on the return. Two journeys open a popup from the app, finish their business there
 * and then call comeBack; the third lets the clock run past the end of the plan instead.
 */
import { expect, test } from '../../support';
import { bookClass } from '../checkin-home/tab';

test.use({ showcase: true });

test('Whoever pays for a suspended plan in the browser checks in on the return', async ({
  app,
  page,
}) => {
  await app.signIn('sus');
  await app.see('button-partner').click();
  await expect(app.seeText('Settle it and you can check in right away.')).toBeVisible();
  // The wait starts before the press, because a popup that opened first would be missed.
  const opened = page.waitForEvent('popup');
  await app.press('Pay now');
  const bill = await opened;
  await bill.getByRole('button', { name: 'Pay now' }).click();
  await expect(bill.getByText('Your plan is active again')).toBeVisible();
  await app.comeBack();
  await app.see('button-partner').click();
  await app.press('Choose Gym floor');
});

test('Pausing the plan in the browser takes the booked class, also where it just showed', async ({
  app,
  page,
}) => {
  await app.setTime('2031-03-12T09:00:00+01:00');
  await bookClass(app, 18);
  await app.signIn('sub', 'vantora://profile');
  await page.frameLocator('iframe:visible').getByRole('button', { name: 'Close' }).click();
  await expect(app.see('profile-class-schedule')).toContainText('Ironworks Gym');
  await app.press('Settings');
  const opened = page.waitForEvent('popup');
  await app.press(/plan/i);
  const menu = await opened;
  await expect(menu.getByText('Pausing cancels the classes you’ve booked')).toBeVisible();
  await menu.getByRole('button', { name: 'Pause for 30 days' }).click();
  await expect(menu.getByText(/^Paused until/)).toBeFocused();
  await app.comeBack();
  // This returns to the profile that already showed the class, so a screen that kept its old
  // content would fail here.
  await page.goBack();
  await expect(app.see('profile-class-schedule')).toContainText('No classes booked yet');
});

test('A plan that ends while the app is open leads to the plans on the return', async ({
  app,
  backend,
}) => {
  // The plan ends in 3,600,000 ms, one hour from now. Passing 90 minutes below puts the return
  // half an hour after the end.
  const at = Date.now() + 3_600_000;
  await backend.member('sub', { subscription: { cancellation: { at, canBeUndone: true } } });
  await app.signIn('sub');
  await expect(app.see('button-partner')).toBeVisible();
  await app.passMinutes(90);
  await app.comeBack();
  await backend.screen('FindAPlan');
});
