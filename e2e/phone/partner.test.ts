import { partnerOf } from '../../backend/world/catalogue/partners';
import { backend, phone, renderScreen } from './support';

const showcase = { as: 'sub', showcase: true } as const;

test('the page shows all its sections and leads to the reviews', async () => {
  await renderScreen('PartnerPage', { slug: 'ironworks-gym' }, showcase);
  await phone.see('PeakHoursGraph');
  await phone.seeText('Gym floor');
  await phone.press('Yes');
  await phone.seeText('Thanks for your feedback');
  await phone.press(partnerOf('ironworks-gym').address.full);
  await phone.see('test_copyAddress');
  await phone.press('Close options');
  await phone.press('312 ratings');
  await phone.see('RatingSummary');
});

test('an exclusive partner opens with its photos and tells about itself', async () => {
  await renderScreen('PartnerPage', { slug: 'linden-yoga-loft' }, showcase);
  await phone.seeText('Kestova exclusive');
  await phone.press('About Linden Yoga Loft');
  await phone.seeText('Bike parking');
});

test('the other sub-screens open', async () => {
  const { id, name } = partnerOf('willow-house');
  await renderScreen('PartnerPage', { partnerId: id }, { as: 'mem', showcase: true });
  await phone.press('See more options');
  await phone.seeText('See all plans');
  await renderScreen('PartnerOpeningHours', { partnerId: id }, showcase);
  await phone.seeText('Hours may differ');
  const photos = [{ id: 'pool', uri: `${backend.origin}/pool.jpg` }];
  await renderScreen(
    'PartnerGallery',
    { partner: { id, title: name }, photos, index: 0 },
    showcase,
  );
  await phone.see('partner-gallery-header-container');
});
