/*
 * Tests both failure hooks on a real native stack, where the names of the open routes show what a
 * failure has opened or closed. The screens draw nothing: one hands its `showFailure` to the
 * tests, another has failed from the start. A control is pressed by calling the function in the
 * params of the route "Feedback". Each test begins with "BadgesList" over "Home".
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import type { RouteParams } from '@/navigation/routes';
import { tokenStore } from '@/session/tokens';
import { useFailedScreen, useFailureScreen } from './use-failure-screen';

const Stack = createNativeStackNavigator<RouteParams>();
const container = createNavigationContainerRef<RouteParams>();

const texts = { type: 'attention', title: 'Down', description: '', buttonLabel: 'Try again' };
const again = jest.fn();
let fail: (options?: { replaces?: boolean; error?: unknown }) => void;

/**
 * Hands `showFailure` out through `fail`, so that a test can report a failure at any moment, even
 * while another screen lies over this one.
 */
function Failing() {
  const showFailure = useFailureScreen();
  fail = (options) =>
    showFailure(
      ({ close, leave }) => ({
        ...texts,
        // Only the button passes `again` on, so a call of it shows that the failure was closed by
        // the button.
        onButtonPress: () => close(again),
        onClose: () => leave(),
      }),
      options,
    );
  return null;
}

/** Can never have what it should show. */
function Empty() {
  // The failure stays true whatever `refetch` does, so each return to this screen starts a try
  // that ends in the next failure.
  useFailedScreen(true, { refetch: async () => again(), refresh: again }, () => texts);
  return null;
}

const Nothing = () => null;
const open = () => container.getRootState()?.routes.map(({ name }) => name);
const go = (action: Parameters<typeof container.dispatch>[0]) =>
  act(() => container.dispatch(action));

/** On the feedback that shows. */
const press = (control: 'onButtonPress' | 'onClose' | 'onBack') =>
  act(() => {
    // Reads the control from the route in front. One that is undefined throws here and fails the
    // test.
    const { params = {} } = container.getCurrentRoute() ?? {};
    Reflect.get(params, control)();
  });

/** The failing screen is opened last, over another one. */
beforeEach(() => {
  // The mock is shared by the whole file; without this, the calls of earlier tests would count
  // too.
  again.mockClear();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator initialRouteName="Home">
        <Stack.Screen name="Home" component={Nothing} />
        <Stack.Screen name="BadgesList" component={Failing} />
        <Stack.Screen name="Settings" component={Nothing} />
        <Stack.Screen name="AppsList" component={Empty} />
        <Stack.Screen name="Feedback" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  go(StackActions.push('BadgesList'));
});

test('"Try again" closes the failure; closing it also closes the screen that failed, once', () => {
  act(() => fail());
  expect(open()).toEqual(['Home', 'BadgesList', 'Feedback']);
  press('onButtonPress');
  expect(open()).toEqual(['Home', 'BadgesList']);
  expect(again).toHaveBeenCalledTimes(1);

  act(() => fail());
  // Kept from before the first close, because afterwards the route in front is another one.
  const { params = {} } = container.getCurrentRoute() ?? {};
  act(() => Reflect.get(params, 'onClose')());
  go(StackActions.push('Settings'));
  // The key of the failure is no longer in the stack, so this does nothing. Without that check it
  // would take "Settings" off.
  act(() => Reflect.get(params, 'onClose')());
  expect(open()).toEqual(['Home', 'Settings']);
});

test('a failure that replaced its screen closes only itself', () => {
  // The stack goes from Home, BadgesList to Home, Feedback. The route under the failure is then
  // not the one that failed, so `leave` pops one route instead of two, and "Home" stays.
  act(() => fail({ replaces: true }));
  expect(open()).toEqual(['Home', 'Feedback']);
  press('onClose');
  expect(open()).toEqual(['Home']);
});

test('a late failure waits until its screen is in front', () => {
  go(StackActions.push('Settings'));
  // "BadgesList" is not focused, so the failure is only stored; the pop below brings the focus
  // back and opens it.
  act(() => fail());
  expect(open()).toEqual(['Home', 'BadgesList', 'Settings']);
  go(StackActions.pop());
  expect(open()).toEqual(['Home', 'BadgesList', 'Feedback']);
});

test('a second failure under an open one does not show after the first is closed', () => {
  act(() => fail());
  // Dropped rather than stored, because the first failure of this screen is still open.
  act(() => fail());
  press('onButtonPress');
  expect(open()).toEqual(['Home', 'BadgesList']);
  act(() => fail());
  expect(open()).toEqual(['Home', 'BadgesList', 'Feedback']);
});

test('a connection that is back closes its own failure, although another lies in front', () => {
  act(() => fail({ error: new Error('Network request failed') }));
  const { params = {} } = container.getCurrentRoute() ?? {};
  go(StackActions.push('Settings'));
  // Has the same route name as the failure below it, so only the route's key can tell which one to
  // close.
  go(StackActions.push('Feedback', { ...texts, onButtonPress: again }));
  act(() => Reflect.get(params, 'onReconnect')());
  expect(open()).toEqual(['Home', 'BadgesList', 'Settings', 'Feedback']);
});

test('each try that fails again is told again; only a first screen leaves no way but out', async () => {
  go(StackActions.push('AppsList'));
  // The first failure shows before any try, hence 0 calls. Each press then closes it, the focus
  // comes back and `refetch` runs once, which makes 1 and 2.
  for (const tries of [0, 1, 2]) {
    expect(again).toHaveBeenCalledTimes(tries);
    expect(open()).toEqual(['Home', 'BadgesList', 'AppsList', 'Feedback']);
    press('onButtonPress');
    // Lets the promise of `refetch` settle, after which the failure is told again.
    await act(async () => {});
  }
  press('onClose');
  expect(open()).toEqual(['Home', 'BadgesList']);

  // Now the failing screen is the first one, with nothing under it to return to: the cross is
  // missing and Back leaves the app.
  act(() => container.reset({ routes: [{ name: 'AppsList' }] }));
  expect(open()).toEqual(['AppsList', 'Feedback']);
  expect(container.getCurrentRoute()?.params).toMatchObject({ onClose: undefined });
  const exitApp = jest.spyOn(BackHandler, 'exitApp');
  press('onBack');
  expect(exitApp).toHaveBeenCalledTimes(1);
});

test.each([
  ['its screen has closed', () => go(StackActions.popToTop())],
  ['its member has signed out', () => act(() => tokenStore.remove())],
])('a late failure is dropped if %s', async (_, end) => {
  go(StackActions.push('Settings'));
  act(() => fail());
  await end();
  // In the first case the old screen is gone, and the one that opens now has nothing waiting. In
  // the second the old screen gets its focus back, but its stored failure stops at the session
  // check.
  go(StackActions.popTo('BadgesList'));
  expect(open()).not.toContain('Feedback');
});
