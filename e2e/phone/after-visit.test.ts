/*
 * Covers what a member meets after a visit or during a pause, on screens rendered directly with
 * the parameters they need. Each test presses its way through by the visible labels and ends at a
 * text that shows the flow has arrived. The back end's data is not inspected here.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { partnerOf } from '../../backend/world/catalogue/partners';
import { phone, renderScreen } from './support';

const gym = partnerOf('ironworks-gym');

test('a visit is rated, through tags, review, activities and their search', async () => {
  const partnerDetails = { partnerId: gym.id, partnerName: gym.name };
  const flags = { enable_ratings_tags: true, enable_select_activities: true };
  await renderScreen('Ratings', { partnerDetails }, { flags });
  await phone.press('4 out of 5: Good');
  await phone.press('Clean');
  await phone.press('Write a review');
  fireEvent.changeText(await screen.findByPlaceholderText(/other members/), 'Bright and tidy');
  await phone.press('Save review');
  await phone.press('Next');
  await phone.press('Weight training');
  await phone.press('Search more activities');
  // Leaves the search for activities, so that Send can be pressed on the rating itself.
  await phone.press('Done');
  await phone.press('Send');
  await phone.seeText('Thank you, Nora!');
});

test('the second check-in is celebrated, and an app recommended', async () => {
  const entry = { celebration: true, recommendation: true, entity: 'app' };
  await renderScreen(
    'WhatsNextV2',
    {
      entryType: 'STIMULUS',
      checkInIndexToShow: 1,
      whatsNextEntityRecommendations: [entry, entry],
      checkIns: [],
    },
    { flags: { whats_next_recommendation_radius: 5 } },
  );
  await phone.seeText('Two check\u2011ins this month!');
  // Closing the celebration must lead on to the recommendation, not out of the flow.
  await phone.press('Close');
  await phone.seeText('Keep it going between visits');
});

test('a paused plan is resumed', async () => {
  await renderScreen('PausedPlanFeedbackModal', undefined, { as: 'pau' });
  await phone.press('Resume my plan');
  await phone.seeText('Got it');
});
