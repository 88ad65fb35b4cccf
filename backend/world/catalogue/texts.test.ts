import activityTexts from '../../../src/resources/translations/namespaced/en/partner_activities.json';
import amenityTexts from '../../../src/resources/translations/namespaced/en/partners_profile_mfe.json';
import { activities, categories } from './activities';
import { amenities, amenityKey } from './amenities';

it('names by key only what the app has a text for', () => {
  for (const { translationKey, name } of [...activities, ...categories]) {
    expect(activityTexts).toHaveProperty([translationKey.replace('partner_activities.', '')], name);
  }
  expect(Object.keys(amenityTexts)).toEqual(expect.arrayContaining(amenities.map(amenityKey)));
});
