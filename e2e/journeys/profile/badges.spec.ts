/*
 * Follows a badge from the profile's list to its details, by tapping and by link, and checks where
 * the way back leads. The last tests make the request for the list fail and go through retrying
 * and giving up. Events and screens recorded by the backend are checked next to what the page
 * shows.
 */
import { uuidOf } from '../../../backend/world/random';
import { expect, takeScreenshot, test } from '../../support';

/**
 * The link finds the badge as long as the backend derives its id from this same name.
 */
const TEN_CHECK_INS = `vantora://badge-details?id=${uuidOf('badge/lifetime.10_check_ins')}`;

test.use({ flags: { enable_share_badges: true, enable_badge_screenshot_detection: true } });

// Without her message, which would cover the profile at some moment.
test.beforeEach(({ backend }) => backend.member('sub', { inAppMessages: [] }));

test('A badge is found in the list, looked at and shared', async ({ app, backend, page }) => {
  await app.signIn('sub', 'vantora://profile');
  await app.see('see-all-badges-button').click();
  await expect(app.seeText('Unlock new badges in the future.')).toBeVisible();
  await app.see('badges-list').getByRole('button', { name: '10 check-ins' }).click();
  await expect(app.seeText(/^Earned on \w+ \d+, \d{4}\.$/)).toBeVisible();

  await takeScreenshot(page);
  await backend.event('badge_details_screenshot');
  const download = page.waitForEvent('download');
  await app.press('Share badge');
  expect((await download).suggestedFilename()).toMatch(/\.png$/);

  await app.see('navigation-header-back').click();
  await backend.screen('BadgesList');
  // The list was on screen twice, once from the profile and once on the way back, yet it counts as
  // one view.
  expect(await backend.events('PV_badges_list')).toHaveLength(1);
});

test('Back from a badge that lies over another screen goes through the list', async ({
  app,
  backend,
}) => {
  await app.signIn('sub', 'vantora://settings');
  await backend.screen('Settings');
  // The link puts the badge straight over the settings, so the list was not visited before. The
  // first step back still shows it, and the second reaches the settings.
  await app.follow(TEN_CHECK_INS);
  await expect(app.see('badgeDetailsContainer')).toBeVisible();
  await app.see('navigation-header-back').click();
  await expect(app.see('badges-list')).toBeVisible();
  await app.see('navigation-header-back').click();
  await backend.screen('Settings');
});

test('A badge that the member has not earned ends on a message, not a blank page', async ({
  app,
  backend,
}) => {
  await app.signIn('mem', 'vantora://profile');
  await backend.screen('Profile');
  await app.follow(TEN_CHECK_INS);
  await backend.screen('Feedback');
  await app.press('Close window');
  await expect(app.see('profile-check-in-count')).toBeVisible();
});

/**
 * Two ways to fail: an answer that arrives but carries a failure type, and a plain HTTP error.
 */
const failures = {
  refused: { data: { badgesList: { __typename: 'BadgesListFail', exception: 'DOWN' } } },
  broken: { status: 500 },
};

for (const [how, fault] of Object.entries(failures)) {
  test(`A ${how} list is asked for again, and leads back to the profile`, async ({
    app,
    backend,
  }) => {
    // With times set to 0 the fault lasts until clearFaults, so trying again fails too. The later
    // fault has no times and is used up by the first request, which lets the second attempt
    // succeed.
    await backend.fault({ match: 'badgesList', times: 0, ...fault });
    await app.signIn('sub', 'vantora://profile');
    await app.see('see-all-badges-button').click();
    await app.press('Try again');
    await app.press('Close window');
    await expect(app.see('badges-carousel')).toBeVisible();
    await backend.clearFaults();
    await backend.fault({ match: 'badgesList', ...fault });
    await app.see('see-all-badges-button').click();
    await app.press('Try again');
    await expect(app.see('badges-list')).toBeVisible();
  });
}
