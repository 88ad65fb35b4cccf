import { expect, swipe, test } from '../../support';
import { classesOf, MORNING } from '../booking/classes';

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

test('By keyboard a day has all its classes, each with its time', async ({ app, page }) => {
  const cards = classesOf('ironworks-gym', ({ day }) => day === '2031-03-11')
    .filter(({ bookingClosesAt }) => bookingClosesAt > MORNING.getTime())
    .map(({ id }) => `result-item-${id}`);
  const focused = page.locator(':focus');
  const [first = ''] = cards;
  await app.setTime(MORNING);
  await app.signIn('sub', 'vantora://partners/ironworks-gym');
  await app.press('View schedule');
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

  // Checks that an element that scrolls out of sight is not reused for another row.
  await app.see('class-schedule-list').evaluate((list) => {
    list.scrollTop = list.scrollHeight;
  });
  await expect(app.see(cards.at(-1) ?? '')).toBeVisible();
  // A screen reader reads the items as they stand in the page.
  const items = app.see('class-schedule-list').getByRole('list').getByRole('listitem');
  await expect
    .poll(() =>
      items.evaluateAll((rows) => {
        const places = rows.map((row) => Number(row.getAttribute('aria-posinset')));
        return places.join() === places.toSorted((one, other) => one - other).join();
      }),
    )
    .toBe(true);
  await expect(focused).toHaveAttribute('data-testid', first);
  // The next row is drawn only once the list is back there.
  await page.keyboard.press('Tab');
  await expect(focused).toHaveAttribute('data-testid', cards[1] ?? '');
});
