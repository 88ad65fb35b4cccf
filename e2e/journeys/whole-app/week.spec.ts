/*
 * Plays one week of a member's life in a browser, with the back end and the page's time under the
 * test's control. The steps of the first test form a chain: they share one page and one back end,
 * so none can be moved or run alone. Their numbers build on each other: 49 check-ins on Monday,
 * one more on Tuesday and one on Thursday, hence 51 on Sunday. A shorter second test starts on
 * Thursday with a fresh sign-in and expects no celebration.
 */
import { type App, expect, minutesUntil, playNotificationTray, test } from '../../support';

test.use({ showcase: true, stored: true });

const MONDAY = '2031-06-02T12:30:00+02:00';
/**
 * Takes a time as HH:MM and writes the offset out, so the moment does not depend on the time zone
 * of the machine: '16:30' gives 2031-06-03T16:30:00+02:00.
 */
const tuesdayAt = (time: string) => `2031-06-03T${time}:00+02:00`;
const THURSDAY = '2031-06-05T19:00:00+02:00';
const SUNDAY = '2031-06-08T11:00:00+02:00';

const CHALLENGE = 'Twelve in thirty';
const REVIEW = 'Small group, and Carla saw everything.';
const BACK = 'Back to the previous screen';
/**
 * The back end's delay (5 * 60 = 300 seconds) and the time that letDeskConfirm lets pass both
 * derive from this, so they cannot drift apart.
 */
const DESK_MINUTES = 5;

/** Scrolls to a text on the profile, which draws sections only when they are near. */
async function onProfile(app: App, text: string | RegExp) {
  const list = app.see('profile-sections');
  const wanted = list.getByText(text).first();
  // Each attempt finds the text or scrolls on by 400 pixels. The throw at its end is what makes
  // toPass try again, after 100 ms and for at most 20 seconds.
  await expect(async () => {
    if (await wanted.count()) return;
    await list.evaluate((view) => {
      // The one pixel of tolerance allows for fractional scroll positions. From the end it goes
      // back to the top, so a text above the place where the search began is found as well.
      const isAtEnd = view.scrollTop + view.clientHeight >= view.scrollHeight - 1;
      view.scrollTo(0, isAtEnd ? 0 : view.scrollTop + 400);
    });
    throw new Error(`"${text}" is not on the profile`);
  }).toPass({ intervals: [100], timeout: 20_000 });
  return wanted;
}

/**
 * Needs the profile on the screen and leaves it there again, so that further calls of onProfile
 * can follow.
 */
async function expectProgress(app: App, checkIns: number) {
  await (await onProfile(app, CHALLENGE)).click();
  await expect(app.seeText(`${checkIns} of 12 check-ins`)).toBeVisible();
  await app.press(BACK);
}

async function letDeskConfirm(app: App) {
  await expect(app.see('check-in-steps-PENDING')).toBeVisible();
  // Waiting for PENDING first makes sure that the check-in has begun before time moves. Six
  // minutes then pass, one more than the desk takes.
  await app.passMinutes(DESK_MINUTES + 1);
  await expect(app.see('check-in-steps-CONFIRMED')).toBeVisible();
}

/**
 * Both screens are closed by a button of the same name. Waiting for the second one's text keeps
 * the second press from landing on the first screen.
 */
async function passCelebration(app: App, title: string) {
  await expect(app.seeText(title)).toBeVisible();
  await app.press('Close');
  await expect(app.seeText(/^Discover /)).toBeVisible();
  await app.press('Close');
}

