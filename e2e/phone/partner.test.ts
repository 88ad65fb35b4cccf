/*
 * Opens the partner page, its reviews and its gallery in the whole app, and checks what a member
 * can see and reach there. Each test signs in through `renderScreen`, then presses and looks by
 * text, label or test id. Partners come from the back end's own catalogue, so names and addresses
 * match what the app is served. One test spoils the answer to see the page recover, and the last
 * one turns on a screen reader.
 */
import { screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { partnerOf } from '../../backend/world/catalogue/partners';
import { until } from '../support/control';
import { backend, phone, renderScreen } from './support';
import { leaveOut } from './support/gaps';

const showcase = { as: 'sub', showcase: true } as const;
const { id: partnerId, slug, name, address } = partnerOf('ironworks-gym');

test('the page shows all its sections and leads to the opening hours', async () => {
  await renderScreen('PartnerPage', { slug }, showcase);
  await phone.seeText('Gym floor');
  // The graph is hidden from accessibility, so the query has to ask for hidden elements. `at(0)`
  // gives undefined until it is drawn, which keeps `until` waiting.
  await until('the busy hours, which screen readers pass by', async () =>
    screen.queryAllByTestId('PeakHoursGraph', { includeHiddenElements: true }).at(0),
  );
  await phone.press('Yes');
  await phone.seeText('Thanks for your feedback');
  await phone.press(address.full);
  await phone.see('test_copyAddress');
  await phone.press('Close options');
  await phone.press('Open now');
  await phone.seeText('Hours may differ');
});

test('an empty answer is told as a failure, and the page opens on the next try', async () => {
  leaveOut({ operation: 'partnerDetails', path: '.partnerDetails', says: 'null' });
  await renderScreen('PartnerPage', { slug: 'willow-house' }, showcase);
  await phone.seeText('Try again');
  // The gap has to go before the press, or the second try would get the same empty answer.
  leaveOut();
  await phone.press('Try again');
  await phone.see('contactList');
});

test('an exclusive partner opens with its photos and tells about itself', async () => {
  await renderScreen('PartnerPage', { slug: 'linden-yoga-loft' }, showcase);
  await phone.seeText('Kestova exclusive');
  await phone.press('About Linden Yoga Loft');
  await phone.seeText('Bike parking');
});

test('a member without a plan sees what the plans include', async () => {
  await renderScreen('PartnerPage', { slug: 'willow-house' }, { as: 'mem', showcase: true });
  await phone.press('See more options');
  await phone.seeText('See all plans');
});

test('the reviews open', async () => {
  await renderScreen('PartnerRatings', { partnerId }, showcase);
  await phone.see('RatingSummary');
  await phone.see('Review');
});

test('the gallery opens', async () => {
  const photos = [{ id: 'floor', uri: `${backend.origin}/floor.jpg` }];
  const partner = { id: partnerId, title: name };
  await renderScreen('PartnerGallery', { partner, photos, index: 0 }, showcase);
  await phone.see('partner-gallery-header-container');
});

test('a screen reader hears of the page, and stays inside an open sheet', async () => {
  // Set before the screen opens, so that the app finds a reader at work from the start of the
  // page.
  const listening = jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const linden = partnerOf('linden-yoga-loft');
  await renderScreen('PartnerPage', { slug: linden.slug }, showcase);
  await phone.seeText('Open practice');
  expect(announce).toHaveBeenCalledWith(expect.stringMatching(/partner details/i));
  await phone.seeText('Kestova exclusive');
  // With a reader on, the gallery is expected to be found on Android and not on iOS.
  expect(screen.queryByTestId('featured-gallery') !== null).toBe(Platform.OS === 'android');

  await phone.press(linden.address.full);
  await phone.see('test_copyAddress');
  // The contact list belongs to the page behind the sheet, so it must be out of reach until the
  // sheet closes.
  expect(screen.queryByTestId('contactList')).toBeNull();
  await phone.press('Close options');
  await phone.see('contactList');
  // The app stays mounted after this test, so from here on it must hear that no reader is at work.
  listening.mockResolvedValue(false);
});
