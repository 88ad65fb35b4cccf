import type { Locator } from '@playwright/test';
import { partnerOf } from '../../../backend/world/catalogue/partners';
import { slotsOn } from '../../../backend/world/catalogue/slots';
import { expect, swipe, test } from '../../support';
import { MORNING } from '../booking/classes';

const FIRST_CARD = { x: 195, y: 250 };
const LAST_CARD = { x: 195, y: 700 };

test('A list left while it still moves is there again after Back', async ({ app, page }) => {
  await app.signIn('sub', 'vantora://explore?entity=facility');
  const list = app.see('result-list');
  await expect(list.getByRole('button').first()).toBeVisible();
  for (let time = 0; time < 3; time += 1) await swipe(page, LAST_CARD, FIRST_CARD);
  await swipe(page, FIRST_CARD, LAST_CARD);
  // Opened by a link, because pressing a card would only stop the moving list.
  await app.follow('vantora://partners/ironworks-gym');
  await app.backend.screen('PartnerPage');
  await expect(list).toBeHidden();
  await page.goBack();
  const cardsInSight = () =>
    list.getByRole('button').evaluateAll(
      (cards) =>
        cards.filter((card) => {
          const { top } = card.getBoundingClientRect();
          return top > 0 && top < innerHeight;
        }).length,
    );
  await expect.poll(cardsInSight).toBeGreaterThan(4);
});

test('A day opens at its next class, and the page has all of them', async ({ app, page }) => {
  const all = slotsOn(partnerOf('ironworks-gym'), '2031-03-11', 'Europe/Madrid').filter(
    ({ startMinutes }) => startMinutes >= 5 * 60,
  );
  const cards = all
    .filter(({ bookingClosesAt }) => bookingClosesAt > MORNING.getTime())
    .map(({ id }) => `result-item-${id}`);
  const focused = page.locator(':focus');
  const [first = ''] = cards;
  await app.setTime(MORNING);
  await app.signIn('sub', 'vantora://partners/ironworks-gym');
  await app.press('View schedule');
  const list = app.see('class-schedule-list');
  // What isn't in the page exists neither for a screen reader nor for the browser's search.
  const rows = list.getByRole('listitem');
  await expect(rows).toHaveCount(all.length);
  const next = rows.filter({ has: app.see(first) });
  const offsetOf = (one: Locator) => one.evaluate((element) => element.getBoundingClientRect().y);
  expect(Math.abs((await offsetOf(next)) - (await offsetOf(list)))).toBeLessThan(1);

  await app.see(first).focus();
  for (const card of cards.slice(1)) {
    await page.keyboard.press('Tab');
    await expect(focused).toHaveAttribute('data-testid', card);
  }
  await expect(focused).toHaveAccessibleName(/11:30 PM/);
  for (const card of cards.slice(0, -1).reverse()) {
    await page.keyboard.press('Shift+Tab');
    await expect(focused).toHaveAttribute('data-testid', card);
  }
});
