/*
 * Puts a claim on a member and checks whether it lets them into the app. A blocking claim has to
 * be settled on its page, while a non-blocking one can be closed. The backend's request log shows
 * how often the app asked about the claim, which tells a real check from a screen that merely
 * stayed open.
 */
import { type App, expect, test } from '../../support';

/**
 * Claims are blocking unless a test says otherwise. The result is the change to hand to
 * backend.member.
 */
const claim = (flow: string, type = 'blocking') => ({
  claim: {
    claim_flow_type: flow,
    type,
    notification_type: ['IN_APP'],
    claim_token: 'the-token',
  },
});

/**
 * Matches a GET whose path ends right after the token. A path like /v1/claim/the-token counts, one
 * with a further part behind it does not.
 */
const isClaimCheck = ({ method, path }: Record<string, unknown>) =>
  method === 'GET' && /\/v1\/claim\/[^/]+$/.test(String(path));

async function timesAsked(app: App) {
  return (await app.backend.log('rest')).filter(isClaimCheck).length;
}

test('A claim that can wait is closed and not asked for again', async ({ app, backend }) => {
  await backend.member('sub', claim('phone_number_campaign', 'non-blocking'));
  await app.signIn('sub');
  await expect(app.seeText('You can now add your cell phone number')).toBeVisible();
  await app.see('message-close').click();
  await expect(app.see('TabContainer')).toBeVisible();
  expect(await backend.event('clicked_on_claim_feedback_close_button')).toEqual({});
  expect(await timesAsked(app)).toBe(1);
});

test('A claim that cannot be asked for in time keeps nobody out', async ({ app, backend }) => {
  await backend.member('sub', claim('confirm_email'));
  // The answer takes six seconds, longer than the app is willing to wait, so the member gets in
  // without it.
  await backend.fault({ match: '/v1/claim/', delay: 6000, times: 0 });
  await app.signIn('sub');
  await expect(app.see('TabContainer')).toBeVisible();
});

test.describe(() => {
  test.use({ locale: 'es-ES' });

  test('A claim is settled on its page, and the way into the app is free', async ({
    app,
    backend,
    page,
  }) => {
    // Without the text service the built-in texts are shown.
    await backend.fault({ match: '/texts', status: 503, times: 0 });
    await backend.member('sub', claim('account_billing_address'));
    await app.signIn('sub');
    await expect(app.seeText('Kestova needs your billing address')).toBeVisible();
    // A blocking claim offers no way to close it, unlike the one that can wait.
    await expect(app.see('message-close')).toHaveCount(0);
    await app.see('claim-link').click();
    await expect(app.seeText('Kestova needs your billing address')).toBeVisible();
    // The sign-in asked once and the press on the link asked again, which makes two. The claim is
    // still open, so its screen stays.
    expect(await timesAsked(app), 'whoever says it is settled is checked').toBe(2);

    const opened = page.waitForEvent('popup');
    await app.see('claim-action').getByText('Añadir').click();
    const form = await opened;
    await form.getByRole('button', { name: 'Usar mi domicilio' }).click();
    await expect(form.getByText('Tu dirección de facturación está guardada.')).toBeVisible();
    await form.close();
    // The address was saved in another window. The app learns of it when the member comes back to
    // it.
    await app.comeBack();
    await expect(app.see('TabContainer')).toBeVisible();
  });
});

test('A claim of a new kind still leads to its page', async ({ app, backend }) => {
  await backend.member('sub', claim('brand_new'));
  await app.signIn('sub');
  await backend.screen('ClaimFeedback');
  await expect(app.see('claim-action')).toBeVisible();
  // An unknown kind gets the button to its page, but not the link for saying that it is settled.
  await expect(app.see('claim-link')).toHaveCount(0);
});

test('New terms are read, accepted and never asked for again', async ({ app, backend, page }) => {
  await backend.member('sub', claim('accept_legal_docs'));
  await app.signIn('sub');
  await expect(
    app.seeText(/^I have read and accept the Terms of Use and the Privacy Policy$/),
  ).toBeVisible();
  await expect(app.seeText('We’ve rewritten our terms')).toBeVisible();
  expect(await app.see('claim-continue').isDisabled()).toBe(true);
  const opened = page.waitForEvent('popup');
  // The sentence to accept names the policy as well, so the last match is taken to reach the link.
  await app.seeText('Privacy Policy').last().click();
  const policy = await opened;
  await expect(policy.getByText('Your data')).toBeVisible();
  await policy.close();
  // The first attempt to send the acceptance fails. After the retry the box has to be ticked again
  // before going on.
  await backend.fault({ match: '/terms', status: 500 });
  await app.see('claim-accept').click();
  await app.see('claim-continue').click();
  await app.see('claim-retry').click();
  await app.see('claim-accept').click();
  await app.see('claim-continue').click();
  await expect(app.see('TabContainer')).toBeVisible();
  // A fresh start would show the terms again if the acceptance had not been kept.
  await page.reload();
  await expect(app.see('TabContainer')).toBeVisible();
});
