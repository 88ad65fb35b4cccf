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
});
