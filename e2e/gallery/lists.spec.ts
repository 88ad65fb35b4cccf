/*
 * Drives the gallery's lists in a browser by mouse, wheel and finger, then compares scroll
 * offsets, spinners and the log text that the page writes. Tests reach a section through its
 * address and measure a path over the list with `pathOver`, which mouse drags and finger swipes
 * share. Logs are compared as whole texts, so a missing, extra or misplaced event fails a test.
 * Offsets are mostly polled, because a list may still be moving to its stop when a gesture ends.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, swipe, test } from '../support';

/**
 * Returns a function rather than a number, so that `expect.poll` can read the offset again until
 * it matches. Rounding is needed because `scrollLeft` can be a fraction.
 */
const offsetOf = (list: Locator) => () => list.evaluate((node) => Math.round(node.scrollLeft));

/** Opens a section and waits until its list can be dragged, for which it first loads a script. */
async function open(page: Page, section: string, list: string) {
  await page.goto(`/?section=${section}`);
  await expect(page.getByTestId(list).first()).toHaveAttribute('data-scrolling', 'ready');
}

/**
 * Centres the sideways part of the path on the target: with x = -200 on a box from 0 to 300, it
 * runs from 250 to 50. The vertical part starts 30 below the top edge instead, which leaves room
 * to pull down.
 */
async function pathOver(target: Locator, { x = 0, y = 0 }) {
  const box = await target.boundingBox();
  if (!box) throw new Error('What is to be dragged has no place');
  const from = { x: box.x + box.width / 2 - x / 2, y: box.y + 30 };
  return [from, { x: from.x + x, y: from.y + y }] as const;
}

/** Drags with the mouse, and rests before releasing, so that the list doesn't scroll on. */
async function drag(target: Locator, way: { x?: number; y?: number }) {
  const page = target.page();
  const [from, to] = await pathOver(target, way);
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 8 });
  await page.waitForTimeout(150);
  await page.mouse.up();
}

test('Every kind of list follows a mouse, snaps and tells of it', async ({ app, page }) => {
  await open(page, 'SidewaysLists', 'FlashList');
  for (const kind of ['ScrollView', 'FlatList', 'List', 'FlashList']) {
    const list = app.see(kind);
    await drag(list, { x: -200 });
    await expect(app.see(`${kind}-log`)).toHaveText(`${kind}: begin end rest`);
    // The drag covers 200, but the stops lie 160 apart, so the list has to settle back to 160.
    await expect.poll(offsetOf(list)).toBe(160);
    await list.getByText('Wednesday').click();
    await expect(app.see(`${kind}-log`)).toHaveText(`${kind}: begin end rest Wednesday`);
  }
});

test('A wheel and a finger end at a stop too', async ({ app, page }) => {
  await open(page, 'SidewaysLists', 'FlatList');
  await app.see('ScrollView').hover();
  // The wheel acts on whatever is under the pointer, hence the hover before it. A turn of 100 must
  // still end at the stop at 160.
  await page.mouse.wheel(100, 0);
  await expect(app.see('ScrollView-log')).toHaveText('ScrollView: begin end rest');
  await expect.poll(offsetOf(app.see('ScrollView'))).toBe(160);

  await swipe(page, ...(await pathOver(app.see('FlatList'), { x: -120 })));
  await expect(app.see('FlatList-log')).toHaveText('FlatList: begin end rest');
  // Reads once without polling, since the log has already reported the rest. An offset of 0 is not
  // accepted, so the swipe must have moved the list.
  expect([160, 320, 480]).toContain(await offsetOf(app.see('FlatList'))());
});

test('A long pull refreshes, a short one and a scroll do not', async ({ app, page }) => {
  await open(page, 'PullToRefresh', 'pulled');
  const list = app.see('pulled');
  const spinner = list.getByRole('progressbar');
  await drag(list, { y: 50 });
  await expect(spinner).toHaveCount(0);
  await drag(list, { y: 150 });
  await expect(spinner).toBeVisible();
  await page.getByRole('button', { name: 'Answer' }).first().click();
  await expect(spinner).toHaveCount(0);

  // One measured path serves both ways: downwards it pulls, upwards it scrolls. The log must stay
  // empty after the pull and fill only after the scroll.
  const [top, bottom] = await pathOver(list, { y: 150 });
  await swipe(page, top, bottom);
  await expect(spinner).toBeVisible();
  await expect(app.see('pulled-log')).toHaveText('Heard:');
  await swipe(page, bottom, top);
  await expect(app.see('pulled-log')).toHaveText('Heard: begin end rest');
});

test('A carousel opens at its first item and reports where it rests', async ({ app, page }) => {
  await open(page, 'Carousels', 'carousel');
  const carousel = app.see('carousel');
  // Items are 280 apart, so 560 is two steps in and leaves items to the left. Dragging right by 80
  // goes back one whole step to 280, and the last item rests at 6 × 280 = 1680.
  await expect.poll(offsetOf(carousel)).toBe(560);
  await drag(carousel, { x: 80 });
  await expect(app.see('carousel-shown')).toHaveText('Tuesday');
  await expect.poll(offsetOf(carousel)).toBe(280);
  await page.getByRole('button', { name: 'To the last' }).first().click();
  await expect.poll(offsetOf(carousel)).toBe(1680);
  await expect(app.see('carousel-shown')).toHaveText('Sunday');
});

test('Reanimated and Gesture Handler work, also with a header', async ({ app, page }) => {
  await page.goto('/?section=Reanimated');
  const circle = page.getByRole('button', { name: 'Refresh' }).first().locator('div').first();
  await expect(circle).toHaveCSS('background-color', 'rgb(255, 255, 255)');
  await app.see('followed').evaluate((node) => {
    node.scrollTop = 200;
  });
  await expect(circle).toHaveCSS('background-color', 'rgb(211, 255, 96)');

  const cards = page.getByTestId('swiped');
  // Unlike `toHaveCount`, `count()` doesn't retry, so the number is taken before the drag and the
  // expectation waits for one card fewer.
  const before = await cards.count();
  await drag(cards.first(), { x: 200 });
  await expect(cards).toHaveCount(before - 1);
});
