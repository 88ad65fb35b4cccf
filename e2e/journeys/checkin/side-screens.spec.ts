/*
 * Opens the screens beside the check-in itself, the usage and the list of activities, the way a
 * notification does. The usage is first given one confirmed visit to count and then made to fail
 * in two ways, once by an error in the data and once by a dropped connection. The activities
 * depend wholly on the parameters they are opened with.
 */
import { expect, test } from '../../support';
import { arrive, letDeskConfirm, openScreen, partnerAt, requestCheckIn, standAtDoor } from './door';

test('The usage counts a visit, and loads again after a failure', async ({ app, backend }) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await letDeskConfirm(app);
  await app.see('check-in-steps-close').click();

  const text = (key: string) => ({ __typename: 'Translation', key, params: null });
  // An error that arrives as a regular answer, with its texts given as translation keys.
  const usages = {
    __typename: 'UsagesError',
    title: text('feedback.generic_error.title'),
    subtitle: text('feedback.generic_error.message'),
    action: text('feedback.generic_error.try_again'),
    type: null,
  };
  // Two failures use up the opening and the first "Try again", so the second "Try again" gets the
  // real usage.
  await backend.fault({ match: 'checkInUsage', data: { usages }, times: 2 });
  await openScreen(app, 'CheckInUsage');
  await app.press('Try again');
  // Waits until the second request is out, so that the next press asks a third time.
  await expect.poll(() => backend.operations('checkInUsage')).toHaveLength(2);
  await app.press('Try again');
  // One visit of three is used, which leaves 3 - 1 = 2 for today.
  await expect(app.see('usage-standard')).toContainText('1/3');
  await expect(app.see('usage-standard')).toContainText('2 left today');
  await app.page.goBack();
  await backend.screen('Attendance');

  await backend.fault({ match: 'checkInUsage', drop: true, times: 0 });
  await openScreen(app, 'CheckInUsage');
  await expect(app.seeText('You’re offline')).toBeVisible();
  // Nothing is pressed after this: the screen has to recover by itself.
  await backend.clearFaults();
  await expect(app.see('usage-standard')).toContainText('1/3');
});

test('A notification lists a partner’s activities, and an incomplete one leads home', async ({
  app,
  backend,
  page,
}) => {
  await arrive(app);
  const { product, ...partner } = partnerAt('ironworks-gym');
  await openScreen(app, 'CheckInActivities', { partner });
  // Without products the activities screen gives way to the tab, so the last two views are looked
  // at in order.
  await expect
    .poll(async () => (await backend.log('view')).map(({ name }) => name).slice(-2))
    .toEqual(['CheckInActivities', 'Attendance']);

  const products = [
    { ...product, enabled: true, restrictionGroup: { icon: 'Unheard', title: 'Everyday' } },
    { id: 7, name: 'Sauna', enabled: false, restriction: 'Summit only' },
  ];
  await openScreen(app, 'CheckInActivities', {
    partner: {
      ...partner,
      address: 'Foundry Lane 4',
      walkInProducts: { title: 'Walk in for', products },
    },
  });
  // The button's accessible name joins the activity with the reason it is closed.
  await expect(page.getByRole('button', { name: 'Sauna Summit only' })).toBeDisabled();
  await app.press(/Gym floor/);
  expect(await backend.event('PV_confirm_checkin')).toMatchObject({
    label: 'checkin_activities',
    partner_product_id: product.id,
  });
});
