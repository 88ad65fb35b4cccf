import { expect, test } from '../../support';

test.use({
  flags: { is_in_app_messages_enabled: true, in_app_messages_request_timeout_ms: 20_000 },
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
    await app.see('settings-sign-out').click({ trial: true });
    await app.page.goBack();
    await expect(message).toBeVisible();
  });
}

test('A message that needs an answer stays above the page that is asked for', async ({
  app,
  backend,
  page,
}) => {
  const message = { id: 'ideas', type: 'modal_blocking_gate', placement: 'Attendance' };
  await backend.member('sub', { inAppMessages: [message] });
  await app.signIn('sub');
  await expect(app.see('in-app-message')).toBeVisible();
  await app.follow('vantora://settings');
  await backend.screen('Settings');
  await page.frameLocator('[data-testid="in-app-message"] iframe').getByText('Close').click();
  await app.see('settings-sign-out').click({ trial: true });
});
