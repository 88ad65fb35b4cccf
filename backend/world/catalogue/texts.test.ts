/*
 * These tests compare the catalogue with the text files: activity and amenity keys must exist in
 * the app's own texts, and the names of products and apps must match the catalogue's texts
 * exactly.
 */
import activityTexts from '../../../src/resources/translations/namespaced/en/partner_activities.json';
import amenityTexts from '../../../src/resources/translations/namespaced/en/partners_profile_mfe.json';
import catalogueTexts from '../../site/texts/en/catalogue.json';
import { slugOf } from '../words';
import { activities, categories } from './activities';
import { amenities, amenityKey } from './amenities';
import { apps } from './apps';
import { allPartners } from './partners';

it('sends text keys only if the app has their texts', () => {
  for (const { translationKey, name } of [...activities, ...categories]) {
    // The key is passed as an array so that a dot in it isn't taken for a step into a nested
    // object.
    expect(activityTexts).toHaveProperty([translationKey.replace('partner_activities.', '')], name);
  }
  expect(Object.keys(amenityTexts)).toEqual(expect.arrayContaining(amenities.map(amenityKey)));
});

it('has a text, to be translated, for every product and app, and for no other', () => {
  const products = allPartners().flatMap((partner) => partner.products);
  const named = Object.entries(catalogueTexts).filter(([key]) => /^(product|app)\./.test(key));
  // Equality works both ways, so a leftover text fails as much as a lacking one.
  expect(Object.fromEntries(named)).toEqual(
    Object.fromEntries([
      ...products.map(({ name }) => [`product.${slugOf(name)}`, name]),
      ...apps().map(({ slug, title }) => [`app.${slug}`, title]),
    ]),
  );
});
