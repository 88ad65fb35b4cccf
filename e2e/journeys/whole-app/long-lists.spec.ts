/*
 * Drives long scrolling lists in the browser and measures where their rows really are. The first
 * test leaves a moving result list through a link and counts the cards in sight after Back. The
 * other two open a gym's schedule at a fixed time: one compares its rows and focus order with the
 * slots computed from the backend's catalogue, the other samples the last row's position frame by
 * frame while a banner arrives. Both set the clock before signing in, because the time decides at
 * which class the day opens.
 */
import type { Locator } from '@playwright/test';
import { partnerOf } from '../../../backend/world/catalogue/partners';
import { slotsOn } from '../../../backend/world/catalogue/slots';
import { expect, swipe, test } from '../../support';
import { classesOf, MORNING } from '../booking/classes';

/**
 * Both points share x = 195, so a swipe between them is vertical and 450 pixels long.
 */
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
  // Back may come only after the partner page has replaced the list. Otherwise the count below
  // could pass on cards that had never been left.
  await app.backend.screen('PartnerPage');
  await expect(list).toBeHidden();
  await page.goBack();
  const cardsInSight = () =>
    list.getByRole('button').evaluateAll(
      (cards) =>
        cards.filter((card) => {
          // Counts a card by its top edge: one that begins at -20 is left out although its lower
          // part shows.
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
  // The cards are a subset of the rows: a class whose booking has closed by MORNING still counts
  // in `all`, but isn't expected as a stop of the Tab key.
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
  // The next class must lie at the upper edge of the list, with less than a pixel of difference
  // for rounding.
  expect(Math.abs((await offsetOf(next)) - (await offsetOf(list)))).toBeLessThan(1);

  await app.see(first).focus();
  for (const card of cards.slice(1)) {
    await page.keyboard.press('Tab');
    await expect(focused).toHaveAttribute('data-testid', card);
  }
  await expect(focused).toHaveAccessibleName(/11:30 PM/);
  // Focus is on the last card here, so that one is skipped: after a, b, c the way back is b, a.
  for (const card of cards.slice(0, -1).reverse()) {
    await page.keyboard.press('Shift+Tab');
    await expect(focused).toHaveAttribute('data-testid', card);
  }
});

test('The last classes of a day stay where they were drawn, also when a banner comes above', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({ enable_booking_paywall_banner: true });
  await app.setTime(MORNING);
  for (const { id: slotId } of classesOf('ironworks-gym').slice(0, 3)) {
    await backend.call('POST', 'members/sub/bookings', { slotId });
  }
  await app.setTime('2031-03-11T22:50:00+01:00');
  await app.signIn('sub', 'vantora://partners/ironworks-gym');
  await expect(app.seeText('View schedule')).toBeVisible();
  // Delays the banner's answer so that rows can be drawn before it, and the slowed processor below
  // stretches the drawing over more frames.
  await backend.fault({ match: 'bookingPaywallScreen', delay: 300 });
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // Not awaited here, because the sampling has to run while the button is pressed. The promise is
  // awaited at the end.
  const places = page.evaluate(async () => {
    const seen = new Set<number>();
    const rows = () =>
      document.querySelectorAll('[data-testid="class-schedule-list"] [role="listitem"]');
    // Goes on until at least 30 rows and the banner's text are both there. A last row drawn at 640
    // and later at 700 would leave two values in the set, so a single value means that it was seen
    // at one height.
    while (rows().length < 30 || !document.body.textContent?.includes('on hold')) {
      await new Promise(requestAnimationFrame);
      const last = [...rows()].at(-1);
      if (last) seen.add(Math.round(last.getBoundingClientRect().top));
    }
    return [...seen];
  });
  await app.press('View schedule');
  expect(await places).toHaveLength(1);
});
