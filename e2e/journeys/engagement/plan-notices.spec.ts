/*
 * Tests of notices about a member's plan: a pause the member can end, a pause a family member is
 * only told about, and a plan change that can be muted. The first two reach the notice through a
 * button on the check-in tab, while the others open the screen directly with its params. After
 * leaving a notice they check that the tab below responds again.
 */
import { expect, test } from '../../support';
import { arrive, MORNING, openScreen } from '../checkin/door';
import { expectTabToAnswer } from './visit';

const DAY = 86_400_000;
/**
 * The pause runs for ten days, from one day before MORNING to nine days after it, so a visit at
 * MORNING falls inside it.
 */
const pause = { from: Date.parse(MORNING) - DAY, until: Date.parse(MORNING) + 9 * DAY };

test('A paused plan is resumed at the second try, and lets the member check in', async ({
  app,
  backend,
}) => {
  await backend.member('sub', { subscription: { pause } });
  await arrive(app);
  await app.see('button-partner').click();
  // Just one request fails. The error is closed, the plan is still paused, and the same button
  // then succeeds.
  await backend.fault({ match: 'reactivationSubscriptionFromPause', status: 500, times: 1 });
  await app.press('Resume my plan');
  await expect(app.seeText('Something went wrong')).toBeVisible();
  await app.seeText('Close').click();
  await app.press('Resume my plan');
  await expect(app.seeText('Welcome back, Nora!')).toBeVisible();
  await app.press('Got it');

  await expect(app.see('plan-alert')).toBeHidden();
  // Exactly one tab container may exist, so a second one stacked on the first by the way back
  // would fail here.
  await expect(app.page.getByTestId('TabContainer')).toHaveCount(1);
  await app.see('button-partner').click();
  await app.press('Choose Gym floor');
  await app.see('check-in-button').click();
  await expect(app.see('check-in-steps-PENDING')).toBeVisible();
});

test('A family member is told of the pause; a failed query leaves the modal', async ({
  app,
  backend,
  page,
}) => {
  await backend.member('fam', { subscription: { pause } });
  await arrive(app, { as: 'fam' });
  await app.see('button-partner').click();
  await expect(app.seeText('Your plan is paused until').last()).toBeVisible();
  await app.press('Got it');
  await expectTabToAnswer(app);

  await backend.fault({ match: 'userConditions', status: 400, times: 0 });
  // Both ways out of the failed modal are tried, its own Close and the browser's Back. The modal
  // is opened anew for each.
  for (const leave of [() => app.seeText('Close').click(), () => page.goBack()]) {
    await openScreen(app, 'PausedPlanFeedbackModal');
    await expect(app.seeText('Something went wrong')).toBeVisible();
    await leave();
    await expectTabToAnswer(app);
  }
});

test('A notice of a plan change stays after its action, and can be muted', async ({
  app,
  backend,
  page,
}) => {
  const noticeOf = (productId: string) => ({
    productId,
    title: 'Open practice is changing plans',
    dontShowThisAgainLabel: 'Don’t show this again',
    button: { label: 'Look', action: 'NAVIGATE', route: { name: 'Settings', params: {} } },
  });
  await arrive(app);
  await openScreen(app, 'ChangePlansFeedback', noticeOf('first'));
  await app.press('Look');
  await backend.screen('Settings');
  // The notice's action leads to the settings, and Back must find the notice still open, or there
  // would be nothing left to mute.
  await page.goBack();
  await app.press('Don’t show this again');
  await expectTabToAnswer(app);
  // Muting goes by productId: the second notice opens although the first has been muted.
  await openScreen(app, 'ChangePlansFeedback', noticeOf('second'));
  await app.press('Don’t show this again');
  await expect
    .poll(() => page.evaluate(() => Object.values({ ...localStorage })))
    .toContain('["first","second"]');
});
