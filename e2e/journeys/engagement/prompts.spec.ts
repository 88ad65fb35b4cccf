/*
 * Tests of the prompts that appear on the check-in tab after a visit: the question about
 * activities, the rating, both versions of the celebration with its recommendation, and a nudge
 * from a push. Flags choose which prompts are on, and the visit is set up by afterVisit or left
 * out by using arrive. Faults then make a service fail or lag. The recurring check is that a
 * prompt comes when it should, gives way to the next, and leaves the tab usable. Counts of backend
 * operations show what was asked, which the page alone can't.
 */
import { type App, expect, onFileWith, test } from '../../support';
import { arrive, MORNING, openScreen, partnerAt } from '../checkin/door';
import { afterVisit, expectTabToAnswer } from './visit';

const FIRST = 'You made it!';
const OLDER = { stickiness_experiments: { whatsNext: true } };
const RATING = { ratings_settings: { stimulus: { enable: true } } };

/**
 * Flags for the second version. With entity 'app' the recommendation leads to an app, with
 * 'facility' to a partner. A radius of 0 means no recommendation is requested, and with
 * celebration false as well there is nothing to show.
 */
const newer = (entity: string, { radius = 5, celebration = true } = {}) => ({
  whats_next_v2_enabled: true,
  whats_next_recommendation_radius: radius,
  whats_next_entity_recommendations_for_check_ins: {
    recommendations: [{ celebration, recommendation: true, entity }],
  },
});

test('The tab asks once what was done, and keeps the choice when sending fails', async ({
  app,
  backend,
}) => {
  await afterVisit(app, { enable_select_activities_checkin_tab: true });
  await expect(app.seeText('What did you do at Ironworks Gym?')).toBeVisible();
  await app.see('TagList').getByText('Weight training').click();
  // One send fails, and Submit is then pressed again without choosing a tag, so the second send
  // relies on the choice having been kept.
  await backend.fault({ match: 'submitPartnerActivities', status: 500, times: 1 });
  await app.seeText('Submit').click();
  await expect(app.seeText('We couldn’t save your activities.')).toBeVisible();
  await app.seeText('Submit').click();
  await expect(app.seeText('Thanks! Your activities are saved.')).toBeVisible();
  await expect(app.seeText('We couldn’t save your activities.')).toBeHidden();
  await expect(app.see('SelectActivities')).toBeHidden();

  await app.open();
  // The second LastAttendance shows that the reopened tab has looked at the visit again. Checked
  // earlier, the hidden question could merely be one that hasn't come yet.
  await expect.poll(() => backend.operations('LastAttendance')).toHaveLength(2);
  await expect(app.see('CheckInTicket')).toBeVisible();
  await expect(app.see('SelectActivities')).toBeHidden();
});

// One test for each way of going wrong: an error at once, and an answer that takes ten seconds. as
// const keeps the pairs as tuples, so that name and fault keep their own types.
for (const [fault, answer] of [
  ['fails', { status: 500 }],
  ['is slow', { delay: 10_000 }],
] as const) {
  test(`A visit is asked about once, though telling the service of it ${fault}`, async ({
    app,
    backend,
  }) => {
    await backend.fault({ match: 'registerNotification', ...answer, times: 0 });
    await afterVisit(app, RATING);
    const question = app.seeText('How was your visit to Ironworks Gym?');
    await expect(question).toBeVisible();
    await app.press('Close rating');
    // The service suggests the same visit again, and is told again.
    await expect.poll(() => backend.operations('registerNotification')).toHaveLength(2);
    await expectTabToAnswer(app);
    await expect(question).toBeHidden();
  });
}

// The third element is a piece of text by which the code file to be lost is found, and the last is
// what the member reads once the prompt does open.
for (const [name, flags, code, words] of [
  ['celebration', OLDER, 'Celebration With Recommendation', FIRST],
  ['rating', RATING, 'rate_partner_submited', 'How was your visit to Ironworks Gym?'],
] as const) {
  test(`A ${name} whose code doesn’t come is not in the way, and comes later`, async ({
    app,
    backend,
    page,
  }) => {
    // The visit is made with no prompt flag on, so nothing opens yet. The flags follow once the
    // route that drops the file is in place.
    await afterVisit(app, {});
    // Settles only after the request has been aborted, so the check of the tab below happens after
    // the loss and not before the file was asked for.
    const lost = new Promise<void>((resolve) => {
      void onFileWith(page, code, (route) => route.abort().then(resolve));
    });
    await backend.flags(flags);
    await app.open();
    await lost;
    await expectTabToAnswer(app);
    // Removes the route so that the next request for the file gets through; errors from a handler
    // still running are ignored.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    // Leaving the tab and returning is what makes the prompt try again, without the app being
    // reopened.
    await app.press('Explore');
    await backend.screen('Explore');
    await app.press('Check-in');
    await expect(app.seeText(words)).toBeVisible();
  });
}