test('A week in a member’s life, by pressing only', async ({ app, backend, page, server }) => {
  // Triples the timeout, because all the steps share the time of a single test.
  test.slow();
  const tray = await playNotificationTray(page);
  // A locator is looked up anew at each assertion, so this one still works after the app has been
  // opened again.
  const checkInCount = app.see('profile-check-in-count');
  await backend.reset({ showcase: true, offsetMinutes: minutesUntil(MONDAY) });
  // Without her message, which shows over the profile only if it is loaded within half a second.
  await backend.member('sub', { inAppMessages: [], streamSeconds: { checkin: DESK_MINUTES * 60 } });
  // Switched off, because it opens after a certain time, before or after the celebration.
  await backend.flags({ enable_in_app_review_flow: false });

  await test.step('On Monday she joins a challenge', async () => {
    await app.setTime(MONDAY);
    await app.signIn('sub');
    await app.press('Profile');
    // The number and its label are read as one text, without a space between them.
    await expect(checkInCount).toHaveText('49Check-ins');
    await (await onProfile(app, CHALLENGE)).click();
    await app.press('Join challenge');
    await app.press('OK');
    // Joining already counts 1, before any check-in of this week. The later steps therefore expect
    // 2 and 3.
    await expect(app.seeText('1 of 12 check-ins')).toBeVisible();
    await app.press(BACK);
  });

  await test.step('finds a yoga class for tomorrow and books it', async () => {
    await app.press('Explore');
    await app.press('Classes');
    await app.press('Tuesday, June 3');
    await app.see('explore.searchBar').click();
    await page.getByPlaceholder('Gyms, classes, apps').fill('yoga');
    await page.keyboard.press('Enter');
    const results = app.see('result-list').getByTestId(/^result-item-/);
    // Distance and time pick the row, and the name of the class is checked separately. A wrong
    // class at that time thus fails with a clear message.
    const evening = results.filter({ hasText: '120 m · Tue 6:00 PM' });
    await expect(evening).toContainText('Vinyasa Flow');
    await evening.click();
    await app.press('Book class');
    // The button that asks and the one that confirms have the same label, so the question must be
    // there before the second press.
    await expect(app.seeText('Can you make it?')).toBeVisible();
    await app.press('Book class');
    await expect(app.seeText('You’re booked')).toBeVisible();
    await app.press(BACK);
    await app.press('Check-in');
    await expect(app.seeText(/Next up: Vinyasa Flow, Tuesday, June 3/)).toBeVisible();
  });

  await test.step('On Tuesday a reminder leads her to the check-in', async () => {
    await app.setTime(tuesdayAt('16:30'));
    await app.open();
    await expect(app.see('CheckInTicket')).toContainText('Vinyasa Flow');
    // The class starts at 18:00. At 16:30 the reminder for 17:00 is not yet due; 35 minutes lead
    // to 17:05, and 47 more to 17:52, just after the one for 17:50.
    expect(await tray.titles()).not.toContain('Vinyasa Flow starts in an hour');
    await page.clock.fastForward('00:35:00');
    await expect.poll(tray.titles).toContain('Vinyasa Flow starts in an hour');
    await page.clock.fastForward('00:47:00');
    await expect.poll(tray.titles).toContain('Ten minutes to go');
    await app.setTime(tuesdayAt('17:52'));
    await tray.press('Ten minutes to go');
    await app.see('class-slot-details').getByRole('button', { name: 'Check in' }).click();
    await letDeskConfirm(app);
    await app.press('Close check-in');
  });

  await test.step('She is celebrated, rates, says what she did, and is not asked again', async () => {
    await passCelebration(app, 'You made it!');
    await app.press('5 out of 5: Excellent');
    await app.press('Great instructor');
    await app.press('Write a review');
    await app.see('InputReviewModal').getByLabel('Your review').fill(REVIEW);
    await app.press('Save review');
    await app.press('Next');
    await app.press('Yoga');
    await app.press('Send');
    await expect(app.seeText('Thank you, Nora!')).toBeVisible();
    await app.press('Close rating');
    // The tab may show the finished visit, but must not ask for activities that were already given
    // with the rating.
    await expect(app.see('CheckInTicket')).toContainText('Completed');
    await expect(app.see('SelectActivities')).toBeHidden();
    // The clock stood at 17:52 and the desk took six minutes, so ten more carry the page past the
    // start at 18:00. A member who has checked in must not be told to do so.
    await page.clock.fastForward('00:10:00');
    await app.setTime(tuesdayAt('18:10'));
    expect(await tray.titles()).not.toContain('Check in for Vinyasa Flow');
  });

  await test.step('Her profile and her challenge have moved', async () => {
    await app.press('Profile');
    await expect(checkInCount).toHaveText('50Check-ins');
    await onProfile(app, '50 check-ins');
    await onProfile(app, /^June 3 at /);
    await expectProgress(app, 2);
  });

  await test.step('On Thursday she walks in at her gym, and answers on the tab', async () => {
    await app.setTime(THURSDAY);
    await app.open();
    await app.see('button-partner').click();
    await app.press('Choose Gym floor');
    await app.see('check-in-button').click();
    await letDeskConfirm(app);
    await app.press('Close check-in');
    // The title has a non-breaking hyphen, which a plain one would not match.
    await passCelebration(app, 'Two check\u2011ins this month!');
    // Unlike on Tuesday, the rating is closed without an answer. That leaves the activities open,
    // and the tab asks for them.
    await app.press('Close rating');
    await app.see('TagList').getByText('Weight training').click();
    await app.seeText('Submit').click();
    await expect(app.seeText('Thanks! Your activities are saved.')).toBeVisible();
  });

  await test.step('On Sunday app and back end start anew, and all is there', async () => {
    await app.setTime(SUNDAY);
    // Read before the restart as well as at the end, so errors of the week are noticed whether or
    // not they outlive it.
    expect(await backend.errors()).toEqual([]);
    // Unloads the app before the server stops, so no running page meets the interruption. What
    // shows afterwards has to come from stored state.
    await page.goto('about:blank');
    await server.restart();
    await app.open();
    await app.press('Profile');
    await expect(checkInCount).toHaveText('51Check-ins');
    await expectProgress(app, 3);
    await onProfile(app, /^June 5 at /);
    await (await onProfile(app, /^June 3 at /)).click();
    await app.press(/^\d+ ratings$/);
    await expect(app.seeText(REVIEW)).toBeVisible();

    // The last two check-ins are those of Tuesday and Thursday, in that order. The first got its
    // activity through the rating, the second through the tab.
    const told = (await backend.world()).checkIns
      .slice(-2)
      .map(({ activities }) => activities?.ids);
    expect(told).toEqual([['yoga'], ['weight_training']]);
    expect(await backend.errors()).toEqual([]);
  });
});

test('A visit of three days ago is not celebrated on a new device', async ({ app, backend }) => {
  await backend.reset({ showcase: true, offsetMinutes: minutesUntil(THURSDAY) });
  await app.setTime(THURSDAY);
  await app.signIn('sub');
  // The tab looks for a visit to rate only when there is nothing to celebrate.
  await backend.operation('ratingsStimulus');
  await expect(app.see('button-partner')).toBeVisible();
  // This passes at once for a text that has not come yet, so it means something only after the two
  // waits above.
  await expect(app.seeText('You made it!')).toBeHidden();
});
