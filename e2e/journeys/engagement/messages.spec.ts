/*
 * Tests of in-app messages: when they open, what may cover them, and that an answered one doesn't
 * return. The backend fixture seeds the messages and delays or fails requests, while the app
 * fixture drives the page. Tests that answer a message share closeForGood, and they set the app's
 * time before signing in.
 */
import { type App, expect, test } from '../../support';

test.use({
  flags: { is_in_app_messages_enabled: true },
});

for (const type of ['modal_gate', 'bottom_sheet_gate']) {
  test(`A page that is asked for is not hidden by a ${type}, which comes again`, async ({
    app,
    backend,
  }) => {
    await backend.member('sub', {
      inAppMessages: [{ id: 'ideas', type, placement: 'Attendance' }],
    });
    await app.signIn('sub');
    const message = app.see('in-app-message');
    await expect(message).toBeVisible();
    await app.follow('vantora://settings');
    await expect(message).toBeHidden();
    // A trial click checks that the button could be clicked but doesn't click it. It fails if the
    // message still covers the page, and the member stays signed in.
    await app.see('settings-sign-out').click({ trial: true });
    await app.page.goBack();
    await expect(message).toBeVisible();
  });
}

test('A message opens once its page has come, and not at all before', async ({
  app,
  backend,
  page,
}) => {
  await backend.member('sub', { inAppMessages: [{ id: 'ideas', type: 'modal_gate' }] });
  await backend.fault({ match: '/messages/ideas', delay: 600_000 });
  await app.signIn('sub');
  await page.waitForRequest(/messages\/ideas/);
  // The request for the message's page has been seen and its answer is held for ten minutes, so a
  // count of zero means the message isn't even in the document while it loads. count() looks once
  // and doesn't wait.
  expect(await page.getByTestId('in-app-message').count()).toBe(0);
  await app.press('Explore');
  await expect(app.see('in-app-message')).toBeVisible();
});

/** Answers the message, and lets the time pass in which another one would open. */
async function closeForGood({ page, see, waitOutDoublePress }: App) {
  const message = see('in-app-message');
  // The message's content lives in an iframe, which page locators don't search, so its Close has
  // to be found through the frame.
  const content = page.frameLocator('[data-testid="in-app-message"] iframe');
  await content.getByText('Close').click();
  await expect(message).toBeHidden();
  await waitOutDoublePress();
  // The trial click shows that nothing lies over the tabs, and the check after it that no second
  // message has opened in the meantime.
  await page.getByRole('tab', { name: 'Profile' }).click({ trial: true });
  await expect(message).toBeHidden();
}

test('A message shows once, though a slow service has sent it twice', async ({
  app,
  backend,
  page,
}) => {
  const message = { id: 'ideas', type: 'modal_gate', placement: 'Attendance' };
  await backend.member('sub', { inAppMessages: [message] });
  // Two answers are held for two seconds each. Leaving for the settings and coming back while the
  // first is under way makes the app ask twice, and both answers carry the same message.
  await backend.fault({ match: '/notifications/', delay: 2000, times: 2 });
  const answers: string[] = [];
  page.on('response', (answer) => {
    if (answer.url().includes('/next?')) answers.push(answer.url());
  });
  const asked = page.waitForRequest(/\/next\?/);
  await app.setTime(new Date());
  await app.signIn('sub');
  await asked;
  await app.follow('vantora://settings');
  await app.see('settings-sign-out').click({ trial: true });
  await page.goBack();
  await expect(app.see('in-app-message')).toBeVisible();
  // Both answers must be in before the message is closed, or a copy that arrives later would not
  // be covered by the checks in closeForGood.
  await expect.poll(() => answers).toHaveLength(2);
  await closeForGood(app);
});

test('An answered message stays away, though the service hears of it late', async ({
  app,
  backend,
}) => {
  await backend.member('sub', { inAppMessages: [{ id: 'ideas', type: 'modal_gate' }] });
  await backend.fault({ match: '/notifications/event/send', status: 500, times: 2 });
  await app.setTime(new Date());
  await app.signIn('sub');
  await expect(app.see('in-app-message')).toBeVisible();
  await closeForGood(app);
  await app.press('Explore');
  // Waits until no member has exactly one message left, meaning the service has heard of the
  // answer after two failed sends. Only then does the hidden message say something about the time
  // after.
  await expect
    .poll(async () => (await backend.world()).members)
    .not.toContainEqual(expect.objectContaining({ inAppMessages: [expect.anything()] }));
  await expect(app.see('in-app-message')).toBeHidden();
});

test('A message that needs an answer stays above the page that is asked for, and is over then', async ({
  app,
  backend,
}) => {
  await backend.member('sub', { inAppMessages: [{ id: 'ideas', type: 'modal_blocking_gate' }] });
  await app.setTime(new Date());
  await app.signIn('sub');
  await expect(app.see('in-app-message')).toBeVisible();
  await app.follow('vantora://explore');
  // The navigation has taken place although the message still lies above the new page; closing it
  // then has to leave that page free.
  await backend.screen('Explore');
  await closeForGood(app);
});
