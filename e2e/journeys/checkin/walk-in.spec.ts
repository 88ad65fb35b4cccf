/*
 * Follows a walk-in check-in from the press to its end: confirmed, expired, cancelled or shared.
 * Most journeys reach a pending ticket through standAtDoor and requestCheckIn, and letDeskConfirm
 * then moves the clock until the desk answers. Around this they change how the answer travels, by
 * stream, by polling, late or not at all, and they read the codes as a scanner would. Waits for
 * popups, downloads and late answers start before the action that causes them, since the event
 * could otherwise be missed.
 */
import { expect, loseAnswers, meanwhile, scanCode, setFakeDevice, test } from '../../support';
import { letDeskConfirm, openScreen, partnerAt, requestCheckIn, standAtDoor } from './door';

test.use({ deviceScaleFactor: 2 });

test('A double press checks in once, and the confirmation arrives by itself', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  await app.see('check-in-button').dblclick();
  await expect(app.see('integration-code')).toHaveText(/^\d{6}$/);
  // The name spells the digits one by one, as in "1 2 3 4 5 6.", so that a screen reader doesn't
  // read them as one large number.
  await expect(app.see('integration-code')).toHaveAccessibleName(
    /code is (\d ){5}\d\. .*Ironworks Gym/,
  );
  // A ticket lasts twenty minutes, so just after the request nineteen and some seconds are left.
  await expect(app.see('check-in-countdown')).toHaveText(/^00:19:\d\d$/);
  const code = await app.see('integration-code').innerText();

  await letDeskConfirm(app);
  await expect(app.see('check-in-more-info')).toContainText('Member ID KV');
  // The code and the further information take turns: showing one hides the other.
  await app.press('Show access code');
  await expect(app.see('integration-code')).toHaveText(code);
  await expect(app.see('check-in-more-info')).toBeHidden();
  await app.see('check-in-steps-close').click();
  await backend.screen('Attendance');

  // A list of one, so the second click sent nothing. The same fact goes out twice, as a boolean
  // and as a text in the fingerprint.
  expect(await backend.operations('checkInWalkIn')).toMatchObject([
    { variables: { input: { isMocked: false, fingerprint: { mocked_location: 'false' } } } },
  ]);
  const { attempt_id } = await backend.event('close_button');
  expect(attempt_id).toMatch(/^[\da-f-]{36}$/);
  // Each view has to be logged exactly once, with a label for where it came from and the attempt
  // id that the close button reported too. This ties all steps to one attempt.
  for (const [view, label] of [
    ['PV_confirm_checkin', 'checkin_attendance'],
    ['PV_checkin_load_pending', 'confirm_checkin'],
    ['PV_checkin_pending', 'checkin_loading_pending'],
    ['PV_checkin_success', 'checkin_pending'],
  ] as const) {
    expect(await backend.events(view)).toMatchObject([{ label, attempt_id }]);
  }
  await backend.trace(
    'code_cib_checkin-request_checkin-button_press_to_checkin-confirmed_full_display',
  );
});

test.describe('In a low window', () => {
  test.use({ viewport: { width: 640, height: 450 } });

  test('each step of the check-in begins with its title', async ({ app, page }) => {
    const title = page.getByRole('heading').first();
    await standAtDoor(app);
    await requestCheckIn(app);
    await expect(title).toBeInViewport({ ratio: 1 });
    // The wheel scrolls whatever lies under the pointer, so the pointer is moved over the page
    // first.
    await page.mouse.move(320, 300);
    await page.mouse.wheel(0, 1000);
    // Proves that the title was scrolled away, so that its return below is due to the new step.
    await expect(title).not.toBeInViewport();
    await letDeskConfirm(app);
    await expect(title).toBeInViewport({ ratio: 1 });
  });
});

test('A scanner reads the QR code', async ({ app }) => {
  await standAtDoor(app, 'linden-yoga-loft');
  await requestCheckIn(app);
  const code = app.see('integration-code');
  // This partner's codes have twelve digits, where those of Ironworks Gym have six.
  await expect(code).toHaveText(/^\d{12}$/);
  // Exactly one code may be found, and it has to hold the number printed with it.
  expect(await scanCode(code)).toEqual([await code.innerText()]);
});

