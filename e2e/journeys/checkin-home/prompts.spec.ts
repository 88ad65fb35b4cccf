/*
 * Checks which prompt or screen comes up on the check-in tab, and when: claims, rating pushes,
 * follow-ups to a visit, celebrations, failed renewals and suspensions. The first group runs once
 * for each entry of `generations`, and the tests after it choose their own flags. Member data and
 * flags are put in the backend first, then a sign-in, a push or a return to the app sets off the
 * prompt. Order is the main concern, so delayed answers and the backend's logs of views and
 * operations show whether a prompt came too early, twice or not at all.
 */
import { partnerOf } from '../../../backend/world/catalogue/partners';
import { type App, expect, meanwhile, test } from '../../support';
import { openScreen, partnerAt } from '../checkin/door';
import { BEFORE_CLASS, generations } from './tab';

async function walkIn(app: App) {
  await app.setTime(BEFORE_CLASS);
  // This is set before the sign-in, and the walk-in below waits for the confirmed state before
  // going on.
  await app.backend.member('sub', { streamSeconds: { checkin: 1 } });
  await app.signIn('sub');
  await app.see('button-partner').click();
  await app.press('Choose Gym floor');
  await app.see('check-in-button').click();
  await expect(app.see('check-in-steps-CONFIRMED')).toBeVisible();
  // The app is opened anew after the confirmed visit, and the callers look for the follow-up from
  // there.
  await app.open();
}

for (const [generation, flags] of generations) {
  test.describe(`On the ${generation} tab`, () => {
    test.use({ flags });

    test('a former employee is told, again after a notification, and then asked for an address', async ({
      app,
      backend,
    }) => {
      await backend.member('sub', { eligibility: 'FORMER_EMPLOYEE_ASSOCIATE' });
      await app.signIn('sub');
      await expect(app.see('claim-fes-action')).toBeVisible();
      // The claim was seen but not answered, so it must come up again once the member returns to
      // the tab from the profile.
      await app.tapPush({ uri: 'vantora://profile' });
      await backend.screen('Profile');
      await app.press('Check-in');
      await app.see('claim-fes-action').click();
      await app.see('email-claim-decline').click();
      await backend.screen('Attendance');
    });

    test('a rating push is followed once, also without its check-in', async ({ app, backend }) => {
      // The check-in's details fail every time and a second late, yet the rating has to open
      // without them.
      await backend.fault({ match: 'partnerCheckIn', status: 500, delay: 1000, times: 0 });
      await app.signIn('sub');
      await expect(app.see('button-partner')).toBeVisible();
      await app.press('Explore');
      await backend.screen('Explore');
      await app.tapPush({
        uri: `vantora://ratings?partnerId=${partnerOf('ironworks-gym').id}&transactionalId=t1`,
      });
      await backend.screen('Ratings');
      // The service is told of each time that the sheet opens.
      await backend.operation('registerNotification');
      await app.page.goBack();
      await backend.screen('Attendance');
      // Counting waits until the app has settled, so that a second opening of the sheet would be
      // included.
      await app.calm();
      expect(await backend.operations('registerNotification')).toHaveLength(1);
    });

    for (const [moment, isAnswered] of [
      ['before', false],
      ['after', true],
    ] as const) {
      test(`a push waits for the member, who is back on the tab ${moment} its answer`, async ({
        app,
        backend,
        page,
      }) => {
        // Two seconds leave room to go to Explore and come back while the answer is still on its
        // way.
        await backend.fault({ match: 'pushPartnerDetails', delay: 2000 });
        await app.signIn('sub');
        await expect(app.see('button-partner')).toBeVisible();
        // Listening begins before the push, so the answer can't be missed. In the `before` case
        // nothing awaits it.
        const answer = meanwhile(
          page.waitForResponse((response) =>
            Boolean(response.request().postData()?.includes('query pushPartnerDetails')),
          ),
        );
        await app.tapPush({
          uri: `vantora://ratings?partnerId=${partnerOf('ironworks-gym').id}&transactionalId=t1`,
        });
        await backend.operation('partnerCheckIn');
        await app.press('Explore');
        await backend.screen('Explore');
        // In the `after` case the answer arrives while the member is on Explore. The rating must
        // then wait for the tab and not open over the other page.
        if (isAnswered) await answer;
        await app.press('Check-in');
        await backend.screen('Ratings');
      });
    }
  });
}

