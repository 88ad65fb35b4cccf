/*
 * Plays the owner's side of challenges in the browser against a seeded backend: creating one,
 * answering join requests, exporting the leaderboard and deleting. The tests act through `app`;
 * `backend` is given faults beforehand and asked afterwards which operations arrived and what its
 * world holds. Faults and lost answers are set up before the press they are meant for, because a
 * fault without `times` is spent on one request. The settings at the top hold down to the last
 * group, which replaces them to get a shorter form.
 */
import { expect, loseAnswers, setFakeDevice, test } from '../../support';
import { driveApp } from '../../support/app';
import { PHONE } from '../../support/device';
import { ids, LIST, linkTo, passHealthScreens, quickSync, tryAgain } from './support';

test.use({ showcase: true, flags: { ...quickSync, enable_ask_health_permissions: false } });

test('One member creates and approves; another asks, walks and takes the lead', async ({
  app,
  backend,
  browser,
  page,
}) => {
  test.slow();
  await app.signIn('own', LIST);
  await app.press('Create a challenge');
  await app.press(/Personal goal/);
  await app.press(/^First day/);
  const field = page.locator('input[type="date"]');
  // The field's own minimum gives the earliest day allowed, so the test depends on no fixed date.
  await field.fill((await field.getAttribute('min')) ?? '');
  await app.press('OK');
  await app.press('Next');

  await expect(app.see('total-goal')).toHaveValue('75,000');
  // One above the limit of 100,000, which must both show the message and block the way on.
  await app.see('daily-goal').fill('100001');
  await expect(app.seeText('A daily goal can be 100,000 points at most.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await app.see('daily-goal').fill('4000');
  await app.press('Next');

  // Spaces alone count as no name. The next value has a space at both ends, and the exact
  // comparison with 'Stair masters' further down holds only if they are cut off.
  await page.getByPlaceholder('Lunch break legends').fill('  ');
  await expect(app.seeText('Give your challenge a name.')).toBeVisible();
  await page.getByPlaceholder('Lunch break legends').fill(' Stair masters ');
  await page.getByPlaceholder(/What’s it about/).fill('No lifts.');
  // Going back must lose nothing: the daily goal is checked at once, and the title, which isn't
  // typed again, by the lookup after the creation.
  await page.goBack();
  await expect(app.see('daily-goal')).toHaveValue('4,000');
  await app.press('Next');
  await app.press('Next');
  await app.press('Approve each participant');
  await app.press('Next');
  await app.press('Create challenge');
  await expect(app.seeText('Your challenge is ready')).toBeVisible();
  await page.goBack();
  await expect(app.see('own-ranking')).toBeVisible();
  const created = (await backend.world()).challenges.find(({ title }) => title === 'Stair masters');
  // The goal follows from the daily goal: 60,000 is 15 days at 4,000, as the 75,000 offered at
  // first is 15 days at 5,000. This check also fails on undefined, so the empty fallback id below
  // is there for the types alone.
  expect(created).toMatchObject({ type: 'solo', goal: 60_000, isPrivate: true });

  // A second browser context has its own storage, so two members can be signed in at once on the
  // same backend.
  const other = driveApp(await (await browser.newContext(PHONE)).newPage(), backend);
  await setFakeDevice(other.page, { stepsPerDay: 61_000 });
  await other.signIn('sub', linkTo(created?.id ?? ''));
  await other.press('Ask to join');
  await passHealthScreens(other);
  await expect(other.see('join-challenge')).toHaveText('Request sent');

  await app.comeBack();
  await app.press('Join requests waiting');
  await app.press('Approve');
  await expect(app.seeText('Approved')).toBeVisible();

  // The approval was given on the other page, so this member has to return to the app to see it.
  // The 61,000 points are one day of the fake device's steps.
  await other.comeBack();
  await expect(other.see('own-ranking')).toContainText(/^1.*61,000 points/);
  await expect(other.see('success-notice-container')).toBeVisible();
  await other.page.context().close();
});

test('Requests that the server refuses never show as approved, sent or deleted', async ({
  app,
  backend,
}) => {
  // The refusal comes as an ordinary answer whose type says that it failed, not as an HTTP error.
  // Operation and field share a name except for the join request, where the first letter differs.
  const refuse = (match: string, field = match) =>
    backend.fault({ match, data: { [field]: { __typename: 'ChallengeFail' } } });
  await refuse('AcceptJoinRequest', 'acceptJoinRequest');
  await refuse('exportLeaderboard');
  await refuse('deleteChallenge');
  await app.signIn('own', linkTo(ids.owned));

  await app.press('Join requests waiting');
  await app.press('Approve');
  await tryAgain(app);
  await expect(app.page.getByTestId('join-request')).toHaveCount(2);
  await app.page.goBack();

  const choose = async (option: string) => {
    await app.press('Manage challenge');
    await app.press(option);
  };
  await choose('Export leaderboard');
  await tryAgain(app);
  // Both rounds show the same message, but the second sends nothing: one refused export and one
  // accepted make the two operations counted below.
  for (const _ of ['sends', 'rests']) {
    await choose('Export leaderboard');
    await expect(app.seeText(/sending it to own@kestova.test/)).toBeVisible();
    await app.press('Got it');
  }
  expect(await backend.operations('exportLeaderboard')).toHaveLength(2);

  await choose('Delete challenge');
  await app.press('Yes, delete it');
  await tryAgain(app);
  // "Try again" leads back to the open question and doesn't send by itself, so the deletion has to
  // be confirmed a second time.
  await app.press('Yes, delete it');
  await expect(app.page.locator('body > [aria-live]')).toHaveText('Challenge deleted');
  await backend.screen('Attendance');
  expect((await backend.world()).challenges.map(({ id }) => id)).not.toContain(ids.owned);
});

test('If only the answer was lost, the next try shows the request as done', async ({
  app,
  backend,
  page,
}) => {
  test.slow();
  async function choose(option: string) {
    await app.press('Manage challenge');
    await app.press(option);
  }
  async function tryTwice(operation: string, act: () => Promise<void>) {
    // Answers get lost from before the first attempt until just before the second. The backend has
    // carried out the first by then, so the second asks for something already done.
    const hearAgain = await loseAnswers(page, operation);
    await act();
    await tryAgain(app);
    await hearAgain();
    await act();
  }
  await app.signIn('own', linkTo(ids.owned));

  await tryTwice('exportLeaderboard', () => choose('Export leaderboard'));
  await expect(app.seeText(/sending it to own@kestova.test/)).toBeVisible();
  await app.press('Got it');

  await choose('Delete challenge');
  // The question is still open after the failure, so just its confirmation is repeated, whereas
  // the export goes through the menu again.
  await tryTwice('deleteChallenge', () => app.press('Yes, delete it'));
  await backend.screen('Attendance');
});

test('A request that was approved without an answer is no longer open', async ({ app, page }) => {
  await app.signIn('own', linkTo(ids.owned));
  await app.press('Join requests waiting');
  const requests = page.getByTestId('join-request');
  await expect(requests).toHaveCount(2);
  const hearAgain = await loseAnswers(page, 'AcceptJoinRequest');
  await app.press('Approve');
  await tryAgain(app);
  await hearAgain();
  // Nothing is approved a second time: the list itself must drop the request that the backend has
  // already accepted.
  await expect(requests).toHaveCount(1);
});

test('Requests open by a link, for the owner only', async ({ app }) => {
  await app.signIn('own', `vantora://list-challenge-join-requests?id=${ids.owned}`);
  await app.press('Decline');
  await expect(app.seeText('Declined')).toBeVisible();
  await app.follow(`vantora://list-challenge-join-requests?id=${ids.steps}`);
  await tryAgain(app);
});

test('Join requests that can’t be had are asked for once a press, and the failure stays', async ({
  app,
  backend,
}) => {
  await backend.fault({ match: 'listChallengeRequests', status: 500, times: 0 });
  await app.signIn('own', `vantora://list-challenge-join-requests?id=${ids.owned}`);
  await app.press('Try again');
  await app.press('Close window');
  await expect(app.see('attendance-screen')).toBeVisible();
  // One request for opening the link and one for "Try again". More would mean that the app repeats
  // failed requests unasked.
  expect(await backend.operations('listChallengeRequests')).toHaveLength(2);
});

test.describe('without the choices of type and privacy', () => {
  test.use({ showcase: false, flags: { create_individual_driven_challenges: true } });

  test('Three steps make a race from tomorrow, and a refused one loses nothing', async ({
    app,
    backend,
    page,
  }) => {
    async function create() {
      await app.press('Create a challenge');
      await app.press('Next');
      await page.getByPlaceholder('Lunch break legends').fill('Stair masters');
      await page.getByPlaceholder(/What’s it about/).fill('No lifts.');
      await app.press('Next');
      await app.press('Create challenge');
    }
    await backend.fault({ match: 'createChallenge', status: 500 });
    await app.signIn('own', LIST);
    await create();
    await tryAgain(app);
    // Only the last button is pressed again, so everything typed before the refusal must still be
    // there.
    await app.press('Create challenge');
    await expect(app.seeText('Your challenge is ready')).toBeVisible();
    await page.goBack();
    await expect(app.see('challenge-status')).toHaveText('Coming soon');
    await page.goBack();
    await expect(app.see('challengeListCompleteContainer')).toContainText('Stair masters');
    const made = (await backend.world()).challenges.filter(
      ({ title }) => title === 'Stair masters',
    );
    // Matching against an array also compares its length, so a second challenge left by the
    // refused attempt would fail here.
    expect(made).toMatchObject([{ type: 'group', goal: 0, isPrivate: false }]);
  });
});
