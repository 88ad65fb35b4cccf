/*
 * Checks the profile: its content, its error screens, where its sections lead and what a member
 * can change from there. Most journeys sign in straight onto the profile link, use scrollTo to
 * bring a section into the page and then compare the page with the events the backend received.
 * Settings for flags, language and showcase data are kept inside describe blocks, so they don't
 * reach the tests above them.
 */
import type { Locator } from '@playwright/test';
import { type App, expect, test } from '../../support';
import { arrive, linkTo, nextClass } from '../booking/classes';

const PROFILE = 'vantora://profile';

// Without her message, which would cover the profile at some moment.
test.beforeEach(({ backend }) => backend.member('sub', { inAppMessages: [] }));

/** Scrolls to a section, because the list draws sections only when they are near. */
async function scrollTo(app: App, target: Locator) {
  // One round looks for the target, scrolls 400 pixels down if it is missing and looks again; a
  // failed look throws, and toPass starts the next round after 50 ms. A target that is already
  // drawn causes no scrolling. The search goes downwards only, so a section above the current
  // position that is no longer drawn would not be found.
  await expect(async () => {
    if (!(await target.count()))
      await app.see('profile-sections').evaluate((list) => list.scrollBy(0, 400));
    expect(await target.count()).toBeGreaterThan(0);
  }).toPass({ intervals: [50] });
  // Several elements may match, such as the buttons for rating visits; callers get the first.
  return target.first();
}

test('The tab shows the member, follows what she does and leads to the settings', async ({
  app,
  backend,
}) => {
  await app.signIn('sub');
  await app.press('Profile');
  // The number and its label are compared as one text, with no space between them.
  await expect(app.see('profile-check-in-count')).toHaveText('49Check-ins');
  await expect(app.see('plan_tag')).toHaveText('Peak plan');
  await expect(app.see('navigation-header-back')).toBeHidden();
  // The whole set of variables is compared, so a setting added to this request has to be added
  // here as well.
  expect((await backend.operation('profilePerformance')).variables).toEqual({
    settings: {},
    variables: {},
    isFamilyMember: true,
    challengesSettings: {
      enableHighlightedChallenge: false,
      participatingMaxSize: 3,
      maxDaysDiffForChallengesEnded: 7,
      enableChallengeProfileSections: false,
      nextMovesMaxSize: 5,
    },
    badgesSettings: { enableBadgesCarousel: true, maxBadgesSize: 7 },
  });
  await backend.trace('profile_screen');

  await app.press('Settings');
  await backend.screen('Settings');
  await backend.event('profile_settings_selected');
  // The plan changes while the settings are open. The tag can show the new name only if the
  // profile gets fresh data on the return.
  await backend.member('sub', { subscription: { planId: 'plan-summit' } });
  await app.see('settings-back').click();
  await expect(app.see('plan_tag')).toHaveText('Summit plan');
});

test('A profile that cannot be had says why, and can be tried again', async ({ app, backend }) => {
  // The fault stays until it is cleared, so the error screen appears however often the app repeats
  // the request by itself.
  await backend.fault({ match: 'profilePerformance', status: 500, times: 0 });
  await app.signIn('sub', PROFILE);
  await expect(app.see('error_screen_unknown')).toBeVisible();
  await expect(app.see('profile-settings')).toBeVisible();

  // The first fault has to go before the next one is set, as both match the same operation. The
  // retry then loses its connection, which must change the message from unknown to network.
  await backend.clearFaults();
  await backend.fault({ match: 'profilePerformance', drop: true, times: 0 });
  await app.see('error_screen_unknown').getByRole('button').click();
  await expect(app.see('error_screen_network')).toBeVisible();

  // Nothing is pressed after this: the profile has to recover by itself once requests get through.
  await backend.clearFaults();
  await expect(app.see('profile-check-in-count')).toBeVisible();
});

for (const member of ['mem', 'ine', 'fam', 'sus'] as const) {
  test(`The profile leads ${member} to the way out`, async ({ app }) => {
    await app.signIn(member, PROFILE);
    await expect(app.see('profile-check-in-count')).toBeVisible();
    await app.press('Settings');
    await app.press('Log out');
    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  });
}

test('A new member is invited to badges, places and a plan', async ({ app, backend }) => {
  await app.signIn('mem', PROFILE);
  await app.press('See badges');
  await expect(app.seeText('Coming soon!')).toBeVisible();
  await app.see('navigation-header-back').click();
  await backend.event('back_button');
  // Reading the list after the later back_button event has come in gives a second, unwanted
  // selection event time to show up.
  expect(await backend.events('profile_badges_selected')).toHaveLength(1);

  await app.see('plan_tag').click();
  await backend.screen('FindAPlan');
  await app.follow(PROFILE);
  await (await scrollTo(app, app.seeText('Explore places'))).click();
  await backend.screen('Explore');
  expect(await backend.event('explore_selected')).not.toHaveProperty('facility_id');
});

test('A booked class shows in her week, and a rated visit asks no more', async ({
  app,
  backend,
  page,
}) => {
  // 18 * 60 is 1080 minutes after midnight, so the class starts later than 18:00; one at exactly
  // 18:00 is passed over.
  const slot = nextClass('ironworks-gym', ({ startMinutes }) => startMinutes > 18 * 60);
  await arrive(app, linkTo(slot));
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
  await page.goBack();
  await app.press('Profile');
  await expect(app.see('ReservedClassScheduleCard')).toContainText(slot.gymClass.name);
  await app.see('ReservedClassScheduleCard').click();
  await backend.screen('ClassSlotDetails');
  await page.goBack();

  // A locator is looked up anew at each use, so this one also serves to count the offers that
  // remain after the rating.
  const unrated = page.getByRole('button', { name: 'Rate your visit' });
  await (await scrollTo(app, unrated)).click();
  await page.getByTestId('RatingStar').last().click();
  await app.press('Send');
  await expect(app.seeText('Thank you, Nora!')).toBeVisible();
  await app.press('Close rating');
  await backend.screen('Profile');
  await expect(unrated).toHaveCount(2);
  // Pressing the rating button must not count as opening the partner of that visit as well.
  expect(await backend.events('profile_recents_partner_selected')).toEqual([]);
});

