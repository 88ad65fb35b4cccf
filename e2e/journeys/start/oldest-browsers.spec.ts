/*
 * Removes newer browser features before the app's scripts run, then signs in and walks to a class
 * schedule, which shows that the app manages without them.
 */
import { expect, signInOnPage, test } from '../../support';

test('Without what the oldest browsers lack, a member signs in and opens a schedule', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => {
    const lacking: [object, string][] = [
      [AbortSignal, 'any'],
      [Element.prototype, 'checkVisibility'],
      [Promise, 'withResolvers'],
      [Promise, 'try'],
      [Object, 'groupBy'],
      [Map, 'groupBy'],
      [URL, 'parse'],
      [window, 'requestIdleCallback'],
      [window, 'Iterator'],
    ];
    // Deleting a property that is already absent does no harm, so the list also suits browsers
    // that lack some of these.
    for (const [owner, name] of lacking) Reflect.deleteProperty(owner, name);
  });
  await signInOnPage(app, 'sub');
  await app.press('Explore');
  await app.press('Ironworks Gym');
  await app.press('View schedule');
  await expect(app.see('class-schedule-list')).toBeVisible();
});
