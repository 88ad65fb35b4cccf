import { expect, test } from '../../support';

test.use({ showcase: true });

test('A member is recommended the plan with the partners they looked at, and can compare others', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem', 'vantora://explore');
  await app.press(/^Ironworks Gym/);
  await backend.screen('PartnerPage');
  await expect(app.see('recommendation-preview')).toContainText('Stride is your best fit');

  await backend.fault({ match: 'getRecommendationScreenOffer', data: { offer: null }, times: 0 });
  await app.press('See details of your recommended plan');
  await backend.event('PV_plan_recommendation_error');
  await backend.clearFaults();
  await app.press('Try again');
  await expect(app.see('explored-section-item')).toContainText('Ironworks Gym');

  await app.press('See other plans');
  const catalogue = page.locator('iframe:visible').last().contentFrame();
  await expect(catalogue.getByRole('listitem').first()).toContainText('Best fit');
  await catalogue.getByRole('button', { name: 'Back' }).click();
  await app.press('Get Stride');
  await backend.screen('PurchaseDetails');
  expect(await backend.event('plan_selected')).toMatchObject({
    selected_plan_id: 'plan-stride',
    label: 'plan_recommendation',
  });
});
