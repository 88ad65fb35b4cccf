/*
 * Checks where the app takes a member: the first screen for each kind of member, the targets of
 * links, and the notices that stand in the way when the app or the system is too old. Flags and
 * member data are set on the backend before the app opens. Screens are then read from what the
 * backend was told, or from the page itself.
 */
import { uuidOf } from '../../../backend/world/random';
import { type App, expect, type MemberName, test } from '../../support';

const firstScreens: { member: MemberName; who: string; first: string }[] = [
  { member: 'mem', who: 'A member without a plan starts with the plans', first: 'FindAPlan' },
  { member: 'ine', who: 'Somebody without a company starts with the plans', first: 'FindAPlan' },
  { member: 'nut', who: 'A member with apps only starts with the apps', first: 'AppsList' },
  { member: 'old', who: 'A member of the older service is told so', first: 'Feedback' },
];

/**
 * Opens the app again in the same tab, with a link if one is given, and leaves it half a second to
 * get going.
 */
async function restart(app: App, link?: string) {
  await app.open(link);
  await app.page.waitForTimeout(500);
}

for (const { member, who, first } of firstScreens) {
  test(who, async ({ app, backend, page }) => {
    await backend.flags({ enable_nutrition_exclusive_flow: 'true' });
    await app.signIn(member);
    await backend.screen(first);
    if (first === 'Feedback') {
      await app.press('Try again');
      await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
    }
    if (first !== 'FindAPlan') return;
    await app.follow('vantora://explore');
    // Explore is only for members of a company. For others the link does nothing.
    if (member === 'mem') await backend.screen('Explore');
    else await page.waitForTimeout(2000);
    // For ine the expected screen is the one already open, so this would pass at once. The two
    // seconds before it give a wrong move time to show.
    await backend.screen(member === 'mem' ? 'Explore' : 'FindAPlan');
  });
}

test('Links lead through the open app and open the closed one', async ({ app, backend, page }) => {
  await app.signIn('sub');
  await expect(app.see('TabContainer')).toBeVisible();
  const links = {
    [`vantora://badge-details?id=${uuidOf('badge/lifetime.1_check_in')}`]: 'BadgeDetails',
    'vantora://vantora/settings': 'Settings',
    'vantora://home?initialRoute=profile': 'Profile',
    'vantora://partners/ironworks-gym': 'PartnerPage',
    'vantora://profile': 'Profile',
    'vantora://app': 'Attendance',
  };
  // The order matters: the links are followed one after another in the same running app, and the
  // one that restarts it has to come last.
  for (const [link, name] of Object.entries(links)) {
    await app.follow(link);
    await backend.screen(name);
  }
  // The last link restarts the app, which must not follow it again.
  await page.waitForTimeout(1500);
  const views = await backend.log('view');
  // One view belongs to the start at sign-in and one to the restart by the last link. A third
  // would mean that the link was followed again.
  expect(views.filter(({ name }) => name === 'Claim').length).toBe(2);
  await restart(app, 'vantora://partners/ironworks-gym');
  await backend.screen('PartnerPage');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await backend.screen('Attendance');
  // The route is written with a capital here and in lower case above, and both must lead to the
  // profile.
  await restart(app, 'vantora://home?initialRoute=Profile');
  await backend.screen('Profile');
});

test('A red dot marks news behind the profile tab until it was seen', async ({ app, backend }) => {
  await backend.member('sub', { familyMemberEntryPoint: true });
  await app.signIn('sub');
  await expect(app.see('notification-badge')).toBeVisible();
  await app.see('TabItem2').click();
  // Opening the tab moves the dot: it is gone from the tab bar but still marks the entry inside
  // the profile screen.
  await expect(app.see('TabContainer').getByTestId('notification-badge')).toHaveCount(0);
  await expect(app.see('profile-screen').getByTestId('notification-badge')).toBeVisible();
  const clicked = await backend.event('tab_bar_clicked');
  expect(clicked.label).toBe('profile');
  expect(clicked.current_page).toBe('check_in');
  await restart(app);
  await expect(app.see('TabContainer')).toBeVisible();
  // Counting none proves something only once the tab bar is there. Before that, a page still
  // loading would pass as well.
  await expect(app.see('notification-badge')).toHaveCount(0);
});

test('An app that is too old asks for an update and offers nothing else', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({ min_app_version: '2' });
  // Opened a second time, because at the first start the setting may arrive too late.
  await app.open();
  // The app keeps the settings it fetched in localStorage. Once the flag is found there, the
  // second start can read it from the beginning.
  const settings = () => page.evaluate(() => localStorage.getItem('remote-settings/fetched'));
  await expect.poll(settings).toContain('min_app_version');
  await app.open();
  await expect(app.seeText('Update needed')).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(1);

  await backend.flags({ min_app_version: '' });
  // The app isn't opened anew here, so coming back to it must be enough to lift the block.
  await app.comeBack();
  await expect(app.see('walkthrough-skip')).toBeVisible();
});

test('A system that is too old gets a warning and a way on', async ({ app, backend }) => {
  await backend.flags({ min_android_version: '99', min_ios_version: '99' });
  await app.signIn('sub');
  await expect(app.seeText(/requires .+ 99 or newer/)).toBeVisible();
  await app.seeText('Ok, got it').click();
  await expect(app.see('TabContainer')).toBeVisible();
});
