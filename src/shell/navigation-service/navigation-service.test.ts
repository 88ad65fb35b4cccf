/*
 * Drives navigation through a real container ref whose methods are mocked, so no screen is needed.
 * Fake timers step through the retries a second at a time, `mount` decides which routes exist, and
 * `collected` shows what was reported. The navigation modules keep their state between tests, such
 * as the previous screen and the known screen names.
 */
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { collected } from '@/platform/collector/testing';
import { NavigationService, setScreenNames, toDestination } from '.';

const container = createNavigationContainerRef<ParamListBase>();
const navigated = jest.spyOn(container, 'navigate').mockImplementation(() => {});
const isReady = jest.spyOn(container, 'isReady').mockReturnValue(false);

/** The outer navigator shows one that declares these routes. */
function mount(...nested: string[]) {
  // The names sit one level below the outer navigator, so `containsRoute` finds them and
  // `hasRoute` doesn't.
  const inner = { key: 'i', type: 'stack', index: 0, routeNames: nested, routes: [], stale: false };
  jest.spyOn(container, 'getRootState').mockReturnValue({
    key: 'o',
    type: 'stack',
    index: 0,
    routeNames: ['Mirel'],
    routes: [{ key: 'm', name: 'Mirel', state: { ...inner, stale: false } }],
    stale: false,
  });
}

const steps = () =>
  collected.flatMap(({ name, params }) => (name === 'deeplink_observability' ? [params] : []));

// `collected` is emptied after the navigator is set, because setting it reports an event too. It
// is emptied in place, as the imported array is the one being filled.
beforeEach(() => {
  jest.useFakeTimers();
  mount('Home');
  NavigationService.setTopLevelNavigator(container);
  collected.length = 0;
  navigated.mockClear();
});

test('waits for the navigator, and a link also for its screen', () => {
  NavigationService.navigate({ name: 'Home' });
  NavigationService.navigate({ name: 'BadgesList', deeplinkPath: 'badge-details' });
  jest.advanceTimersByTime(3000);
  expect(navigated).not.toHaveBeenCalled();

  isReady.mockReturnValue(true);
  jest.advanceTimersByTime(1000);
  // At four seconds the container is ready. "Home" has no link kind and goes at once, but
  // "BadgesList" waits on because no navigator declares it yet.
  expect(navigated.mock.calls.map(([name]) => name)).toEqual(['Home']);
  expect(NavigationService.hasRoute('Home')).toBe(false);
  expect(NavigationService.containsRoute('Home')).toBe(true);

  mount('Home', 'BadgesList');
  jest.advanceTimersByTime(1000);
  expect(navigated.mock.calls.map(([name]) => name)).toEqual(['Home', 'BadgesList']);
  expect(steps()).toEqual([
    { step: 'route_navigation_finished', screen: 'BadgesList', type: 'badge-details' },
  ]);
});

test('gives up after eleven tries', () => {
  NavigationService.navigate({ name: 'Settings', deeplinkPath: 'x' });
  // The tries fall at 0, 1, 2 and so on up to 10 seconds. The eleventh finds `retry` at 10 and
  // sets no further timer, so mounting the screen afterwards changes nothing.
  jest.advanceTimersByTime(10_000);
  mount('Settings');
  jest.advanceTimersByTime(60_000);
  expect(navigated).not.toHaveBeenCalled();
});

test('every change of screen is reported to all listeners, the older check-in under its older name', () => {
  const route = jest.spyOn(container, 'getCurrentRoute');
  for (const name of ['Checkin', 'Profile']) {
    route.mockReturnValue({ key: name, name });
    NavigationService.onStateChange();
  }
  // The collected entries differ in shape, so each is reduced to the first of these fields that it
  // has.
  const names = collected.map(
    ({ name, entered, left, message }) => name ?? entered ?? left ?? message,
  );
  // The first pass has no previous screen and gives five entries. The second gives six, since
  // "Checkin" is listed again as the screen that was left.
  expect(names).toEqual([
    'Current screen: Checkin',
    'navigated',
    'GymValidation',
    'PVGymValidation',
    'Checkin',
    'Current screen: Profile',
    'navigated',
    'Profile',
    'PVProfile',
    'Checkin',
    'Profile',
  ]);
});

test('a name from outside is followed only if the app has it', () => {
  setScreenNames(['Settings']);
  expect(toDestination('Settings', 'nonsense')).toEqual({ name: 'Settings', params: {} });
  // "constructor" is a name that plain objects inherit, so it would pass a careless lookup in an
  // object but isn't in the set of names.
  for (const name of ['Setings', 'constructor']) expect(toDestination(name)).toBeUndefined();
  // @ts-expect-error The screen cannot do without its badge.
  NavigationService.navigate({ name: 'BadgeDetails' });
});
