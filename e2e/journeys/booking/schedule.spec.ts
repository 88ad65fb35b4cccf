/*
 * Checks the schedule that opens from a class or a partner's page: it recovers from failed reads,
 * follows the chosen day, leads elsewhere when the partner has no classes, and starts at the first
 * class that can still be booked. Expected classes come from the catalogue and are found on the
 * screen by their id.
 */
import { expect, test } from '../../support';
import { arrive, classesOf, linkTo, nextClass } from './classes';

const today = nextClass('linden-yoga-loft');

test('The schedule recovers from failures and shows the chosen day', async ({
  app,
  page,
  backend,
}) => {
  await arrive(app, linkTo(today));
  await app.press('Book class');
  await expect(page.getByRole('dialog', { name: 'Can you make it?', exact: true })).toBeVisible();
  // This query and the next one fail separately, so the member has to ask again twice before the
  // schedule shows.
  await backend.fault({ match: 'exploreClassScheduleFilters', errors: [{ message: 'No' }] });
  await backend.fault({ match: 'exploreClassSchedule', errors: [{ message: 'No' }] });
  await app.press('See other classes');
  await app.press('Try again');
  // Waits until the schedule has been asked for, so that the second press doesn't land on the
  // first message.
  await backend.operation('exploreClassSchedule');
  await app.press('Try again');
  await expect(app.see(`result-item-${today.id}`)).toBeVisible();

  const later = nextClass('linden-yoga-loft', ({ day }) => day === '2031-03-13');
  // `exact` keeps times such as 13:00 out, and the filter skips a 13 that is on the page but not
  // in view.
  await page.getByText('13', { exact: true }).filter({ visible: true }).click();
  await app.see(`result-item-${later.id}`).click();
  expect(await backend.event('class_selected')).toMatchObject({ class_id: later.gymClass.id });
  await backend.screen('ClassSlotDetails');
});

test('A partner without classes leads to those of others', async ({ app, backend }) => {
  const none = {
    __typename: 'ExploreClassScheduleAvailability',
    hasBookableClasses: false,
    bookingWindow: null,
  };
  await backend.fault({
    match: 'exploreClassScheduleAvailability',
    data: { exploreHasClassSchedule: none },
  });
  await arrive(app, linkTo(today));
  await app.press('Book class');
  await app.press('See other classes');
  await expect(app.seeText('No classes in the next 15 days')).toBeVisible();
  await app.press('Find another class');
  await backend.screen('Explore');
});

/**
 * Full classes are kept as well, so the places below count every class of that day.
 */
const gymDay = classesOf('ironworks-gym', ({ day }) => day === today.day);

// Places count from 0, and negative ones from the end: 7 is the eighth class with the ninth after
// it, -1 the last with the one before it, since none follows.
for (const [when, place, alsoInSight] of [
  ['By day', 7, 8],
  ['In the evening', -1, -2],
] as const) {
  test(`${when} the schedule opens at the first class left to book`, async ({ app }) => {
    const [slot, neighbour] = [gymDay.at(place), gymDay.at(alsoInSight)];
    if (!slot || !neighbour) throw new Error('The gym has too few classes');
    // Ten minutes before booking closes for the chosen class, so it can still be booked. `arrive`
    // isn't used here because it would set the clock back to the morning.
    await app.setTime(new Date(slot.bookingClosesAt - 10 * 60_000));
    await app.signIn('sub', 'vantora://partners/ironworks-gym');
    await app.press('View schedule');
    // Nine tenths of both cards must be in view without scrolling, so a schedule that merely
    // contains them isn't enough.
    for (const { id } of [slot, neighbour])
      await expect(app.see(`result-item-${id}`)).toBeInViewport({ ratio: 0.9 });
  });
}
