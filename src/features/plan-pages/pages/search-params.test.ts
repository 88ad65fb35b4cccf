/*
 * Pins the exact query strings of both builders, including the order of their entries, the
 * defaults and the encoding.
 */
import { catalogueQuery, purchaseQuery } from './search-params';

// The cases cover an empty planId, which is dropped, the full set of own parameters, and foreign
// names and values that contain separators. In the last one the given app_version '9' loses to
// '1.2'.
test.each([
  [{ planId: '' }, 'origin=mobile_app&app_version=1.2'],
  [
    { planId: 'p', origin: 'sheet', hasGoBack: true, partnerIds: ['b', 'a'] },
    'origin=sheet&app_version=1.2&plan_id=p&has_go_back=true&partner_ids=b,a',
  ],
  [
    { utm_source: 'a&plan_id=x', 'b=c&d': '1+1 /2', app_version: '9' },
    'origin=mobile_app&app_version=1.2&utm_source=a%26plan_id%3Dx&b%3Dc%26d=1%2B1+/2',
  ],
])('the catalogue is asked for with %j', (params, query) => {
  expect(catalogueQuery(params, '1.2')).toBe(query);
});

test('a purchase link contains the next page only if the caller gives one', () => {
  expect(purchaseQuery({}, '1')).toBe('origin=explore_app&app_version=1&flow=purchase_details_app');
  expect(purchaseQuery({ redirectUri: 'a://b?c=d' }, '1')).toMatch(
    /&success_redirect_uri=a%3A%2F%2Fb%3Fc%3Dd$/,
  );
});
