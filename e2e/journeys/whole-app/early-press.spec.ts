/*
 * Checks that pressing the answer too early sends no cancellation, and that a press after enough
 * time sends exactly one. The clock stands still, the timed presses come in two rounds with the
 * window closed in between, and the backend's `cancelBookedAttendance` operations are counted
 * after each.
 */
import { rows } from '../../screens';
import { find, goTo, start } from '../../screens/browser';
import { expect, test } from '../../support';
import { pass, pressAfter } from '../../support/timed-presses';

test('"Yes, cancel booking" counts once it was read, however early it was pressed first', async ({
  app,
  backend,
  page,
}) => {
  const row = rows.find(({ title }) => title === 'ClassSlotDetails, cancelling');
  if (!row) throw new Error('The row is gone.');
  const scene = await start(app, row, 'sub');
  await goTo(app, { ...row, presses: ['Manage booking'] }, scene);
  const opener = find(app, 'Cancel booking');
  await opener.click({ trial: true });
  // `pauseAt` goes forward only, so the new time is the page's own time and three seconds more.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 3000);
  const cancelled = () => backend.operations('cancelBookedAttendance');
  const answer = find(app, 'Yes, cancel booking');

  await pressAfter(page, opener, [0]);
  await pressAfter(page, answer, [700, 700, 700]);
  await pass(page, 500);
  expect(await cancelled()).toEqual([]);

  await app.press('Close window');
  await pass(page, 3000);
  await pressAfter(page, opener, [0]);
  await pressAfter(page, answer, [700, 800, 800]);
  expect(await cancelled()).toEqual([]);
  await expect(page.getByRole('button', { name: 'Yes, cancel booking' })).toHaveCSS(
    'opacity',
    '0.4',
  );
  await pressAfter(page, answer, [800]);
  await expect.poll(cancelled).toHaveLength(1);
});