test('The family suggestion can be kept, or hidden for good', async ({ app, backend, page }) => {
  await app.signIn('sub', PROFILE);
  const widget = await scrollTo(app, app.see('widget_area'));
  const opened = page.waitForEvent('popup');
  await widget.click();
  await expect((await opened).getByLabel('Name')).toBeVisible();

  // The first round declines in the sheet. That the widget can be closed a second time shows that
  // it stayed.
  await app.see('close_widget').click();
  await app.press('Keep it');
  await expect(app.see('bottom_sheet_area')).toBeHidden();
  await app.see('close_widget').click();
  await app.press('Yes, hide it');
  await expect(app.see('widget_area')).toBeHidden();
  await expect(app.see('bottom_sheet_area')).toBeHidden();
  expect(await backend.event('ok_remove_content_selected')).toHaveProperty('widget_position', 7);

  // A reload drops what the page holds in memory, so the widget stays away only if the choice was
  // stored.
  await page.reload();
  await app.press('Profile');
  // Sections far away are not drawn, and toBeHidden passes for something that isn't there. Without
  // scrolling down first, the next check would prove little.
  await scrollTo(app, app.seeText('Start a chat'));
  await expect(app.see('widget_area')).toBeHidden();
});

test('After a rating the profile keeps its scroll position', async ({ app, page }) => {
  // The small window makes the list long enough to scroll, which the check for more than 100
  // pixels below confirms.
  await page.setViewportSize({ width: 320, height: 568 });
  await app.signIn('sub', PROFILE);
  const offers = page.getByRole('button', { name: 'Rate your visit' });
  const rate = await scrollTo(app, offers);
  await rate.scrollIntoViewIfNeeded();
  const offset = () => app.see('profile-sections').evaluate((list) => list.scrollTop);
  const before = await offset();
  // Near the top, a list that jumped back to its start could pass for one that kept its place.
  expect(before).toBeGreaterThan(100);
  const unrated = await offers.count();
  await rate.click();
  await app.see('RatingStar').click();
  await app.press('Send');
  await expect(app.seeText('Thank you, Nora!')).toBeVisible();
  await app.press('Close rating');
  await expect(offers).toHaveCount(unrated - 1);
  // A precision of -2 allows a difference of less than 50 pixels, half of 10 to the power of 2.
  // From 640, for example, 600 passes and 580 fails.
  expect(await offset()).toBeCloseTo(before, -2);
});

test.describe('with everything switched on', () => {
  test.use({ showcase: true, flags: { enable_ask_health_permissions: false } });

  test('Tags and sections lead on, each press once', async ({ app, backend, page }) => {
    // This triples the time limit, as the test walks through many screens one after another.
    test.slow();
    await app.signIn('sub', PROFILE);
    // Goes to a screen and back, and waits for the profile to be reported again, so that the next
    // visit doesn't search a screen that is still leaving.
    async function visit(target: Locator, screen: string) {
      await (await scrollTo(app, target)).click();
      await backend.screen(screen);
      await page.goBack();
      await backend.screen('Profile');
    }

    await expect(app.see('family_member_tag')).toHaveText('1/3 family members');
    await visit(app.see('plan_tag'), 'CheckInUsage');
    await visit(app.see('highlighted-challenge-join'), 'ChallengePage');
    await visit(app.see('participating-challenge'), 'ChallengePage');
    await visit(app.see('profile-favorites').getByRole('button'), 'PartnerPage');
    await visit(app.see('profile-recent-activity'), 'PartnerPage');
    await visit(app.see('profile-activated-app'), 'AppPage');
    expect(await backend.events('profile_highlighted_challenge_join')).toHaveLength(1);
    // The join button belongs to the highlighted challenge, and its press must not count as a
    // press on the challenge too.
    expect(await backend.events('profile_highlighted_challenge_selected')).toEqual([]);
    expect(await backend.event('profile_favorites_partner_selected')).toHaveProperty(
      'partner_position',
      0,
    );

    const opened = page.waitForEvent('popup');
    await (await scrollTo(app, app.seeText('Start a chat'))).click();
    await expect((await opened).getByText('Meet your wellbeing assistant')).toBeVisible();

    await app.press('Explore apps');
    await backend.screen('Explore');
  });

  test('A free day leads to its classes', async ({ app, backend }) => {
    await app.signIn('sub', PROFILE);
    await app.press('Find a class');
    await backend.screen('Explore');
    // One press must leave exactly one event behind.
    expect(await backend.events('profile_schedule_day_selected')).toHaveLength(1);
  });
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE', flags: { enduser__mex__fm_tag_profile: 'variant_a' } });

  test('The family tag keeps its capital and opens the family page', async ({
    app,
    backend,
    page,
  }) => {
    await app.signIn('sub', PROFILE);
    // German nouns keep their capital within a sentence, so putting the label in lower case as in
    // the English text would be wrong here.
    await expect(app.see('family_member_tag')).toHaveText('1/3 Familienmitglieder');
    const opened = page.waitForEvent('popup');
    await app.see('family_member_tag').click();
    await expect((await opened).getByRole('textbox').first()).toBeVisible();
    await backend.event('fm_profile_tag_clicked');
  });
});
