/*
 * Makes single backend operations fail and checks that screens keep what they have shown or
 * recover without a press. Faults are set only after the state to be kept is on the screen, or
 * just before the step that needs the operation. Where recovery is tested, `clearFaults` is the
 * turning point: what is expected before it is the interim state, and what follows must come by
 * itself.
 */
import { expect, test } from '../../support';
import { ids, LIST, linkTo } from '../challenges/support';
import { requestCheckIn, standAtDoor } from '../checkin/door';

// Without her message, which would cover the profile at some moment.
test.beforeEach(({ backend }) => backend.member('sub', { inAppMessages: [] }));

test('Whoever returns to a screen finds what it showed, even if it can’t be had again', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('sub', 'vantora://profile');
  await app.see('see-all-badges-button').click();
  await expect(app.see('badges-list')).toBeVisible();
  // The list and a challenge are opened on top of the badges and the profile. The three steps back
  // therefore meet the list, the badges and the profile, and the table below has to keep that
  // order.
  await app.follow(LIST);
  await app.press(/Twelve in thirty/);
  await expect(app.see('challenge-status')).toBeVisible();
  for (const [match, content] of [
    ['eligibleChallenges', 'challengeListCompleteContainer'],
    ['badgesList', 'badges-list'],
    ['profilePerformance', 'profile-check-in-count'],
  ] as const) {
    // Counted before going back, so that the poll can tell the new request from earlier ones.
    // Without waiting for it, the content might be seen before the failing request was even sent.
    const asked = (await backend.operations(match)).length;
    await backend.fault({ match, status: 500, times: 0 });
    await page.goBack();
    await expect.poll(async () => (await backend.operations(match)).length).toBeGreaterThan(asked);
    await expect(app.see(content)).toBeVisible();
  }
});

test.describe('with every feature on', () => {
  test.use({ showcase: true, flags: { enable_ask_health_permissions: false } });

  test('A challenge stays after "You’re in!", and soon tells that the member takes part', async ({
    app,
    backend,
  }) => {
    await app.signIn('own', linkTo(ids.checkIns));
    await expect(app.see('challenge-status')).toHaveText('Open to join');
    // Set after the status has been read and before joining, so the details can't be had anew once
    // the member has joined.
    await backend.fault({ match: 'challengeDetailsV2', status: 500, times: 0 });
    await app.press('Join challenge');
    await app.press('OK');
    // In between, the old details stay with a sign of loading, and the button to join is gone
    // already, so that nobody joins twice.
    await expect(app.see('challenge-status')).toBeVisible();
    await expect(app.see('loading')).toBeVisible();
    await expect(app.see('join-challenge')).toHaveCount(0);
    await backend.clearFaults();
    await expect(app.see('challenge-status')).toHaveText('Taking part');
    await expect(app.see('loading')).toHaveCount(0);
  });
});

test('A ticket whose connection breaks off for a moment recovers by itself', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await backend.fault({ match: 'checkInWalkInTransaction', drop: true, times: 0 });
  await app.passMinutes(6);
  await expect(app.seeText('You’re offline')).toBeVisible();
  await backend.clearFaults();
  await expect(app.see('check-in-more-info')).toContainText('Member ID KV');
});

test('A ticket that couldn’t be had opens by itself once the connection is back', async ({
  app,
  backend,
  page,
}) => {
  await backend.member('sub', { streamSeconds: { checkin: 300, booking: 1 } });
  await standAtDoor(app);
  await requestCheckIn(app);
  // Leaves the ticket while it still works. "See details" then has to open it under the fault,
  // unlike in the test above, where the ticket is open when the connection breaks.
  await page.goBack();
  await backend.fault({ match: 'checkInWalkInTransaction', drop: true, times: 0 });
  await app.press('See details');
  await expect(app.seeText('You’re offline')).toBeVisible();
  await backend.clearFaults();
  await expect(app.see('check-in-ticket')).toBeVisible();
  await expect(app.seeText('You’re offline')).toBeHidden();
});
