/*
 * Opens single sections of the gallery and checks how the photo viewer, a lone photo and a waiting
 * button behave.
 */
import { expect, swipe, test } from '../support';

test('A pressed photo opens large, and a swipe leads to the next', async ({ app, page }) => {
  await page.goto('/?section=Photos');
  await expect(app.seeText('1/7')).toBeVisible();
  // The gallery draws a section on both backgrounds, so there are two such buttons.
  await page.getByRole('button', { name: 'Photo 5 of 7' }).first().click();
  await expect(app.seeText('5/7')).toBeVisible();
  await expect(app.see('dots-container').getByTestId('dot-item')).toHaveCount(7);

  const dots = await app.see('dots-container').boundingBox();
  if (!dots) throw new Error('The dots have no place');
  // The dots serve as a landmark: the finger moves 150 pixels above them, from 90 to 20 percent of
  // their width, which is a swipe to the left.
  const y = dots.y - 150;
  await swipe(page, { x: dots.x + dots.width * 0.9, y }, { x: dots.x + dots.width * 0.2, y });
  await expect(app.seeText('6/7')).toBeVisible();
});

test('A single photo is not counted', async ({ app, page }) => {
  await page.goto('/?section=OnePhoto');
  await expect(page.getByRole('img', { name: '1/1' }).first()).toBeVisible();
  await expect(app.see('dots-container')).toHaveCount(0);
});

test('A button that waits says so and cannot be pressed again', async ({ app, page }) => {
  await page.goto('/?section=Waiting');
  const action = app.see('action');
  const before = await action.boundingBox();
  await action.getByRole('button', { name: 'Activate' }).click();
  // The second press lands on the progress bar that has taken the label's place.
  await action.getByRole('progressbar', { name: 'Loading' }).click();
  await expect(app.see('loading')).toBeVisible();
  await expect(action.getByText('Activate')).toHaveCount(0);
  await expect(action.getByRole('button')).toHaveCount(0);
  expect(await action.boundingBox(), 'nothing moves').toEqual(before);
});
