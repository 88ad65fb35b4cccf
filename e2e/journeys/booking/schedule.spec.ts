import { expect, test } from '../../support';
import { arrive, linkTo, nextClass } from './classes';

const today = nextClass('linden-yoga-loft');

test('The schedule recovers from failures and shows the chosen day', async ({
  app,
  page,
  backend,
}) => {
  await arrive(app, linkTo(today));
  await app.press('Book class');
  await expect(app.seeText('Can you make it?')).toBeVisible();
  await backend.fault({ match: 'exploreClassScheduleFilters', errors: [{ message: 'No' }] });
  await backend.fault({ match: 'exploreClassSchedule', errors: [{ message: 'No' }] });
  await app.press('See other classes');
  await app.press('Try again');
  await backend.operation('exploreClassSchedule');
  await app.press('Try again');
  await expect(app.see(`result-item-${today.id}`)).toBeVisible();

  const later = nextClass('linden-yoga-loft', ({ day }) => day === '2031-03-13');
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
