/*
 * Tests of the rating form: stars, tags, a written review, activities and the search for more of
 * them. openRatings signs in and opens the form directly for one gym, so no visit is needed; flags
 * that matter are set before it runs. The star and writeReview helpers fill the form in, and the
 * tests compare the page with the events and operations the backend recorded. With the tags and
 * activities flags on, the form goes on to a question about activities; without them it is sent at
 * once.
 */
import { type App, expect, holdAnswer, test } from '../../support';
import { openScreen, partnerAt } from '../checkin/door';

const gym = partnerAt('ironworks-gym');

async function openRatings(app: App) {
  await app.signIn('sub');
  await expect(app.see('TabItem2')).toBeVisible();
  await openScreen(app, 'Ratings', {
    partnerDetails: {
      partnerId: gym.id,
      partnerName: gym.name,
      productId: gym.product.id,
      attendanceType: 'WALKIN',
    },
    eventParams: { entryType: 'RECENTS' },
  });
  await expect(app.seeText(`How was your visit to ${gym.name}?`)).toBeVisible();
}

/**
 * Scores start at 1 and nth at 0, so a score of 4 picks the element at index 3.
 */
const star = (app: App, score: number) => app.page.getByTestId('RatingStar').nth(score - 1);

async function writeReview(app: App, text: string) {
  await app.press('Write a review');
  const field = app.see('InputReviewModal').getByRole('textbox', { name: 'Your review' });
  // Checked before fill, because fill focuses the field by itself and would hide that the form
  // hadn't done so.
  await expect(field).toBeFocused();
  await field.fill(text);
}

