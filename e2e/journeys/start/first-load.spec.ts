import { expect, test } from '../../support';

const MOST_SCRIPT_BYTES = 310_000;

test('The scripts before the signed-out first screen stay under 310 kB', async ({ app, page }) => {
  await app.open();
  await expect(app.see('walkthrough-next')).toBeVisible();
  // What the screen asks for once it stands, such as its drawings, is not waited for.
  const scripts = await page.evaluate(() => {
    const shownAt = Number(document.documentElement.dataset.shownAt);
    return performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < shownAt)
      .map(({ name, encodedBodySize }) => ({ name, bytes: encodedBodySize }));
  });
  const total = scripts.reduce((sum, { bytes }) => sum + bytes, 0);
  console.log(`First load: ${total} bytes of scripts`);
  expect(total).toBeGreaterThan(0);
  expect(total, JSON.stringify(scripts, null, 1)).toBeLessThanOrEqual(MOST_SCRIPT_BYTES);
});

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[data-testid="walkthrough-next"]')) return;
      document.documentElement.dataset.shownAt = String(performance.now());
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true });
  }),
);
