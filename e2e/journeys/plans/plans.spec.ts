import type { Page } from '@playwright/test';
import { type App, expect, onFileWith, test } from '../../support';
import { planPage } from './pages';

const pressBack = (page: Page) => page.evaluate(() => window.history.back());
const see = (page: Page, plan: string) => planPage(page).getByRole('link', { name: `See ${plan}` });
const placesNear = (page: Page) => planPage(page).locator('#figures-plan-summit dd').first();
const NOTICE = 'AddFamilyMemberNotification_Content';

async function buyFirstPlan({ page, signIn }: App) {
  await signIn('mem');
  await see(page, 'Flow').click();
  await planPage(page).getByRole('button', { name: 'Start 7 free days' }).click();
  // Or a screen reader would say nothing about the purchase.
  await expect(planPage(page).getByRole('heading', { name: 'You’re in!' })).toBeFocused();
  await planPage(page).getByRole('link', { name: 'Find something to do' }).click();
}

test('An invitation whose code comes late keeps back no other prompt, and shows after it', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({
    is_in_app_messages_enabled: true,
  });
  await backend.member('mem', { inAppMessages: [{ id: 'ideas', type: 'modal_gate' }] });
  let deliver: () => unknown = () => expect(NOTICE).toBe('asked for');
  await onFileWith(page, NOTICE, (route, body) => {
    deliver = () => route.fulfill({ contentType: 'text/javascript', body });
  });
  await buyFirstPlan(app);
  const message = page.frameLocator('[data-testid="in-app-message"] iframe');
  await message.getByText('Close').click();
  await expect(app.see('in-app-message')).toBeHidden();
  await deliver();
  await expect(app.see(NOTICE)).toBeVisible();
});

test('A member buys a first plan, is asked to bring the family, and is still a subscriber after a restart', async ({
  app,
  backend,
  page,
}) => {
  await buyFirstPlan(app);
  await expect(app.see(NOTICE)).toContainText('bring your family along');
  const opened = page.waitForEvent('popup');
  await app.press('Add a family member');
  const family = await opened;
  await expect(app.see(NOTICE)).toBeHidden();
  expect(await backend.event('search_add_family_member')).toHaveProperty('source_type', 'in_app');

  await family.getByLabel('Name').fill('Noor Haddad');
  await family.getByLabel('Email address').fill('noor');
  await family.getByRole('button', { name: 'Send the invitation' }).click();
  await expect(family.getByRole('alert')).toContainText('email address');
  await family.getByLabel('Email address').fill('noor@kestova.test');
  await family.getByRole('button', { name: 'Send the invitation' }).click();
  await expect(family.getByRole('listitem')).toContainText('Noor Haddad');

  await app.open();
  await expect(app.see('TabItem2')).toBeVisible();
});

test('A plan that was bought while the app was closed is found at the next start', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await see(page, 'Peak').click();
  await planPage(page).getByRole('button', { name: 'Start Peak' }).click();
  await backend.event('purchase_completed');
  await app.open();
  await expect(app.see('TabItem2')).toBeVisible();
});

test('The catalogue follows the place and the distance that the member chooses', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await expect(planPage(page).getByRole('button', { name: 'Current location' })).toBeVisible();
  expect(await backend.trace('webview_plan_management_interactive')).toBeDefined();
  const atFirst = Number(await placesNear(page).textContent());
  await planPage(page).getByLabel('Distance').selectOption('2000');
  await expect.poll(async () => Number(await placesNear(page).textContent())).toBeLessThan(atFirst);

  await planPage(page).getByRole('button', { name: 'Current location' }).click();
  await page.getByPlaceholder('Address, area or ZIP code').fill('Foundry Lane');
  await app.seeText(/^Foundry Lane/).click();
  await expect(planPage(page).getByRole('button', { name: /Foundry Lane/ })).toBeVisible();
});

test('Back from a plan leads to the other plans, also after another screen, and from there out of the app', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  const seeFlow = see(page, 'Flow');
  const buy = planPage(page).getByRole('button', { name: 'Start 7 free days' });
  const placeOf = () =>
    planPage(page)
      .locator('html')
      .evaluate((root) => root.scrollTop);
  for (const back of [pressBack, () => planPage(page).getByLabel('Back').click()]) {
    await seeFlow.click();
    await expect(buy).toBeVisible();
    await app.follow('vantora://settings');
    await backend.screen('Settings');
    await app.press('Back');
    await expect(buy).toBeVisible();
    await back(page);
    await expect(seeFlow).toBeVisible();
    await expect.poll(placeOf).toBeGreaterThan(0);
  }
  await pressBack(page);
  await expect(page).toHaveURL('about:blank');
});

test('The plans take presses while another page comes, and at once after Back', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await expect(see(page, 'Flow')).toBeVisible();
  await page.route(/login-actions/, () => undefined);
  await see(page, 'Flow').click();
  await expect(app.see('line_loading')).toBeVisible();
  await pressBack(page);
  await expect(app.see('line_loading')).toBeHidden();
  await page.unroute(/login-actions/);
  await see(page, 'Stride').click();
  await expect(planPage(page).getByRole('heading', { name: 'Stride' })).toBeVisible();
  await expect(planPage(page).getByRole('button', { name: 'Start 7 free days' })).toBeVisible();
  await planPage(page).getByLabel('Distance').selectOption('2000');

  await page.route(/login-actions/, () => undefined);
  await pressBack(page);
  await expect(see(page, 'Flow')).toBeVisible();
  await expect(planPage(page).getByLabel('Distance')).toHaveValue('2000');
  await see(page, 'Flow').click();
  await planPage(page).getByRole('link', { name: 'Look around first' }).click();
  await backend.screen('Explore');
});

