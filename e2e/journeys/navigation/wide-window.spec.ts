/*
 * Opens the app in a window 1280 pixels wide, where it runs in a frame inside phone.html. The
 * outer page's title follows the screen within, so the tests read the title to learn where the app
 * stands. Back has to work as one step even after either page was reloaded.
 */
import { expect, test } from '../../support';

test.use({ viewport: { width: 1280, height: 900 } });

test('In a wide window the app stands in a phone, and links reach it there', async ({ app }) => {
  await app.signIn('sub', 'vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
  expect(app.page.url()).toContain('/phone.html');
  await expect(app.page).toHaveTitle('Settings');
});

test('After a reload Back leaves a wide window’s first screen at once', async ({ app, page }) => {
  await app.signIn('sub');
  await app.press('Profile');
  await expect(page).toHaveTitle('Nora Lindqvist');
  await page.reload();
  await expect(page).toHaveTitle('Ready to check in?');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});

test('Back is one step, too, after the app has loaded itself anew', async ({ app, page }) => {
  await app.signIn('sub');
  await app.press('Profile');
  await expect(page).toHaveTitle('Nora Lindqvist');
  // The wait is set up before the reload, as the navigation could otherwise be over before anybody
  // listens.
  const reloaded = page.waitForEvent('framenavigated');
  // The last frame is the one that holds the app. Only that one is reloaded, and the page around
  // it stays.
  await page
    .frames()
    .at(-1)
    ?.evaluate(() => location.reload());
  await reloaded;
  await expect(page).toHaveTitle('Ready to check in?');
  await app.press('Profile');
  await app.press('Settings');
  await expect(page).toHaveTitle('Settings');
  await page.evaluate(() => history.back());
  await expect(page).toHaveTitle('Nora Lindqvist');
  await page.evaluate(() => history.back());
  await expect(page).toHaveTitle('Ready to check in?');
});
