/*
 * Checks that a final slash is dropped, ids are escaped or left empty, and no form gives no
 * address.
 */
import { formAddressOf } from './form-address';

test.each([
  ['https://gym.test/form/', 'K&1', 'https://gym.test/form?kestova_id=K%261&gym_id=7'],
  ['https://gym.test/?lang=en', null, 'https://gym.test/?lang=en&kestova_id=&gym_id=7'],
  [null, 'K1', ''],
])('the form at %s for %s', (formUrl, kestovaId, address) => {
  expect(formAddressOf({ formUrl, kestovaId, partnerLegacyId: '7' })).toBe(address);
});
