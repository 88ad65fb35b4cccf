/*
 * Checks the separate windows in which the service's pages open. A press opens the window at once
 * with a loading text, and its address is asked for afterwards. The tests hold that request back
 * or let it fail, then look at what becomes of the window and what the member reads in the app.
 */
import type { Page } from '@playwright/test';
import { expect, meanwhile, refuseLateWindows, test } from '../../support';

const ASKS_FOR_PAGE = '/action-token/redir';
const payingPage = 'vantora://url-id-with-action-token?url-id=pay_now';

test.use({ showcase: true });

test.beforeEach(({ page }) => refuseLateWindows(page));

/** Keeps the question for the page’s address back until the returned function is called. */
async function holdAddress(page: Page) {
  // The promise runs its function at once, so this placeholder has been replaced by the real
  // release before the function returns.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(/action-token\/redir/, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

test('A page’s window opens with the press, and waits for the address', async ({ app, page }) => {
  const release = await holdAddress(page);
  await app.signIn('sus');
  // The wait begins before the press, since the window opens with it.
  const opened = page.waitForEvent('popup');
  await app.press('Pay now');
  const bill = await opened;
  await expect(bill.getByText('Loading')).toBeVisible();
  release();
  await expect(bill.getByRole('button', { name: 'Pay now' })).toBeVisible();
  // The window must keep no tie to the app: no opener, no referrer and no name left in its
  // storage.
  const left = await bill.evaluate(() => [
    window.opener,
    document.referrer,
    sessionStorage.getItem('window-name'),
  ]);
  expect(left).toEqual([null, '', null]);
});

test('Where there is no page, its window closes and the member reads why', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('sus');
  // The fault is set after the sign-in, so that it meets the request made by the press.
  await backend.fault({ match: ASKS_FOR_PAGE, status: 500 });
  const opened = page.waitForEvent('popup');
  await app.press('Pay now');
  const bill = await opened;
  await expect(page.getByRole('alertdialog')).toContainText('Sorry, didn’t see this one coming');
  await expect.poll(() => bill.isClosed()).toBe(true);
  await app.press('Close');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

// The two cases differ in the answer. After a reload the address is never released, and the window
// must close without it. After a sign-out it is released late, and must neither keep the window
// open nor bring up a message.
for (const end of ['a reload', 'a sign-out']) {
  test(`A window doesn’t wait for its page beyond ${end} of the app`, async ({ app, page }) => {
    await app.signIn('sus');
    const release = await holdAddress(page);
    const opened = page.waitForEvent('popup');
    await app.press('Pay now');
    const bill = await opened;
    await expect(bill.getByText('Loading')).toBeVisible();
    if (end === 'a reload') {
      await page.reload();
    } else {
      await app.follow('vantora://settings');
      await app.press('Log out');
      await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
      release();
    }
    await expect.poll(() => bill.isClosed()).toBe(true);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  });
}

test('A page that no press has asked for is offered as a link', async ({ app, page }) => {
  await app.signIn('sus');
  await expect(app.seeText('Pay now')).toBeVisible();
  // Following a link is no press, so the app shows a dialog instead of a window. The press on its
  // button then opens the page.
  await app.follow(payingPage);
  await expect(page.getByRole('alertdialog')).toContainText('Your page is ready');
  const opened = meanwhile(page.waitForEvent('popup'));
  await app.press('Open page');
  await expect((await opened).getByRole('button', { name: 'Pay now' })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
