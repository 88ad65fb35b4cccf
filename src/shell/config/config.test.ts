/*
 * Checks the web addresses built for pages and the list of domains whose links open the app.
 */
import urlConfig, { currentConfig, deeplinkURLS } from '.';
import type { WebPage } from './web-addresses';

// Expected addresses follow `RAILS_URL`. "uk" appears in the path, "gb" and "br" don't. In the
// last row the empty `utmMedium` is left out and the space in "my app" becomes a plus sign.
test.each<[WebPage, string]>([
  [{ path: 'home' }, '/'],
  [{ country: 'gb', path: 'sign_in' }, '/entrar'],
  [{ country: 'uk', path: 'checkin' }, '/uk/checkin'],
  [{ country: 'br', path: 'gym_referral' }, '/gym_referrals/new'],
  [
    { country: 'de', path: 'sign_up', utmMedium: '', utmSource: 'my app', anonymousUserId: 'a' },
    '/sign-up/company-search/?origin=mobile_app&user_country=de&anonymous_user_id=a&utm_source=my+app',
  ],
])('web page %j', (page, address) => {
  expect(urlConfig.enduser.webviewRedirect(page)).toBe(currentConfig.RAILS_URL + address);
});

test('a build without addresses still knows which links open the app', () => {
  expect(deeplinkURLS).toHaveLength(5);
  expect(deeplinkURLS.at(-1)).toBe(`https://${currentConfig.DEEPLINKS_KESTOVA_DOMAIN}`);
  expect(currentConfig.DEEPLINKS_KESTOVA_DOMAIN).not.toBe('');
});
