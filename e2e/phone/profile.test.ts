/*
 * Walks through the profile from its sections to a badge and on to the share sheet, and checks
 * that a new member is pointed to the badges.
 */
import SystemShare from 'react-native-share';
import { until } from '../support/control';
import { phone, renderScreen } from './support';

test('the profile shows its sections and leads to a badge', async () => {
  await renderScreen('Profile', undefined, { as: 'sub', showcase: true });
  await phone.seeText('Your week');
  await phone.seeText('Recent activity');
  await phone.seeText('Start a chat');
  await phone.press('close_widget');
  await phone.press('Yes, hide it');
  await phone.press('see-all-badges-button');
  await phone.press('10 check-ins');
  await phone.see('badgeDetailsContainer');

  const open = jest.spyOn(SystemShare, 'open');
  await phone.press('Share badge');
  // `lastCall` is undefined until the sheet is asked for, so `until` waits for the picture and
  // then hands over the call's arguments.
  const [picture] = await until('the share sheet', async () => open.mock.lastCall);
  expect(picture.url).toMatch(/^data:image\/png;base64,/);
  expect(picture.filename).toMatch(/^10 check-ins/);
});

test('a new member’s profile invites', async () => {
  await renderScreen('Profile', undefined, { as: 'mem', showcase: true });
  await phone.seeText('See badges');
});
