/*
 * Presses Back at several paces and compares the screens that follow with the order in which they
 * were opened. Leaving the app shows as about:blank, which lies before the app in the tab's
 * history, so arriving there also proves that no entry of the app was left over. Some presses are
 * made with history.back() inside the page, and the assertion after them does the waiting.
 */
import { expect, fillIn, test } from '../../support';

test('Back closes a screen at a time, and from the first leaves the app', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('sub');
  await backend.screen('Attendance');
  await app.follow('vantora://partners/ironworks-gym');
  await backend.screen('PartnerPage');
  await app.follow('vantora://vantora/settings');
  await backend.screen('Settings');
  await page.goBack();
  await backend.screen('PartnerPage');
  await page.goBack();
  await backend.screen('Attendance');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});

test('Three quick presses of Back close three screens', async ({ app, page }) => {
  await app.signIn('sub');
  await app.press('Explore');
  await app.press('Ironworks Gym');
  await app.press('View schedule');
  await expect(app.see('class-schedule-list')).toBeVisible();
  // Each press comes before the app has settled the one before.
  await page.evaluate(() => {
    // Counts the presses still to come after the first. The first popstate finds 2 and presses,
    // the second finds 1 and presses, the third finds 0 and stops, which makes three presses in
    // all.
    let more = 2;
    window.addEventListener('popstate', () => {
      if (more-- > 0) history.back();
    });
    // The listener has to be in place by now, since the further presses hang on the popstate this
    // one causes.
    history.back();
  });
  await expect(page.getByRole('heading', { name: 'Ready to check in?' })).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});

test('A press of Back counts, however long it comes after another', async ({ app, page }) => {
  // The clock is replaced before the app opens, so that the app's timers follow runFor below.
  await page.clock.install();
  await app.signIn('sub');
  await app.press('Explore');
  await app.press('Ironworks Gym');
  await app.press('View schedule');
  await expect(app.see('class-schedule-list')).toBeVisible();
  // The position in the tab's history. From 5, say, one press must lead to 4 and stay there.
  const place = () => page.evaluate(() => window.navigation.currentEntry?.index ?? Number.NaN);
  const before = await place();
  await page.evaluate(() => history.back());
  await expect(app.see('class-schedule-list')).toBeHidden();
  // The app doesn't move on by itself, which would swallow the next press.
  await page.clock.runFor(5000);
  await page.evaluate(() => new Promise(requestAnimationFrame));
  expect(await place()).toBe(before - 1);
  await page.evaluate(() => history.back());
  await expect(app.see('widgets-list')).toBeVisible();
});

test('Back closes the sign-in page, whose history swallows no press later', async ({
  app,
  backend,
  page,
}) => {
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-in').click();
  await expect(page.locator('iframe')).toBeVisible();
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);

  await app.see('pre-sign-in-sign-in').click();
  // An entry pushed inside the frame joins the history of the whole tab. Were it still there after
  // the sign-in, the first Back from Settings would be spent on it.
  await page
    .frameLocator('iframe')
    .locator('body')
    .evaluate(() => history.pushState(null, ''));
  await fillIn(app, 'sub');
  await backend.screen('Attendance');
  await app.follow('vantora://vantora/settings');
  await backend.screen('Settings');
  await page.goBack();
  await backend.screen('Attendance');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});