test.describe('With tags and activities', () => {
  test.use({
    flags: {
      enable_ratings_tags: true,
      enable_select_activities: true,
      enable_partner_reviews_page: true,
      enable_partner_reviews_list_reviews: true,
    },
  });

  test('A rating survives failed sends and shows on the partner’s page', async ({
    app,
    backend,
  }) => {
    await openRatings(app);
    await expect(app.page.getByRole('button', { name: 'Next' })).toBeDisabled();
    // A tag is picked for two stars, then the score changes to four and another tag is picked. The
    // event below must carry the last score and only the tag that belongs to it.
    await star(app, 2).click();
    await app.press('Too crowded');
    await star(app, 4).click();
    await app.press('Clean');
    await writeReview(app, 'Plenty of free racks at dawn.');
    await app.press('Save review');

    await backend.fault({ match: 'ratePartner', status: 500, times: 1 });
    await app.press('Next');
    await expect(app.seeText('That didn’t send. Your answers are still here.')).toBeVisible();
    // An answer that succeeds but holds null must count as a failure, too. The sends are therefore
    // a 500, a null and a success, which makes the three operations counted below.
    await backend.fault({ match: 'ratePartner', data: { ratePartner: null }, times: 1 });
    await app.press('Try again');
    await app.press('Try again');
    await expect(app.seeText(`What did you do at ${gym.name}?`)).toBeVisible();
    expect(await backend.operations('ratePartner')).toHaveLength(3);
    expect(await backend.event('rate_partner_submited')).toMatchObject({
      rating_payload: {
        score: 4,
        tags: ['positive-clean'],
        review: 'Plenty of free racks at dawn.',
      },
    });

    await app.press('Weight training');
    await backend.fault({ match: 'submitPartnerActivities', status: 500, times: 1 });
    // Holds the answer back so that the loading state lasts long enough to be seen; release then
    // lets the failure through.
    const { release } = holdAnswer(app.page, 'submitPartnerActivities');
    await app.press('Send');
    // Attached is asked for and not visible, since a live region serves screen readers and needn't
    // show on the page.
    await expect(app.page.locator('[aria-live]', { hasText: 'Loading' })).toBeAttached();
    release();
    await expect(app.seeText('That didn’t send. Your answers are still here.')).toBeVisible();
    // After a failed send the focus has to be back on Send, so that a keyboard user isn't thrown
    // to the top of the page.
    await expect(app.page.getByRole('button', { name: 'Send' })).toBeFocused();
    await app.press('Try again');
    await expect(app.seeText('Thank you, Nora!')).toBeVisible();
    await app.press('Close rating');
    expect(await backend.event('close_button')).toMatchObject({ label: 'rate_partner_success' });

    await openScreen(app, 'PartnerRatings', { partnerId: gym.id });
    await expect(app.seeText('Plenty of free racks at dawn.').first()).toBeVisible();
  });

  test('Without its tags a rating goes on, and other stars ask for theirs', async ({
    app,
    backend,
    page,
  }) => {
    await openRatings(app);
    await backend.fault({ match: 'ratingTags', status: 500, times: 0 });
    await star(app, 2).click();
    // Waits until the tags have been requested. Otherwise the missing progress bar could just mean
    // that loading hasn't begun.
    await backend.operation('ratingTags');
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await backend.clearFaults();
    await star(app, 4).click();
    await app.press('Clean');

    // Tags for one star are held for an hour, so Next has to work while they are still loading.
    // The empty list in the event also shows that the tag chosen for four stars is gone.
    await backend.fault({ match: 'ratingTags', delay: 3_600_000, times: 0 });
    await star(app, 1).click();
    await app.press('Next');
    await expect(app.seeText(`What did you do at ${gym.name}?`)).toBeVisible();
    expect(await backend.event('rate_partner_submited')).toMatchObject({
      rating_payload: { score: 1, tags: [] },
    });
  });

  test('The search forgives a typo, takes own words and holds the limit', async ({
    app,
    backend,
    page,
  }) => {
    // The limit has to be set before the form is opened. One listed activity and one in the
    // member's own words reach it together, so both kinds count.
    await backend.flags({ selected_activity_tags_limit: 2 });
    await openRatings(app);
    await star(app, 5).click();
    await app.press('Next');
    await app.press('Search more activities');
    const field = app.see('ActivitiesSearch.SearchHeader');
    // Misspelt on purpose: the search must still offer Swimming.
    await field.fill('Swimning');
    await page.getByRole('checkbox', { name: 'Swimming' }).click();
    await field.fill('Tyre flips');
    await app.press('Add “Tyre flips”');

    await expect(app.seeText('You can only select up to 2 activities')).toBeVisible();
    await app.press('Send');
    // A listed activity is sent by its id, while own words go into a separate list as text.
    expect(await backend.event('select_activities_submitted')).toMatchObject({
      screen: 'ratings',
      activities: [{ activityId: 'swimming' }],
      custom_activities: [{ customActivity: 'Tyre flips' }],
    });
    await expect(app.seeText('Thank you, Nora!')).toBeVisible();
  });

  test('A search without its list closes, and asks again next time', async ({ app, backend }) => {
    await backend.fault({ match: 'ActivityTags', status: 400, times: 0 });
    await openRatings(app);
    await star(app, 5).click();
    await app.press('Next');
    await app.press('Search more activities');
    await backend.event('PV_activities_search');
    // The search closes by itself when its list can't be fetched, and the form behind it stays
    // usable.
    await expect(app.see('ActivitiesSearch')).toBeHidden();
    // With the fault gone, opening the search again must fetch the list anew; a remembered failure
    // would keep it empty.
    await backend.clearFaults();
    await app.press('Search more activities');
    await expect(app.page.getByRole('checkbox', { name: 'Ballet' })).toBeVisible();
  });
});

test('Back drops an unsaved review and keeps the stars', async ({ app, backend, page }) => {
  await openRatings(app);
  await star(app, 3).click();
  await expect(star(app, 3)).toHaveAttribute('aria-pressed', 'true');
  await writeReview(app, 'Never mind');
  // Back is pressed with the text still unsaved, so it has to close the review alone and not the
  // whole form.
  await page.goBack();
  await expect(app.see('InputReviewModal')).toBeHidden();
  await app.press('Send');
  await expect(app.seeText('Thank you, Nora!')).toBeVisible();
  // The dotted path looks inside rating_payload, so a review sent by mistake is found there.
  expect(await backend.event('rate_partner_submited')).not.toHaveProperty('rating_payload.review');
});

test('Stars given to one partner do not carry over to another', async ({ app }) => {
  await openRatings(app);
  await star(app, 1).click();
  await openScreen(app, 'Ratings', {
    partnerDetails: { partnerId: '2', partnerName: 'Elsewhere' },
  });
  await expect(app.seeText('How was your visit to Elsewhere?')).toBeVisible();
  // A disabled Send shows that the new form starts without stars, although the one before it had
  // been given one.
  await expect(app.page.getByRole('button', { name: 'Send' })).toBeDisabled();
});