test('The page’s own way back from a purchase that is being sent leads to the tabs, too', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await see(page, 'Flow').click();
  await backend.fault({ match: '/site/actions', delay: 2000 });
  const sent = page.waitForRequest(/site\/actions/);
  await planPage(page).getByRole('button', { name: 'Start 7 free days' }).click();
  await sent;
  await page.route(/login-actions/, () => undefined);
  await planPage(page).getByLabel('Back').click();
  await expect(app.see('TabItem2')).toBeVisible();
});

test('Back from a plan that cannot be had leads to the others, also after another try', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  const seeFlow = see(page, 'Flow');
  await expect(seeFlow).toBeVisible();
  for (const isTriedAgain of [false, true]) {
    await page.route(/login-actions/, (route) => route.abort());
    await seeFlow.click();
    await backend.screen('Feedback');
    await expect(app.seeText('Try again')).toBeVisible();
    await page.unroute(/login-actions/);
    await page.route(/login-actions/, () => undefined);
    if (isTriedAgain) {
      await app.press('Try again');
      await expect(app.see('line_loading')).toBeVisible();
    }
    await pressBack(page);
    await expect(seeFlow).toBeVisible();
    await expect(app.see('line_loading')).toBeHidden();
    await page.unroute(/login-actions/);
  }
  await pressBack(page);
  await expect(page).toHaveURL('about:blank');
});

test('A catalogue that cannot be had is asked for again, and leads on to the profile', async ({
  app,
  backend,
  page,
}) => {
  await backend.fault({ match: '/action-token/redir', status: 500, times: 2 });
  await app.signIn('ine');
  await app.press('Try again');
  await backend.screen('Feedback');
  await app.press('Try again');
  await expect(planPage(page).getByText('Plans come with an employer')).toBeVisible();
  await planPage(page).getByRole('link', { name: 'Your profile' }).click();
  await backend.screen('Profile');
});

test('A foreign page in the web view can’t send events and doesn’t get the position', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await expect(placesNear(page)).toBeVisible();
  await page.route('http://elsewhere.test/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<body><script>
        addEventListener('message', ({ data }) => document.body.append(JSON.stringify(data)));
        parent.postMessage({ type: 'state', url: location.href, loading: false }, '*');
        for (const type of ['getGeolocation', 'getLocationInfo', 'changeLocation', 'event']) {
          const data = { eventLabel: 'from_elsewhere', eventData: {} };
          parent.postMessage({ type: 'message', data: JSON.stringify({ type, data }) }, '*');
        }
        document.body.append('Asked');
      </script>`,
    }),
  );
  await page
    .locator('iframe')
    .evaluate((frame) => frame.setAttribute('src', 'http://elsewhere.test/'));
  const body = planPage(page).locator('body');
  await expect(body).toHaveText('Asked', { useInnerText: true });
  await app.follow('vantora://profile');
  await backend.screen('Profile');
  expect(await backend.events('from_elsewhere')).toEqual([]);
  expect(await page.frames().at(-1)?.locator('body').textContent()).not.toContain('latitude');
});

test.describe('A former subscriber', () => {
  test.beforeEach(async ({ backend }) => {
    const cancellation = { at: Date.now() - 86_400_000, canBeUndone: false };
    await backend.member('sub', { subscription: { cancellation } });
  });

  test('is offered the old plan once a week', async ({ app, backend, page }) => {
    await app.signIn('sub');
    await expect(app.see('repurchase-bottom-sheet')).toBeVisible();
    await app.passMinutes(5 * 24 * 60);
    await app.open();
    await expect(placesNear(page)).toBeVisible();
    expect(await backend.operations('GetRepurchasablePlan')).toHaveLength(1);
    await app.passMinutes(3 * 24 * 60);
    await app.open();
    await expect(app.see('repurchase-bottom-sheet')).toBeVisible();
  });

  test('has the tabs as soon as the account status can be had', async ({ app, backend, page }) => {
    await app.signIn('sub');
    await app.press('Reactivate Peak');
    await planPage(page).getByRole('button', { name: 'Start Peak' }).click();
    await backend.event('purchase_completed');
    await backend.fault({ match: 'GetUserAccountStatus', status: 500, times: 0 });
    await backend.fault({ match: 'userProvider', status: 500, times: 0 });
    await page.goBack();
    await backend.event('mirel_stack_cache_used');
    await backend.clearFaults();
    await expect(app.see('TabItem2')).toBeVisible();
  });

  for (const leave of ['by Back', 'by signing out'] as const) {
    test(`buys it again and leaves ${leave}`, async ({ app, backend, page }) => {
      await app.signIn('sub');
      await app.press('Reactivate Peak');
      await planPage(page).getByRole('button', { name: 'Start Peak' }).click();
      await backend.event('purchase_completed');
      if (leave === 'by Back') {
        await page.goBack();
        await backend.screen('Explore');
        await expect(app.see('TabItem2')).toBeVisible();
      } else {
        await app.follow('vantora://settings');
        await app.press('Log out');
        await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
      }
    });
  }
});

test('A subscriber pauses, resumes and cancels the plan from the settings', async ({
  app,
  page,
}) => {
  await app.signIn('sub', 'vantora://settings');
  const opened = page.waitForEvent('popup');
  await app.press(/plan/i);
  const menu = await opened;
  await menu.getByRole('button', { name: 'Pause for 30 days' }).click();
  await menu.getByRole('button', { name: 'Resume my plan' }).click();
  await expect(menu.getByText(/^Renews on/)).toBeVisible();
  await menu.getByRole('link', { name: 'Cancel my plan' }).click();
  await menu.getByRole('button', { name: 'Cancel my plan' }).click();
  await expect(menu.getByText(/^Ends on/)).toBeVisible();
});
