import { expect, meanwhile, refuseLateWindows, test } from '../../support';

const ASKS_FOR_PAGE = '/action-token/redir';
const payingPage = 'vantora://url-id-with-action-token?url-id=pay_now';

test.use({ showcase: true });

test.beforeEach(({ page }) => refuseLateWindows(page));

test('A page’s window opens with the press, and waits for the address', async ({ app, page }) => {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(/action-token\/redir/, async (route) => {
    await released;
    await route.continue();
  });
  await app.signIn('sus');
  const opened = page.waitForEvent('popup');
  await app.press('Pay now');
  const bill = await opened;
  await expect(bill.getByText('Loading')).toBeVisible();
  release();
  await expect(bill.getByRole('button', { name: 'Pay now' })).toBeVisible();
  const left = await bill.evaluate(() => [window.opener, sessionStorage.getItem('window-name')]);
  expect(left).toEqual([null, null]);
});

test('Where there is no page, its window closes and the member reads why', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('sus');
  await backend.fault({ match: ASKS_FOR_PAGE, status: 500 });
  const opened = page.waitForEvent('popup');
  await app.press('Pay now');
  const bill = await opened;
  await expect(page.getByRole('alertdialog')).toContainText('Sorry, didn’t see this one coming');
  await expect.poll(() => bill.isClosed()).toBe(true);
  await app.press('Close');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('A page that no press has asked for is offered as a link', async ({ app, page }) => {
  await app.signIn('sus');
  await expect(app.seeText('Pay now')).toBeVisible();
  await app.follow(payingPage);
  await expect(page.getByRole('alertdialog')).toContainText('Your page is ready');
  const opened = meanwhile(page.waitForEvent('popup'));
  await app.press('Open page');
  await expect((await opened).getByRole('button', { name: 'Pay now' })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