test('A partner wants its form first; then a scanner reads its bar code, whose number rotates', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({
    enable_new_sse_checkin_custom_code: true,
    enable_check_in_requirements_validation: true,
  });
  await backend.member('sub', { streamSeconds: { customCode: 3600 } });
  // Sixty minutes become 3600 seconds, so the desk doesn't answer while the form is filled in.
  await standAtDoor(app, 'harbour-baths', { deskMinutes: 60 });
  await app.see('check-in-button').click();
  await app.press('Complete registration');
  // Said without having registered, so the partner can't confirm it and the member stays with the
  // requirements.
  await app.press('I’ve done this already');
  await expect(app.seeText('Harbour Baths hasn’t confirmed')).toBeVisible();
  await page.goBack();

  const opened = meanwhile(page.waitForEvent('popup'));
  await app
    .see('check-in-requirements')
    .getByRole('button', { name: 'Complete registration' })
    .click();
  const form = await opened;
  // The form's address has to carry the member's id and a numeric gym id.
  await expect(form).toHaveURL(/\?kestova_id=KV\w+&gym_id=\d+(#|$)/);
  // No phone number, so the form has to refuse it and stay open for the second try.
  await form.getByLabel('Phone number').fill('soon');
  await form.getByRole('button', { name: 'Register' }).click();
  await expect(form.getByRole('alert')).toContainText('phone number');
  await form.getByLabel('Phone number').fill('+34 600 123 456');
  await form.getByRole('button', { name: 'Register' }).click();
  await expect(form.getByRole('heading')).toHaveText('You’re registered');
  await form.close();
  await app.press('I’ve done this already');
  await backend.screen('Attendance');

  await openScreen(app, 'CheckInSteps', { partner: partnerAt('harbour-baths') });
  await requestCheckIn(app);
  await backend.operation('checkInWalkInTransaction');
  const code = app.see('integration-code');
  const first = await code.innerText();
  expect(await scanCode(code)).toEqual([first]);

  await backend.member('sub', { streamSeconds: { customCode: 86_400 } });
  await expect(code).not.toHaveText(first);
  await expect(code).toHaveText(/^\d{10}$/);
  expect(await scanCode(code)).toEqual([first]);
});

test('A confirmed check-in stays so, although an older answer comes late', async ({
  app,
  backend,
  page,
}) => {
  await standAtDoor(app);
  // The empty function only gives the variable a value for TypeScript. The promise puts its
  // resolver there at once, before anything can call it.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  let isHeld = false;
  const isTransaction = (body: string | null) =>
    Boolean(body?.includes('checkInWalkInTransaction'));
  await page.route('**/frontdoor', async (route) => {
    // Only the first transaction request is held. All others, later transactions included, pass on
    // to the handlers registered earlier.
    if (isHeld || !isTransaction(route.request().postData())) return route.fallback();
    isHeld = true;
    // The answer is fetched before the wait, so it still describes the ticket from before the desk
    // confirmed.
    const response = await route.fetch();
    await released;
    await route.fulfill({ response });
  });
  await requestCheckIn(app);
  await backend.operation('checkInWalkInTransaction');
  await letDeskConfirm(app);

  const late = meanwhile(
    page.waitForResponse((answer) => isTransaction(answer.request().postData())),
  );
  release();
  // Makes sure that the late answer really contradicts the confirmation on the screen.
  expect(await (await late).text()).toContain('"PENDING"');
  await app.press('Show access code');
  await app.see('check-in-steps-close').click();
  // The screen named on closing shows that the ticket didn't fall back to pending, and the next
  // check that the pending view never came a second time.
  expect(await backend.event('close_button')).toHaveProperty('screen', 'checkin_success');
  expect(await backend.events('PV_checkin_pending')).toHaveLength(1);
});

test('Without the stream, polling at growing delays brings the confirmation', async ({
  app,
  backend,
}) => {
  await backend.flags({ sse_fallback_polling_interval: 300 });
  // The stream is refused throughout, so the confirmation can only come by polling.
  await backend.fault({ match: '/watch', status: 503, times: 0 });
  await standAtDoor(app);
  await requestCheckIn(app);
  const polls = () => backend.events('checkin_pending_exponential_backoff');
  // The first delay is the 300 set above and the second four times that, 1200. Only two are
  // compared, as more polls may have followed.
  await expect
    .poll(async () => (await polls()).slice(0, 2).map(({ delay }) => delay))
    .toEqual([300, 1200]);
  await letDeskConfirm(app);
});

test('A pending ticket keeps its code without a connection, and hears of the desk once it is back', async ({
  app,
  backend,
  context,
}) => {
  await backend.flags({ sse_fallback_polling_interval: 300 });
  await standAtDoor(app);
  await requestCheckIn(app);
  const ticket = app.see('check-in-ticket');
  const code = await ticket.innerText();
  await context.setOffline(true);
  await app.comeBack();
  await expect(app.seeText('You’re offline')).toBeVisible();
  // The earlier text was read with innerText, so the comparison has to read it the same way, or
  // hidden text and line breaks could differ.
  await expect(ticket).toHaveText(code, { useInnerText: true });

  await context.setOffline(false);
  await letDeskConfirm(app);
  await expect(app.seeText('You’re offline')).toHaveCount(0);
});

test('A check-in that nobody confirms runs out, also if the service is behind, and its ticket is gone', async ({
  app,
  backend,
  page,
}) => {
  // The desk would take an hour, so the twenty minutes of the ticket run out first.
  await standAtDoor(app, 'ironworks-gym', { deskMinutes: 60 });
  await requestCheckIn(app);
  // 20 - 5 / 60 minutes are 19 minutes and 55 seconds, which leaves five seconds on the ticket.
  await app.passMinutes(20 - 5 / 60);
  // Moves only the page's clock, by 2.5 seconds and without firing timers, so the page reaches the
  // end of the ticket ahead of the service.
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 2500));
  await expect(app.see('check-in-countdown')).toHaveCount(0);
  // The pattern allows one more character after the hyphen, which the page title doesn't have.
  await expect(app.seeText(/^Your check-.?in has expired$/)).toBeVisible();
  await expect(page).toHaveTitle('Your check-in has expired');
  await page.goBack();
  await backend.screen('Attendance');
});

