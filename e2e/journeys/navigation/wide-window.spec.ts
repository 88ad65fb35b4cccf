import { expect, test } from '../../support';

test.use({ viewport: { width: 1280, height: 900 } });

test('In a wide window the app stands in a phone, and links reach it there', async ({ app }) => {
  await app.signIn('sub', 'vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
  expect(app.page.url()).toContain('/phone.html');
  await expect(app.page).toHaveTitle('Settings');
});