test.describe('What’s next, first version', () => {
  test('celebrates, recommends a partner and does not come again', async ({ app, backend }) => {
    await afterVisit(app, OLDER);
    await expect(app.seeText(FIRST)).toBeVisible();
    await backend.trace('whats_next_recommendation');
    await app.press('Close');
    await app.press(/^Discover /);
    await backend.screen('PartnerPage');
    await app.open();
    await expectTabToAnswer(app);
    // The app was opened a second time in between, so a total of one means the recommendation
    // wasn't requested again.
    expect(await backend.operations('whatsNextRecommendation')).toHaveLength(1);
  });

  test('comes again after a notification, and then the rating', async ({ app, backend }) => {
    await backend.flags({ ...OLDER, ...RATING });
    // With no recommendation to be had, Close on the celebration leads straight on to the rating.
    await backend.fault({ match: 'whatsNextRecommendation', status: 400, times: 0 });
    await afterVisit(app, {});
    await expect(app.seeText(FIRST)).toBeVisible();
    // The push takes the member away before the celebration has been answered, which is why it may
    // come again on return.
    await app.tapPush({ uri: 'vantora://profile' });
    await backend.screen('Profile');
    await app.press('Check-in');
    await expect(app.seeText(FIRST)).toBeVisible();
    await app.press('Close');
    await expect(app.seeText('How was your visit to Ironworks Gym?')).toBeVisible();
  });

  test('celebrates on a slow service, too', async ({ app, backend }) => {
    await backend.fault({ match: 'whatsNextValidation', delay: 5000, times: 0 });
    await afterVisit(app, OLDER);
    await expect(app.seeText(FIRST)).toBeVisible();
  });

  test('celebrates a second check-in with an app, in that variant', async ({ app, backend }) => {
    // The fault replaces the answer with data in place of an error. Two check-ins in the month are
    // what the second_checkin variant celebrates, so the test needs no real second visit.
    await backend.fault({
      match: 'whatsNextValidation',
      data: {
        whatsNextValidation: {
          __typename: 'WhatsNextValidationSuccess',
          checkInsInCurrentMonth: [MORNING, MORNING],
        },
      },
      times: 0,
    });
    await backend.flags({ ...OLDER, whats_next_experiment: 'second_checkin' });
    await arrive(app);
    // The escape is a non-breaking hyphen, as in the text shown; an ordinary hyphen would not
    // match.
    await expect(app.seeText('Two check\u2011ins this month!')).toBeVisible();
    await backend.trace('whats_next_recommendation');
    await app.press('Close');
    await app.press(/^Discover /);
    await backend.screen('AppPage');
  });

  // Both ways of leaving must count as having seen the prompt: the tab is checked right after
  // leaving, and again after the app has been reopened.
  const ways = {
    'the X': (app: App) => app.press('Close'),
    Back: (app: App) => app.page.goBack(),
  };
  for (const [way, leave] of Object.entries(ways)) {
    test(`is left by ${way} for good when there is nothing to recommend`, async ({
      app,
      backend,
    }) => {
      await backend.fault({ match: 'whatsNextRecommendation', status: 400, times: 0 });
      await afterVisit(app, OLDER);
      await expect(app.seeText(FIRST)).toBeVisible();
      await leave(app);
      await expectTabToAnswer(app);
      await app.open();
      await expectTabToAnswer(app);
    });
  }

  test('leaves by itself when there is nothing to celebrate', async ({ app, backend }) => {
    await backend.flags(OLDER);
    // arrive is used here without a visit, so the screen opened by hand finds nothing to celebrate
    // and has to close without a press.
    await arrive(app);
    await openScreen(app, 'WhatsNext', { entryType: 'STIMULUS' });
    await backend.trace('whats_next_recommendation');
    await expectTabToAnswer(app);
  });
});

