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
  await phone.seeText('Share badge');
});

test('a new member’s profile invites', async () => {
  await renderScreen('Profile', undefined, { as: 'mem', showcase: true });
  await phone.seeText('See badges');
});
