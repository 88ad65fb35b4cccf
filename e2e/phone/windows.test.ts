/*
 * Checks what becomes of open windows when a link puts a partner's page over their screen. In the
 * first test that page replaces the rating, and in the second the covered screen stays and only
 * its sheet closes. Both then go back to see what is left.
 */
import { screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { partnerOf } from '../../backend/world/catalogue/partners';
import { phone, renderScreen } from './support';

const gym = partnerOf('ironworks-gym');
const partnerDetails = { partnerId: gym.id, partnerName: gym.name };
const partnerLink = 'vantora://partners/linden-yoga-loft';

test('a link that opens over a rating takes its place, and Back leads to the tab', async () => {
  await renderScreen('Ratings', { partnerDetails }, { flags: { enable_ratings_tags: true } });
  await phone.press('4 out of 5: Good');
  await phone.press('Write a review');
  await phone.see('InputReviewModal');
  // An iPhone that closes two windows at once keeps one, and the screen is one already.
  expect(screen.UNSAFE_queryAllByType(Modal).filter(({ props }) => props.visible)).toEqual([]);
  // The page must replace the rating, not cover it, so that Back skips it.
  await phone.follow(partnerLink);
  await phone.seeText('Linden Yoga Loft');
  expect(screen.queryByText(`How was your visit to ${gym.name}?`)).toBeNull();
  await phone.press('Back to the previous screen');
  await phone.seeText('Ready to check in?');
});

test('a sheet closes when a link covers its screen, and can be opened again', async () => {
  await renderScreen('Explore', undefined, { showcase: true });
  await phone.press(/^Current location/);
  await phone.see('location-search');
  await phone.follow(partnerLink);
  // Waiting also scans the screen, which on iOS notes a sheet still open under the new page.
  await phone.seeText('Linden Yoga Loft');
  await phone.press('Back to the previous screen');
  await phone.press(/^Current location/);
  await phone.see('location-search');
});
