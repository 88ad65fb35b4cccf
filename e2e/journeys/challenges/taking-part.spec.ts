/*
 * Follows a member from finding a challenge to joining it, inviting others and reading its
 * leaderboard, with failures along the way. The tests cover refused, dropped, held and lost
 * answers, and then check what the page shows. Held and lost answers separate what the backend has
 * done from what the app has heard, which is where a wrong status could appear. Each of those
 * helpers has to be in place before the press or return that sends the request.
 */
import { expect, holdAnswer, loseAnswers, test } from '../../support';
import { ids, LIST, linkTo, tryAgain } from './support';

test('A member finds a challenge, after a page that is gone and one that fails', async ({
  app,
  backend,
}) => {
  const refusal = { listEligibleChallenges: { __typename: 'ChallengeFail' } };
  await backend.fault({ match: 'eligibleChallenges', data: refusal, times: 2 });
  await app.signIn('own', LIST);
  // Two refusals are set up: the first load uses one and the first "Try again" the other, so the
  // second "Try again" gets the list.
  for (const _ of ['refused again', 'there']) await tryAgain(app);
  await app.press('Ended');
  await expect(app.seeText('Nothing here yet')).toBeVisible();
  await app.press('All');
  await expect(app.seeText(/Twelve in thirty/)).toBeVisible();
  await app.follow(`${LIST}?status=ended`);
  await expect(app.seeText('Nothing here yet')).toBeVisible();
  // The link has set the filter to ended challenges, which would hide the one pressed next.
  await app.press('All');

  const errors = [{ message: 'Gone', extensions: { response: { status: 404 } } }];
  await backend.fault({ match: 'challengeDetails', errors });
  await app.press(/Twelve in thirty/);
  // The press starts from the list itself, so the details request is awaited first; the list seen
  // after it is then a return. For a 404 the app goes back without a press, while the 500 below
  // offers "Try again".
  await backend.operation('challengeDetails');
  await backend.screen('ChallengeListComplete');

  await backend.fault({ match: 'challengeDetails', status: 500 });
  await app.press(/Twelve in thirty/);
  await tryAgain(app);
  await expect(app.seeText('Your goal: 12 check-ins')).toBeVisible();
  await expect(app.see('challenge-status')).toHaveText('Open to join');
  expect(await backend.event('PV_challenges')).toMatchObject({ origin: 'challenge_list_complete' });
});

test.describe('with every feature on', () => {
  test.use({ showcase: true, flags: { enable_ask_health_permissions: false } });

  test('A member joins at the third try, and invites others', async ({ app, backend, page }) => {
    await backend.fault({ match: 'joinInChallenge', drop: true, times: 0 });
    await app.signIn('own', linkTo(ids.checkIns));
    await app.press('Join challenge');
    await expect(app.seeText('You’re offline')).toBeVisible();
    await tryAgain(app);
    await backend.clearFaults();
    // Once the connection is back, the answer arrives but holds null, which must not pass for
    // having joined. The fault is spent on this second try, so the third succeeds.
    await backend.fault({ match: 'joinInChallenge', data: { joinInChallenge: null } });
    await app.press('Join challenge');
    await tryAgain(app);
    await app.press('Join challenge');
    await expect(app.seeText(/This challenge began on \w+ \d+\. Your check-ins/)).toBeVisible();
    await app.press('OK');
    await expect(app.see('challenge-status')).toHaveText('Taking part');
    await expect(page.getByTestId('join-challenge')).toHaveCount(0);

    // Reading the clipboard from the page needs this permission.
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await app.press('Invite people');
    // The share's id isn't known beforehand, so it is taken from the event and must turn up in the
    // copied link.
    const { share_id: shareId } = await backend.event('share');
    const link = `https://links.kestova.test/view/challenge/?utm_source=kestova&utm_medium=app&utm_campaign=challenges&id=${ids.checkIns}&share_id=${shareId}`;
    expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(link);

    // Swapping the id makes the link open a different challenge from the one already on the page,
    // so its title proves that the link was followed.
    await app.follow(link.replace(ids.checkIns, ids.partner));
    await expect(app.seeText('Ironworks regulars')).toBeVisible();
    await expect
      .poll(() => backend.event('PV_challenges'))
      .toMatchObject({ origin: 'invitation_link' });
  });

  test('Joining while the page is reloading shows the member as a participant', async ({
    app,
    page,
  }) => {
    await app.signIn('own', linkTo(ids.checkIns));
    await expect(app.seeText('Join challenge')).toBeVisible();
    const { held, release } = holdAnswer(page, 'challengeDetailsV2');
    await app.comeBack();
    // The reload must be under way before the member joins. Its answer then lands after the
    // joining and must not put the older status back.
    await held;

    await app.press('Join challenge');
    await app.press('OK');
    release();
    await expect(app.see('challenge-status')).toHaveText('Taking part');
  });

  test('Whoever joined takes part, whether or not they heard of it', async ({ app, page }) => {
    await app.signIn('own', LIST);
    const { held, release } = holdAnswer(page, 'joinInChallenge');
    await app.press(/Twelve in thirty/);
    await app.press('Join challenge');
    await held;
    await page.goBack();
    // Listening starts before the release, or the answer could pass unnoticed.
    const answered = page.waitForResponse('**/frontdoor');
    release();
    await answered;
    await app.press(/Twelve in thirty/);
    await expect(app.see('challenge-status')).toHaveText('Taking part');
    await page.goBack();

    await app.press(/Ironworks regulars/);
    const hearAgain = await loseAnswers(page, 'joinInChallenge');
    await app.press('Join challenge');
    await tryAgain(app);
    // The answer to the joining is still being lost here, so the status can't have come from it.
    await expect(app.see('challenge-status')).toHaveText('Taking part');
    await hearAgain();
  });

  test('An invitation to a challenge that is gone says so, and leaves the page', async ({
    app,
    backend,
  }) => {
    await app.signIn('sub', linkTo('0a1b2c3d-1111-4222-8333-444455556666'));
    await expect(app.seeText('This challenge isn’t available')).toBeVisible();
    await app.press('Got it');
    await backend.screen('Attendance');
    // A challenge that is gone is asked for once, with no repeat after the message or on leaving.
    expect(await backend.operations('challengeDetailsV2')).toHaveLength(1);
  });

  test('The full leaderboard comes page by page, and a failed page is asked for again', async ({
    app,
    backend,
  }) => {
    await app.signIn('own', linkTo(ids.thousand));
    await app.press('See everyone');
    await expect(app.seeText('1,000 participants')).toBeVisible();
    const list = app.see('leaderboardCompleteList');
    // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list.
    await list.hover();
    await app.page.mouse.wheel(0, 2400);
    // The exact match keeps 41 from being found inside a longer number such as 141. Seeing it also
    // means that the fault below hits a later page and not this one.
    await expect(list.getByText('41', { exact: true })).toBeVisible();
    await backend.fault({ match: 'challengeUserRankingComplete', status: 500 });
    await app.page.mouse.wheel(0, 4000);
    await tryAgain(app);
    await expect(app.seeText('1,000 participants')).toBeVisible();
  });
});
