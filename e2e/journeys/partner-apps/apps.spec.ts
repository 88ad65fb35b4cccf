/*
 * Walks through the partner apps part of the app: the list, an app's page, its activation, and the
 * purchase or payment that can come before it. Tests sign in as one kind of member, act through
 * the page as that member would, and then compare what is visible with the events and operations
 * that the backend recorded. Faults that the first load must meet are set before sign-in, because
 * signing in already asks for the data.
 */
import { expect, refuseLateWindows, test } from '../../support';

const APP = 'vantora://apps/stillpond';

test.describe('A member with apps only', () => {
  test.use({ flags: { enable_nutrition_exclusive_flow: true } });

  test('activates an app, finds it among the activated ones, is sold no plan, and can sign out', async ({
    app,
    backend,
    page,
  }) => {
    await refuseLateWindows(page);
    await app.signIn('nut');
    await expect(app.seeText('Sunday Pot')).toBeVisible();
    // The app seen just above proves that the list has loaded; before that, a count of zero would
    // pass at once and show nothing.
    await expect(page.getByText('Milepost')).toHaveCount(0);
    await app.press('Activate: Label Lens');
    expect(await backend.event('PV_partner_page')).toMatchObject({
      origin: 'AppsList',
      feature: 'app_page',
    });
    // Both passes press the same button and must get a window, yet a single link operation is
    // expected afterwards: the second press has to use the link that the first one fetched.
    for (const _ of ['asks for the link', 'opens the held link']) {
      // The wait starts before the click, since a popup that opens during the click would
      // otherwise be missed.
      const opened = page.waitForEvent('popup');
      await app.see('app-activate-button').click();
      const partner = await opened;
      await expect(partner.getByRole('heading')).toContainText('Label Lens');
      await partner.close();
    }
    expect(await backend.operations('appActivationLink')).toHaveLength(1);

    await page.goBack();
    await app.comeBack();
    await expect(app.see('activated-apps')).toContainText('Label Lens');
    await app.press('Settings');
    await expect(app.see('settings-option-account')).toBeVisible();
    await expect(app.see('settings-option-plan')).toBeHidden();
    await app.press('Log out');
    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  });

  test('gets past a list and a page that fail', async ({ app, backend }) => {
    // The load at sign-in and the first retry use up the two failures, so the second retry gets
    // the list.
    await backend.fault({ match: 'appsList', status: 500, times: 2 });
    await app.signIn('nut');
    await app.press('Try again');
    // Waits for the second failure, so that the next press sends a third request and does not land
    // on the first error.
    await expect.poll(() => backend.events('apps_list_error')).toHaveLength(2);
    await app.press('Try again');
    await expect(app.seeText('Label Lens')).toBeVisible();

    await app.follow('vantora://apps/no-such-app');
    await app.press('Try again');
    await app.press('Close window');
    await backend.screen('AppsList');
    // One request came from following the link and one from trying again; closing the window adds
    // none.
    expect(await backend.operations('appPage')).toHaveLength(2);
  });

  test('is told each time that the list comes empty, and Back leaves the app', async ({
    app,
    backend,
    page,
  }) => {
    // Here the request succeeds but carries no list. Three such answers cover the load at sign-in
    // and both retries, so the list is still empty at the end.
    await backend.fault({ match: 'appsList', data: { appsList: null }, times: 3 });
    await app.signIn('nut');
    for (const asked of [1, 2]) {
      await expect.poll(() => backend.operations('appsList')).toHaveLength(asked);
      await app.press('Try again');
    }
    await expect(app.seeText('Try again')).toBeVisible();
    // Later, because the page may be gone before it can answer.
    await page.evaluate(() => void setTimeout(() => history.back()));
    // A new browser page starts at about:blank, so arriving there shows that the list was the
    // app's first history entry.
    await expect(page).toHaveURL('about:blank');
  });
});

test('An app’s page leads to its photos and its story, and loads again after a lost connection', async ({
  app,
  backend,
  page,
}) => {
  await backend.fault({ match: 'appPage', drop: true, times: 0 });
  await app.signIn('sub', APP);
  await expect(app.seeText('You’re offline')).toBeVisible();
  // Nothing is pressed after this: once the connection is back, the page has to load by itself.
  await backend.clearFaults();

  await app.press(/^About Stillpond/);
  await expect(app.seeText('Already a subscriber?')).toBeVisible();
  await page.goBack();
  // Counting starts at 0, so nth(2) is the third photo: the gallery shows 3/5 while the event
  // reports position 2.
  await page.locator('img[src*="/banners/"]:visible').nth(2).click();
  await expect(app.seeText('3/5')).toBeVisible();
  expect(await backend.event('partner_photo_selected')).toHaveProperty('photo_position', 2);
});

test('A member without a plan is offered the cheapest one with this app, and buys it', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem', 'vantora://apps/lowlamp');
  await app.press('Try Flow for free');
  expect(await backend.event('plan_selected')).toMatchObject({
    label: 'app_page',
    has_free_trial: true,
  });
  // The purchase runs in a frame inside the page, so its buttons have to be looked up through that
  // frame and not on the page.
  const purchase = page.locator('iframe:visible').last().contentFrame();
  await purchase.getByRole('button', { name: 'Start 7 free days' }).click();
  await purchase.getByRole('button', { name: 'Find something to do' }).click();
  await expect(app.see('TabItem2')).toBeVisible();
  // Following the same link after the purchase shows the changed state: the button can be pressed
  // and the offer is gone.
  await app.follow('vantora://apps/lowlamp');
  await expect(app.see('app-activate-button')).toBeEnabled();
  await expect(app.see('offer-details-button')).toBeHidden();
});

test.describe('With the suspended-plan check', () => {
  test.use({ flags: { enable_suspended: true } });

  test('a suspended member is asked to pay first, and can activate afterwards', async ({
    app,
    backend,
    page,
  }) => {
    await app.signIn('sus', APP);
    await app.see('app-activate-button').click();
    const opened = page.waitForEvent('popup');
    await app.press('Pay now');
    const payment = await opened;
    await payment.getByRole('button', { name: 'Pay now' }).click();
    await expect(payment.getByText('Your plan is active again')).toBeVisible();
    // Checked before the second attempt, whose own request would hide whether the first press had
    // already asked for a link while the plan was suspended.
    expect(await backend.operations('appActivationLink')).toEqual([]);

    await payment.close();
    // Goes by way of the home screen, so the link opens the app's page from elsewhere and not on
    // top of itself.
    await app.follow('vantora://home');
    await expect(app.see('TabItem2')).toBeVisible();
    await app.follow(APP);
    await app.see('app-activate-button').click();
    expect(await backend.event('app_activate_status')).toHaveProperty('status', true);
  });
});