for (const [which, link, opensTab] of [
  ['names no partner', 'vantora://ratings', false],
  ['is about a partner who has left', 'vantora://ratings?partnerId=gone', true],
] as const) {
  test(`A rating push that ${which} keeps back no other prompt`, async ({ app, backend }) => {
    await backend.flags({ show_attendance_claims_from_background: true });
    await backend.member('sub', { eligibility: 'FORMER_EMPLOYEE_ASSOCIATE' });
    // Signing in on the settings page keeps the tab, and with it the claim, from showing before
    // the push.
    await app.signIn('sub', 'vantora://settings');
    await expect(app.see('settings-sign-out')).toBeVisible();
    await app.tapPush({ uri: link });
    // The push without a partner doesn't lead to the tab, so the member goes back and returns to
    // the app by hand. The other one opens the tab itself.
    if (!opensTab) {
      await app.press('Back');
      await app.comeBack();
    }
    await app.see('claim-fes-action').click();
  });
}

const entry = { celebration: {}, recommendation: {} };
/**
 * Pairs of the screen expected after a visit and the flags that lead to it. The third needs at
 * least one recommendation, whose parts may be empty.
 */
const afterVisit = [
  ['Ratings', { ratings_settings: { stimulus: { enable: true } } }],
  ['WhatsNext', { stickiness_experiments: { whatsNext: true } }],
  [
    'WhatsNextV2',
    {
      whats_next_v2_enabled: true,
      whats_next_entity_recommendations_for_check_ins: { recommendations: [entry] },
    },
  ],
] as const;

for (const [screen, flags] of afterVisit) {
  test(`The month’s first visit is followed by ${screen}`, async ({ app, backend }) => {
    await backend.flags({ ...flags, cib_enable_new_checkin_attendance: true });
    await walkIn(app);
    // Other screens are logged too, so it is enough that the expected one appears among them in
    // time.
    await expect
      .poll(async () => (await backend.log('view')).map(({ name }) => name))
      .toContain(screen);
  });
}

test('A celebration that is found late waits until the member is back on the tab', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({
    stickiness_experiments: { whatsNext: true },
    cib_enable_new_checkin_attendance: true,
  });
  // The answer is right but six seconds late, which leaves time to cover the tab with the check-in
  // steps.
  await backend.fault({ match: 'whatsNextValidation', delay: 6000, times: 0 });
  await walkIn(app);
  // The quotes are part of the search, so a longer name that merely contains this one doesn't
  // match.
  const found = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('"whatsNextValidation"')),
  );
  await openScreen(app, 'CheckInSteps', { partner: partnerAt('ironworks-gym') });
  await expect(app.see('check-in-button')).toBeVisible();
  await found;
  await app.see('check-in-steps-close').click();
  await backend.screen('WhatsNext');
  const views = (await backend.log('view')).map(({ name }) => name);
  // Takes the view just before the celebration. For CheckInSteps, Attendance, WhatsNext that is
  // Attendance; had it opened over the steps, it would be CheckInSteps.
  expect(views.slice(0, views.indexOf('WhatsNext')).at(-1)).toBe('Attendance');
});

test('A push invites the member back to a partner', async ({ app, backend }) => {
  await backend.flags({ enable_split_declining_usage: true });
  await app.signIn('sub');
  await expect(app.see('button-partner')).toBeVisible();
  await app.tapPush({
    uri: `vantora://declining-usage?partnerId=${partnerOf('ironworks-gym').id}&variant=a`,
  });
  await backend.screen('DecliningUsage');
});

test('A return to the app raises a failed renewal once, and a claim always', async ({
  app,
  backend,
}) => {
  await backend.member('sub', { subscription: { paymentDue: true }, claims: { has_claim: true } });
  await backend.flags({ cib_enable_new_checkin_attendance: true });
  await app.signIn('sub');
  await expect(app.see('button-partner')).toBeVisible();
  // Asked for when the tab's checks begin. These end, and begin anew, while the partners load.
  await backend.operation('exploreFilters');
  await backend.fault({ match: 'attendanceCheckinWalkin', delay: 1500 });
  await app.comeBack();
  await app.press('I’ve already updated it');
  await expect(app.see('button-partner')).toBeVisible();
  // The claim's details are added between the two returns, so the first return shows the failed
  // renewal and the second the claim.
  await backend.member('sub', {
    claim: { claim_flow_type: 'confirm_email', type: 'blocking', notification_type: ['IN_APP'] },
  });
  await app.comeBack();
  await backend.screen('ClaimFeedback');
  // Two returns to the app, but the payment's status was asked for once.
  expect(await backend.operations('paymentStatus')).toHaveLength(1);
});

test('A family member hears of a suspension and can go on', async ({ app, backend }) => {
  await backend.flags({ enable_suspended: true });
  await backend.member('fam', {
    subscription: { suspension: { at: Date.now(), reason: 'PAYMENT_FAIL' } },
  });
  await app.signIn('fam');
  await app.press('Got it');
  // The alert has no button for a family member, and a walk-in ends in a hint to ask the person
  // who added them.
  await expect(app.see('plan-alert').getByRole('button')).toHaveCount(0);
  await app.see('button-partner').click();
  await expect(app.seeText('Ask the person who added you')).toBeVisible();
});
