import { expect, test } from '../../support';

test.use({ showcase: true });

test('Whoever pays for a suspended plan in the browser checks in on the return', async ({
  app,
  page,
}) => {
  await app.signIn('sus');
  await app.see('button-partner').click();
  await expect(app.seeText('Settle it and you can check in right away.')).toBeVisible();
  const opened = page.waitForEvent('popup');
  await app.press('Pay now');
  const bill = await opened;
  await bill.getByRole('button', { name: 'Pay now' }).click();
  await expect(bill.getByText('Your plan is active again')).toBeVisible();
  await app.comeBack();
  await app.see('button-partner').click();
  await app.press('Choose Gym floor');
});

test('A plan that ends while the app is open leads to the plans on the return', async ({
  app,
  backend,
}) => {
  const at = Date.now() + 3_600_000;
  await backend.member('sub', { subscription: { cancellation: { at, canBeUndone: true } } });
  await app.signIn('sub');
  await expect(app.see('button-partner')).toBeVisible();
  await app.passMinutes(90);
  await app.comeBack();
  await backend.screen('FindAPlan');
});
