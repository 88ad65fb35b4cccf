/*
 * Follows links that arrive at awkward moments: before the sign-in, over a claim, while the app is
 * still loading, or with a second tab open. A link may have to wait, but it must neither get lost
 * nor be followed twice. The count comes from the observability events the app sends to the
 * backend, filtered by step and link type.
 */
import { type App, expect, onFileWith, test } from '../../support';
import { driveApp } from '../../support/app';

const claim = {
  claim_flow_type: 'phone_number_campaign',
  type: 'non-blocking',
  notification_type: ['IN_APP'],
  claim_token: 'the-token',
};

const identityPage = 'vantora://url-id-with-action-token?url-id=account_billing_address';

/**
 * Counts the events for one step of one type of link. It reads the log as it stands, so a caller
 * that may be too early has to poll.
 */
const timesTold = async ({ backend }: App, step: string, type: string) =>
  (await backend.events('deeplink_observability')).filter(
    (event) => event.step === step && event.type === type,
  ).length;
const timesFollowed = (app: App, type: string) => timesTold(app, 'route_navigation_started', type);

test('A link from before the sign-in outlasts a claim', async ({ app, backend }) => {
  await backend.member('sub', { claim });
  await app.signIn('sub', 'vantora://settings');
  await app.see('message-close').click();
  await expect(app.see('settings-sign-out')).toBeVisible();
  // Both steps must be told exactly once, although the claim stood between the link and its
  // screen. Polling allows for events that arrive after the screen is visible.
  for (const step of ['initial_evaluation', 'evaluated_stack_mounted']) {
    await expect.poll(() => timesTold(app, step, 'settings')).toBe(1);
  }
});

test('Links that need no screen of a member are followed over a claim, once', async ({
  app,
  backend,
  page,
}) => {
  await backend.member('sub', { claim });
  await app.signIn('sub');
  await expect(app.see('message-close')).toBeVisible();
  // The wait for the popup starts before the link is followed, or a quick window could be missed.
  await Promise.all([page.waitForEvent('popup'), app.follow(identityPage)]);

  // With the claim taken away, the next link brings the member into the app. The identity page
  // must not open again then, which the last count checks.
  await backend.member('sub', { claim: null });
  await app.follow('vantora://app');
  await expect(app.see('TabContainer')).toBeVisible();
  await app.follow('vantora://profile');
  await backend.screen('Profile');
  expect(await timesFollowed(app, 'app')).toBe(1);
  expect(await timesFollowed(app, 'url-id-with-action-token')).toBe(1);
});

test('A link that comes while the signed-in app loads is followed once', async ({
  app,
  backend,
  page,
}) => {
  // Holds back the file with this text until the link has been followed, so the link surely
  // arrives while that file is still loading.
  await onFileWith(page, 'Unable to mount the stack', async (route) => {
    await app.follow('vantora://settings');
    await route.continue();
  });
  await app.signIn('sub');
  await backend.screen('Settings');
  expect(await timesFollowed(app, 'settings')).toBe(1);
  // A handler may still be busy when the test ends, and its errors should not count against it.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('Of two links, the one that comes as the app opens is followed last', async ({
  app,
  backend,
  page,
}) => {
  await page.addInitScript(() => {
    const opening = new MutationObserver(() => {
      if (!document.querySelector('[data-testid="TabContainer"]')) return;
      // The observer sees every later change too. Without this the link would be sent again and
      // again.
      opening.disconnect();
      const follow = () =>
        window.dispatchEvent(new CustomEvent('open-url', { detail: 'vantora://badges-list' }));
      // Two nested frames put the link just after the tab bar appears, when the link given at the
      // start may still be under way.
      requestAnimationFrame(() => requestAnimationFrame(follow));
    });
    opening.observe(document, { childList: true, subtree: true });
  });
  await app.signIn('sub', 'vantora://settings');
  await backend.screen('BadgesList');
  // Longer than a link waits before it tries again.
  await page.waitForTimeout(1500);
  await expect(app.see('settings-sign-out')).toHaveCount(0);
});

test('A page of the service leads back to the tab that opened it', async ({
  app,
  backend,
  context,
}) => {
  await app.signIn('sub', 'vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
  // The second tab shares the context, and so the sign-in, with the first. It must stay on its
  // settings while the first one is led back.
  const other = driveApp(await context.newPage(), backend);
  await other.open('vantora://settings');
  await expect(other.see('settings-sign-out')).toBeVisible();

  const opened = app.page.waitForEvent('popup');
  await app.follow(identityPage);
  const page = await opened;
  await page.getByRole('button', { name: 'Use my home address' }).click();
  const back = page.getByRole('link', { name: 'Back to the app' });
  await Promise.all([page.waitForEvent('close'), back.click()]);
  await expect(app.see('TabContainer')).toBeVisible();
  await expect(other.see('settings-sign-out')).toBeVisible();
});
