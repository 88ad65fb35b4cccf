import type { Page } from '@playwright/test';
import { expect, test } from '../../support';

/** Notes when this element first shows, on each load of the page. */
const watchFor = (page: Page, testId: string) =>
  page.addInitScript((id) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(`[data-testid="${id}"]`)) return;
      document.documentElement.dataset.shownAt = String(performance.now());
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true });
  }, testId);

/**
 * Checks the size of the scripts until the screen shows. What the screen loads afterwards, such as
 * drawings, doesn't count.
 */
async function expectScriptsWithin(page: Page, mostBytes: number) {
  const scripts = await page.evaluate(() => {
    const shownAt = Number(document.documentElement.dataset.shownAt);
    const readAt = Number(performance.getEntriesByType('navigation')[0]?.toJSON().domInteractive);
    return performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < shownAt)
      .map(({ name, encodedBodySize, startTime }) => ({
        name,
        bytes: encodedBodySize,
        isAskedByPage: startTime < readAt,
      }));
  });
  const total = scripts.reduce((sum, { bytes }) => sum + bytes, 0);
  console.log(`${test.info().title}: ${total} bytes`);
  expect(total).toBeGreaterThan(0);
  expect(total, JSON.stringify(scripts, null, 1)).toBeLessThanOrEqual(mostBytes);
  return scripts.filter(({ isAskedByPage }) => !isAskedByPage);
}

test('The scripts before the signed-out first screen stay under 300 kB', async ({ app, page }) => {
  await watchFor(page, 'walkthrough-next');
  await app.open();
  await expect(app.see('walkthrough-next')).toBeVisible();
  const late = await expectScriptsWithin(page, 300_000);
  expect(late, 'scripts that the page did not ask for itself').toEqual([]);
});

test.describe(() => {
  test.use({ showcase: true });

  test('The scripts before the check-in tab has its partners stay under 450 kB', async ({
    app,
    page,
  }) => {
    await watchFor(page, 'button-partner');
    await app.signIn('sub');
    await expect(app.see('button-partner')).toBeVisible();
    await app.open();
    await expect(app.see('button-partner')).toBeVisible();
    const late = await expectScriptsWithin(page, 450_000);
    // The signed-in app's own file is larger. Some small ones may be for the screens that come next.
    for (const { name, bytes } of late) expect(bytes, name).toBeLessThan(50_000);
  });
});
