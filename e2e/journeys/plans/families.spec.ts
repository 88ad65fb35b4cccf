/*
 * Follows a family from two sides, with the subscriber's family page in one browser page and the
 * app of the invited or removed person in another. A change made on one side has to show on the
 * other, and the backend's state is the link between them.
 */
import { expect, test } from '../../support';
import { openPage, planPage } from './pages';

test.use({ showcase: true });

test('Whoever is invited to a family signs up in the app, and chooses a plan', async ({
  app,
  backend,
  context,
  page,
}) => {
  const family = await context.newPage();
  await openPage(family, backend, 'sub', 'family_member');
  await family.getByLabel('Name').fill('Ada');
  await family.getByLabel('Email address').fill('ada@example.test');
  await family.getByRole('button', { name: 'Send the invitation' }).click();
  await expect(family.getByText('Their place is kept')).toBeVisible();

  await app.open();
  await app.passWalkthrough();
  await app.press('Sign up');
  const web = planPage(page);
  await web.getByRole('link', { name: 'My family invited me' }).click();
  await web.getByLabel('First name').fill('Ada');
  await web.getByLabel('Last name').fill('Quill');
  await web.getByLabel('Email').fill('ada@example.test');
  await web.getByLabel('Password').fill('a-long-walk');
  await web.getByRole('button', { name: 'Create my account' }).click();
  await expect(web.getByRole('heading', { name: 'Good to see you' })).toBeVisible();
  // Creating the account does not sign anyone in, so the same address and password are entered
  // again.
  await web.getByLabel('Email').fill('ada@example.test');
  await web.getByLabel('Password').fill('a-long-walk');
  await web.getByRole('button', { name: 'Log in' }).click();
  await web.getByRole('link', { name: 'See Flow' }).click();
  await web.getByRole('button', { name: /^Start / }).click();
  await expect(web.getByRole('heading', { name: 'You’re in!' })).toBeVisible();

  // The family page was loaded before Ada joined and is loaded again to show her. Her last name
  // was first given at sign-up.
  await family.reload();
  await expect(family.getByRole('listitem').filter({ hasText: 'Ada Quill' })).toContainText('Flow');
});

test('Whoever is removed from a family is offered no plan, neither before its end nor after', async ({
  app,
  backend,
  context,
  page,
}) => {
  const family = await context.newPage();
  await openPage(family, backend, 'sub', 'family_member');
  await family.getByRole('link', { name: /^Remove Emil/ }).click();
  await family.getByRole('button', { name: 'Remove' }).click();
  await expect(family.getByText('Places taken: 0 of 3')).toBeVisible();

  await app.signIn('fam');
  await expect(app.seeText(/^Your plan ends on/)).toBeVisible();
  await expect(app.seeText(/^Keep it$/)).toBeHidden();

  // Puts the end of the plan one second into the past, which spares the test from waiting for it.
  await backend.member('fam', { subscription: { cancellation: { at: Date.now() - 1000 } } });
  await app.comeBack();
  await expect(planPage(page).getByText('Plans come with an employer')).toBeVisible();
  // The request comes first, because the sheet would also be hidden before the app had asked
  // whether to offer a plan.
  await backend.operation('GetRepurchasablePlan');
  await expect(app.see('repurchase-bottom-sheet')).toBeHidden();
  await app.follow('vantora://partners/linden-yoga-loft');
  await expect(app.seeText('From the Flow plan')).toBeVisible();
  // A text that is missing counts as hidden too, so the line seen above is needed to prove that
  // the page was drawn.
  for (const dead of ['Get Flow', 'View schedule']) await expect(app.seeText(dead)).toBeHidden();
});
