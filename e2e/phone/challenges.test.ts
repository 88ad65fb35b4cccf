/*
 * Walks through the challenge screens as a participant and as an owner: ranking, joining, sharing
 * steps, approving requests and creating a challenge. Each test opens its screen directly, and the
 * seeded ids make sure that the back end knows the challenge.
 */
import { Platform } from 'react-native';
import { seededChallenges } from '../../backend/world/seed/challenges';
import { backend, phone, renderScreen } from './support';

const asOwner = { as: 'own', showcase: true } as const;

test('a participant goes from the list to the leaderboard', async () => {
  await renderScreen('ChallengeListComplete', undefined, { as: 'sub' });
  await phone.press('Walk it off');
  await phone.see('own-ranking');
  await phone.press('See everyone');
  await phone.seeText('148 participants');
});

test('a member joins and sees how they compare', async () => {
  await renderScreen('ChallengePage', { challengeId: seededChallenges.checkIns }, { as: 'own' });
  await phone.press('Join challenge');

  await phone.seeText('How you compare');
});

test('steps go up once the member has agreed', async () => {
  await renderScreen('HealthPermission', {}, asOwner);
  // The screen must be up before the next line counts, or the empty list would prove nothing. No
  // health data may be asked for until the member agrees.
  await phone.see('kestova-logo');
  expect(await backend.operations('healthDataDateRange')).toEqual([]);
  const isAndroid = Platform.OS === 'android';
  // The button that gives consent is named differently on the two platforms.
  await phone.press(isAndroid ? 'Sign in with Google' : 'Continue');
  await backend.operation('saveHealthData');
});

test('an owner answers a request', async () => {
  const params = { challengeId: seededChallenges.owned, deeplink: true };
  await renderScreen('ChallengeJoinRequests', params, asOwner);
  await phone.press('Approve');
  await phone.seeText('Approved');
});

test('the wizard leads to the goal', async () => {
  await renderScreen('CreateChallenge', undefined, asOwner);
  await phone.press('Personal goal');
  await phone.press('Next');
  // The field holds formatted text, so the value is compared as a string with its separator.
  expect((await phone.see('total-goal')).props.value).toBe('75,000');
});
