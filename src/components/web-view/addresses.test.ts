import { locales } from '@/platform/locales';
import { NavigationService } from '@/shell/navigation-service';
import { createDeeplink, isServicePage, openSignupWebview, parseQueryParams } from '.';
import { addressToLoad, routeAddress } from './page-address';

test.each([
  ['https://www.kestova.example/test?a=b', true],
  ['https://identity.kestova.example/auth', true],
  ['https://KESTOVA.example/', true],
  ['http://www.kestova.example/', false],
  ['https://www.kestova.example:8443/', true],
  ['https://kestova.example.evil.test/', false],
  ['https://www.kestova.example@evil.test/', false],
  ['https://evilkestova.example/', false],
  ['https://evil.test/https://www.kestova.example/', false],
  ['data:text/html,https://www.kestova.example/', false],
  ['null', false],
  ['', false],
])('%s is a page of the service: %s', (address, expected) => {
  expect(isServicePage(address)).toBe(expected);
});

test('only addresses of the service get the member’s position', () => {
  const position = { latitude: -23.5, longitude: -46.6 };
  const params = { user_language: 'en-GB' };
  const own = addressToLoad('https://www.kestova.example/a', params, position);
  expect(own).toBe(
    'https://www.kestova.example/a?location=-23.5%2C-46.6&location_lat=-23.5&location_lng=-46.6&user_language=en-GB',
  );
  expect(addressToLoad(own, params, position)).toBe(own);
  expect(addressToLoad('https://evil.test/', {}, position)).toBe('https://evil.test/');
});

test.each([
  [{}, null, 'https://www.kestova.example/us'],
  [{ page: 'contact' }, 'AR', 'https://www.kestova.example/ar/contacto'],
  [{}, 'GB', 'https://www.kestova.example/uk'],
  [{ page: '__proto__' }, 'xx', 'https://www.kestova.example/'],
  [{ url: 'https://a.test/', page: 'contact' }, 'ar', 'https://a.test/'],
])('the route %j leads a member from %s to %s', (params, country, address) => {
  expect(routeAddress(params, country)).toBe(address);
});

test.each([
  ['GB', 'uk'],
  ['JP', 'br'],
])('signing up in %s shows the page of "%s"', (region, country) => {
  jest.spyOn(locales, 'getCountry').mockReturnValue(region);
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  openSignupWebview();
  expect(navigate).toHaveBeenCalledWith({
    name: 'Webview',
    params: {
      url: `https://www.kestova.example/sign-up/company-search/?origin=mobile_app&user_country=${country}&utm_source=kestova&utm_medium=app`,
      isSignup: true,
      user_language: 'en-US',
    },
  });
});

test('addresses of the app are put together and taken apart', () => {
  expect(createDeeplink('p', 5)).toBe('vantora://p/5');
  expect(createDeeplink('a/b', { x: 1, y: 'z z' })).toBe('vantora://a/b?x=1&y=z z');
  expect(parseQueryParams('x')).toEqual({});
  expect(parseQueryParams('x?a=1&b&a=2')).toEqual({ a: '2', b: undefined });
  expect(parseQueryParams('x?a=1?b=2')).toEqual({ a: '1' });
});