test.describe('What’s next, second version', () => {
  test('leads to an app', async ({ app, backend }) => {
    await afterVisit(app, newer('app'));
    await expect(app.seeText(FIRST)).toBeVisible();
    await app.press('Close');
    await app.press(/^Discover /);
    await backend.screen('AppPage');
    expect(await backend.event('learn_more_whats_next_recommendation')).toMatchObject({
      recommendation: 'first_checkin',
      entryType: 'STIMULUS',
    });
  });

  test('is not shown again on the way back from a partner', async ({ app, backend, page }) => {
    await afterVisit(app, newer('facility'));
    await expect(app.seeText(FIRST)).toBeVisible();
    await app.press('Close');
    await app.press(/^Discover /);
    await backend.screen('PartnerPage');
    // The modal must be gone once the partner's page is open. If it stayed in the history, Back
    // would land on it and not on the tab.
    await expect(app.see('recommendationModal')).toBeHidden();
    await page.goBack();
    await expectTabToAnswer(app);
  });

  test('goes before a rating, which waits until it has closed', async ({ app, backend }) => {
    await afterVisit(app, {
      ...newer('app'),
      ...RATING,
    });
    await expect(app.seeText(FIRST)).toBeVisible();
    await app.press('Close');
    await expect(app.seeText(/^Discover /)).toBeVisible();
    // The celebration is closed but the recommendation is still open, and the rating hasn't even
    // been requested. It takes the second Close to let it through.
    expect(await backend.operations('ratingsStimulus')).toHaveLength(0);
    await app.press('Close');
    await expect(app.seeText('How was your visit to Ironworks Gym?')).toBeVisible();
  });

  test('asks nothing without a radius', async ({ app, backend }) => {
    await afterVisit(app, newer('app', { radius: 0 }));
    await expect(app.seeText(FIRST)).toBeVisible();
    await app.press('Close');
    await expectTabToAnswer(app);
    // The celebration still shows with a radius of 0, but one Close ends it and no recommendation
    // is requested.
    expect(await backend.operations('whatsNextRecommendationV2')).toHaveLength(0);
  });

  test('opens once where it has nothing to show, and gives way to the rating', async ({
    app,
    backend,
  }) => {
    // Neither half of the prompt has content: no celebration, and no recommendation because of the
    // radius.
    await afterVisit(app, { ...newer('app', { radius: 0, celebration: false }), ...RATING });
    await backend.screen('Ratings');
    const views = (await backend.log('view')).filter(({ name }) => name === 'WhatsNextV2');
    // A single view shows that the empty screen wasn't opened again after it gave way to the
    // rating.
    expect(views).toHaveLength(1);
  });

  test('left through the card of a push, lets the tab prompt again', async ({ app, backend }) => {
    // The celebration is configured for push notifications and not for check-ins, so it is the
    // push that brings it up here and not the tab.
    await backend.flags({
      whats_next_v2_enabled: true,
      ...RATING,
      whats_next_entity_recommendations_for_push_notifications: {
        recommendations: [{ celebration: true }],
      },
    });
    await arrive(app);
    // Waits for the tab's first request for a rating, so that it can't arrive late and be taken
    // for the new one counted below.
    await backend.operation('ratingsStimulus');
    await app.tapPush({ uri: 'vantora://whats-next' });
    await expect(app.seeText(FIRST)).toBeVisible();
    // The total is taken while the card is open. It has to grow after Close, whatever number of
    // requests came before.
    const asked = (await backend.operations('ratingsStimulus')).length;
    await app.press('Close');
    await expect
      .poll(async () => (await backend.operations('ratingsStimulus')).length)
      .toBeGreaterThan(asked);
  });
});

test('A nudge leads to its partner and is not met on the way back', async ({
  app,
  backend,
  page,
}) => {
  // The id in the link and the name in the expected text come from the same fixture, so they can't
  // drift apart.
  const gym = partnerAt('ironworks-gym');
  await backend.flags({ enable_split_declining_usage: true });
  await arrive(app);
  await app.tapPush({ uri: `vantora://declining-usage?partnerId=${gym.id}&variant=a` });
  await expect(app.seeText('Good to see you, Nora')).toBeVisible();
  await expect(app.seeText(`How about a visit to ${gym.name} this week?`)).toBeVisible();
  await app.press('Plan my visit');
  await backend.screen('PartnerPage');
  await page.goBack();
  await expectTabToAnswer(app);
});
