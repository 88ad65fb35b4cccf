import { expect, test } from '../../support';
import { arrive, letDeskConfirm, openScreen, partnerAt, requestCheckIn, standAtDoor } from './door';

test('The usage counts a visit, and loads again after a failure', async ({ app, backend }) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await letDeskConfirm(app);
  await app.see('check-in-steps-close').click();

  await backend.fault({ match: 'checkInUsage', errors: [{ message: 'Down' }] });
  await openScreen(app, 'CheckInUsage');
  await app.press('Try again');
  await expect(app.see('usage-standard')).toContainText('1/3');
  await expect(app.see('usage-standard')).toContainText('2 left today');
  await app.page.goBack();
  await backend.screen('Attendance');
});

test('A notification lists a partner’s activities, and an incomplete one leads home', async ({
  app,
  backend,
  page,
}) => {
  await arrive(app);
  const { product, ...partner } = partnerAt('ironworks-gym');
  await openScreen(app, 'CheckInActivities', { partner });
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
  await expect(page.getByRole('button', { name: 'Sauna Summit only' })).toBeDisabled();
  await app.press(/Gym floor/);
  expect(await backend.event('PV_confirm_checkin')).toMatchObject({
    label: 'checkin_activities',
    partner_product_id: product.id,
  });
});