test('A check-in whose answer got lost with the connection waits on the tab once it is back', async ({
  app,
  context,
  page,
}) => {
  await loseAnswers(page, 'checkInWalkIn');
  await standAtDoor(app);
  await app.see('check-in-button').click();
  await expect(app.seeText('You’re offline')).toBeVisible();
  // Going offline and back gives the page the browser's "online" event, the sign that the
  // connection has returned.
  await context.setOffline(true);
  await context.setOffline(false);
  await app.see('check-in-ticket-button').click();

  await context.setOffline(true);
  await app.see('check-in-cancel').click();
  await app.press('Yes, cancel check-in');
  await expect(app.seeText('You’re offline')).toBeVisible();
  await context.setOffline(false);
  // The cancellation never got through, so the ticket has to be pending still.
  await expect(app.see('check-in-steps-PENDING')).toBeVisible();
});

test('A pending check-in is cancelled, also after a first try has failed', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await backend.fault({ match: 'checkInCancellation', errors: [{ message: 'Down' }] });
  const sheet = app.page.getByRole('dialog');
  await app.see('check-in-cancel').click();
  // Closing the sheet is not an answer: the check-in stays, and the cancel button can open the
  // sheet again.
  await sheet.getByRole('button', { name: 'Close window' }).click();
  await expect(sheet).toBeHidden();
  await app.see('check-in-cancel').click();
  await app.press('Yes, cancel check-in');
  await app.press('Try again');
  // "Try again" returns to the question and doesn't cancel by itself, so it has to be confirmed a
  // second time.
  await app.press('Yes, cancel check-in');
  await expect(app.seeText(/^Check-.?in canceled$/)).toBeVisible();
  await app.press('Back to check-in');
  await backend.screen('Attendance');
  // The time of cancellation in the backend proves that the service knows of it, not just the
  // screen.
  expect((await backend.world()).checkIns.at(-1)?.cancelledAt).toEqual(expect.any(Number));
});

test('The confirmation is shared as a story, or says why not', async ({ app, backend, page }) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await letDeskConfirm(app);
  const download = meanwhile(page.waitForEvent('download'));
  await app.see('check-in-share').click();
  expect((await download).suggestedFilename()).toMatch(/\.png$/);
  await backend.event('checkin_shared');

  // The device is changed while the confirmation stays open, so each press has to look at it
  // afresh and log its own event.
  for (const [instagram, event] of [
    ['missing', 'checkin_share_no_instagram'],
    ['failing', 'checkin_share_error'],
  ] as const) {
    await setFakeDevice(page, { instagram });
    await app.see('check-in-share').click();
    await backend.event(event);
  }
});

test('A live class opens outside the app, and an unsafe address nowhere', async ({
  app,
  backend,
  page,
}) => {
  // The route below reads this variable at each answer, so assigning it later changes the button
  // in the next answer without a new route.
  let url = 'javascript:alert(1)';
  await page.route('**/frontdoor', async (route) => {
    if (!route.request().postData()?.includes('checkInWalkInTransaction')) return route.fallback();
    const response = await route.fetch();
    const label = {
      __typename: 'Translation',
      key: 'checkin_validation.confirmed.join_live_class',
      params: null,
    };
    const button = JSON.stringify({ __typename: 'CheckInWalkInLiveClass', label, url });
    // Puts the button into the real answer where the service sends null. If that text is absent,
    // the answer passes unchanged.
    const body = (await response.text()).replace(
      '"joinLiveClassButton":null',
      `"joinLiveClassButton":${button}`,
    );
    await route.fulfill({ response, body });
  });
  await standAtDoor(app);
  await requestCheckIn(app);
  await letDeskConfirm(app);
  await app.press('Join the live class');
  await app.see('check-in-steps-close').click();
  // Events of the press come before that of closing, so once this one is in, an empty list means
  // that nothing was joined.
  await backend.event('close_button');
  expect(await backend.events('live_stream_joined')).toEqual([]);

  url = `${backend.origin}/stream`;
  // Opens the same check-in again, so that its ticket is loaded anew and gets the button with the
  // new address.
  const uniqueAttendanceIdentifier = (await backend.world()).checkIns.at(-1)?.id;
  await openScreen(app, 'CheckInSteps', {
    uniqueAttendanceIdentifier,
    partner: partnerAt('ironworks-gym'),
  });
  const opened = meanwhile(page.waitForEvent('popup'));
  await app.press('Join the live class');
  // Only the beginning is compared, since the app may add to the address.
  await expect(await opened).toHaveURL((opened) => opened.href.startsWith(url));
  await backend.event('live_stream_joined');
});
