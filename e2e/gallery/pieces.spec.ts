/*
 * Checks presses, links, a picture's replacement and sheets through roles and names, as assistive
 * technology would find them. Each test loads its gallery section by address, acts by click, key
 * or browser history, and reads the result from the page.
 */
import { expect, test } from '../support';

test('Each pressable element is one button and handles the press', async ({ page }) => {
  await page.goto('/?section=Presses');
  const copy = page.getByRole('button', { name: 'Copy the address' }).first();
  await expect(copy).toHaveAttribute('aria-expanded', 'false');
  await expect(page.locator('button button')).toHaveCount(0);
  for (const name of ['Copy the address', 'A box', 'Greyed']) {
    await page.getByRole('button', { name }).first().click();
    // Each press must raise an alert, which is closed here before the next element is pressed.
    await page.getByRole('alert').getByRole('button').click();
  }
});

test('A link is reached by keyboard, and a broken picture has a stand-in', async ({
  app,
  page,
}) => {
  await page.goto('/?section=TextsWithLinks');
  await page.getByRole('link', { name: 'hello@studio-norte.com' }).first().press('Enter');
  await expect(app.see('link-pressed')).toHaveText('mailto:hello@studio-norte.com');
  await page.goto('/?section=RemoteImages');
  await expect(app.see('no-picture')).toBeVisible();
});

test('A row of a sheet says that it is chosen, and Back closes sheets', async ({ app, page }) => {
  await page.goto('/?section=Sheets');
  await app.press('regular');
  const gold = page.getByRole('radio', { name: 'Gold' });
  // Waits until the new row takes presses.
  await gold.click({ trial: true });
  await gold.press('Space');
  await expect(page.getByRole('radio', { checked: true })).toHaveText('Gold');
  // Going back has to remove the sheet and its radios; the next press relies on the section still
  // being there.
  await page.goBack();
  await expect(page.getByRole('radio')).toHaveCount(0);

  await app.press('As high as its content');
  await expect(app.seeText('Got it')).toBeInViewport();
  await page.goBack();
  await expect(page.getByText('Got it')).toHaveCount(0);
});
