import { expect, test } from '../support';
import { scan } from './scan';

test.use({ reducedMotion: 'reduce' });

test('Every component passes the accessibility scan', async ({ app, page }) => {
  await app.open();
  await expect(page.getByRole('main')).toBeVisible();
  await page.evaluate(() => document.fonts.ready);
  // Waits for the photos, which are drawn last.
  await expect(app.seeText('1/7')).toBeVisible();
  // What has just come can't be touched yet.
  await app.calm();
  expect(await scan(page)).toEqual([]);
});
