/*
 * Moves the clock on, brings the member back to the app and checks what is requested again and
 * what stays on the screen. `comeBackAfter` makes the jump, and `countFromNow` gives a counter
 * that has to be created before it, so that earlier requests don't count. The first test goes
 * through a change of day and of plan, the second lets the repeated request fail.
 */
import { partnerOf } from '../../../backend/world/catalogue/partners';
import { type App, expect, test } from '../../support';
import { BEFORE_CLASS, bookClass } from '../checkin-home/tab';
import { expectSearch } from '../explore/steps';

test.use({ showcase: true });

const DAY = 24 * 60;

async function comeBackAfter(app: App, minutes: number) {
  await app.passMinutes(minutes);
  await app.comeBack();
}

/** Returns a function that tells how often the operation was sent from now on. */
async function countFromNow({ backend }: App, operation: string) {
  // The log isn't emptied, so the count so far is subtracted: with 3 requests before and 4 later,
  // the function returns 1.
  const before = (await backend.operations(operation)).length;
  return async () => (await backend.operations(operation)).length - before;
}

test('Next morning the check-in tab and Explore show the new day, asked for once', async ({
  app,
}) => {
  const list = app.see('widgets-list');
  const offset = () => list.evaluate((view) => view.scrollTop);
  await app.setTime(BEFORE_CLASS);
  await bookClass(app, 18);
  await app.signIn('sub');
  await expect(app.see('check-in-ticket')).toContainText('Today');
  const tickets = await countFromNow(app, 'attendanceCheckinBooking');
  await comeBackAfter(app, DAY);
  await expect(app.see('check-in-ticket')).toBeHidden();
  // Exactly one: a second request for the same return would fail here, as would none.
  expect(await tickets()).toBe(1);

  await app.press('Explore');
  await expect(list).toContainText('Classes today');
  // Tried until it passes, because the list is complete only a moment after its first rows.
  await expect(async () => {
    await list.evaluate((view) => {
      view.scrollTop = 2000;
    });
    // A browser limits `scrollTop` to what the content allows. If the list can scroll only 700
    // pixels so far, 2000 becomes 700, this check fails and the scrolling is tried again.
    expect(await offset()).toBeGreaterThan(1000);
  }).toPass();
  const searched = await countFromNow(app, 'exploreWidgetsV2');
  await comeBackAfter(app, DAY);
  await expect.poll(searched).toBe(1);
  // The refresh must not throw the member back to the top, so the offset is read again after the
  // request has gone out.
  expect(await offset()).toBeGreaterThan(1000);

  // The plan changes on the backend alone. The app can learn of it only by asking again, and the
  // search must then filter by the new plan.
  await app.backend.member('sub', { subscription: { planId: 'plan-stride' } });
  await comeBackAfter(app, 10);
  await expectSearch(app, { filters: [{ key: 'plans', value: 'plan-stride' }] });
});

const { id: partnerId, name: partnerName } = partnerOf('linden-yoga-loft');

test('Shown data stay while they are requested again, and when that fails', async ({
  app,
  backend,
}) => {
  await app.setTime(BEFORE_CLASS);
  await app.signIn('sub');
  await expect(app.see('attendance-screen')).toBeVisible();
  for (const [screen, operation, content] of [
    ['CheckInUsage', 'checkInUsage', app.see('usage-standard')],
    ['PartnerOpeningHours', 'openingHours', app.seeText(/Hours may differ/)],
    ['ClassSchedule', 'exploreClassSchedule', app.see('class-schedule-list')],
  ] as const) {
    await app.tapPush({ screen, params: JSON.stringify({ partnerId, partnerName }) });
    await expect(content).toBeVisible();
    const asked = await countFromNow(app, operation);
    await backend.fault({ match: operation, status: 500 });
    await comeBackAfter(app, 5);
    // Waits until the request that is to fail has been sent. Only then does visible content say
    // something about keeping data after a failure.
    await expect.poll(asked).toBe(1);
    await expect(content).toBeVisible();
  }
});
