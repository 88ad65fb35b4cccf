import { type App, deviceRequests, expect, setFakeDevice, test } from '../../support';
import { arrive, linkTo, MORNING, nextClass } from '../booking/classes';
import { letDeskConfirm, requestCheckIn, standAtDoor } from '../checkin/door';

const TITLE = 'Enjoying Kestova? Give us a rating';
const ON = { enable_in_app_review_flow: true, store_review_experiment_timeout_in_ms: 0 };

async function checkIn(app: App) {
  await standAtDoor(app);
  await requestCheckIn(app);
  await letDeskConfirm(app);
}

test.use({ flags: ON });

for (const [storeReview, event] of [
  [undefined, 'store_review_success'],
  ['failing', 'store_review_error'],
] as const) {
  test(`A check-in leads to the store’s review, ending in ${event}`, async ({
    app,
    backend,
    page,
  }) => {
    await setFakeDevice(page, { storeReview });
    await checkIn(app);
    await app.press('Rate the Kestova app');
    expect(await backend.event(event)).toMatchObject({ flow: 'CHECK_IN', type: 'IN_APP' });
    expect(await deviceRequests(page)).toContain('store-review');
    await expect(app.seeText(TITLE)).toBeHidden();
    await expect(app.see('check-in-steps-CONFIRMED')).toBeVisible();
  });
}

test('The question and a message from the service come one after the other', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({
    is_in_app_messages_enabled: true,
  });
  await standAtDoor(app);
  const message = { id: 'ideas', type: 'bottom_sheet_gate', placement: 'Attendance' };
  await backend.member('sub', { inAppMessages: [message] });
  await requestCheckIn(app);
  await letDeskConfirm(app);
  const question = page.getByRole('dialog', { name: TITLE });
  await expect(question).toBeVisible();
  await app.follow('vantora://home');
  await expect(question).toBeVisible();
  await expect.poll(async () => JSON.stringify(await backend.log('rest'))).toContain('/next');
  await expect(app.see('in-app-message')).toBeHidden();
  await app.press('Maybe later');
  await page.frameLocator('[data-testid="in-app-message"] iframe').getByText('Close').click();
  await expect(app.see('in-app-message')).toBeHidden();
});

test('The question waits while the member rates her visit', async ({ app, backend, page }) => {
  await backend.flags({
    store_review_experiment_timeout_in_ms: 600_000,
    ratings_settings: { stimulus: { enable: true } },
  });
  await checkIn(app);
  await app.see('check-in-steps-close').click();
  await app.press('5 out of 5: Excellent');
  await page.clock.fastForward(600_000);
  await app.press('Send');
  await expect(app.seeText('Thank you, Nora!')).toBeVisible();
  await expect(app.seeText(TITLE)).toBeHidden();
  await app.press('Close rating');
  await expect(app.seeText(TITLE)).toBeVisible();
});

test('A booking asks in its variant, and putting it off counts', async ({ app, backend }) => {
  // A later class, because the app would offer to check in for the next one first.
  const slot = nextClass('ironworks-gym', ({ startsAt }) => startsAt > MORNING.getTime() + 7.2e6);
  await backend.flags({ store_review_experiment_variant: 'booking' });
  await arrive(app, linkTo(slot));
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
  await expect(app.seeText(TITLE)).toBeVisible();
  await app.press('Maybe later');
  expect(await backend.event('store_review_not_now_press')).toMatchObject({ flow: 'BOOKING' });
  await expect(app.seeText(TITLE)).toBeHidden();
  const stored = await app.page.evaluate(() => Object.entries({ ...localStorage }));
  expect(stored.find(([key]) => key.includes('store_review'))?.[1]).toContain('2031-03-11');
});
