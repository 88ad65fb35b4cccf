import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { FIXED_SCREEN_OPTIONS, returnToOpenScreens } from '@/components/stack';
import { isUserLogged } from '@/session/user';
import { hasWalkthrough, store } from '@/store';
import type { RouteParams, ScreenName, ScreenProps } from '../routes';
import { lazyScreen, prepareScreen, screensOf, startEntries } from '../screens';
import { AuthLoading } from '../startup';

const Stack = createNativeStackNavigator<RouteParams>();

/** A stack of its own inside one route of the outer stack. */
function nested(name: 'Walkthrough' | 'Auth' | 'PreSignInLogin', first: ScreenName) {
  const screens = screensOf(name, startEntries, Stack);
  return () => (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false }}
      UNSTABLE_router={returnToOpenScreens}
    >
      {screens}
    </Stack.Navigator>
  );
}

const Walkthrough = nested('Walkthrough', 'WalkthroughSteps');
const Auth = nested('Auth', 'Webview');
const PreSignInLogin = nested('PreSignInLogin', 'PreSignInLogin');

/** Newcomers need none of it, and it is the largest part of the app. */
const Mirel = lazyScreen<ScreenProps<'Mirel'>>(() => import('./signed-in'));

const screens = screensOf('start', startEntries, Stack);

/** Fetches the screens that will most likely come first while the start is still busy. */
export function preloadFirstScreen(): void {
  const state = store.getState();
  if (isUserLogged(state)) {
    void prepareScreen('Claim');
    void Mirel.prepare();
  } else {
    void prepareScreen(hasWalkthrough(state) ? 'PreSignInLogin' : 'WalkthroughSteps');
  }
}

/** From the start of the app to the signed-in app, which is one route of it. */
export function RootStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={returnToOpenScreens}>
      <Stack.Screen name="AuthLoading" component={AuthLoading} />
      <Stack.Screen name="Walkthrough" component={Walkthrough} />
      <Stack.Screen name="Auth" component={Auth} />
      <Stack.Screen
        name="PreSignInLogin"
        component={PreSignInLogin}
        options={FIXED_SCREEN_OPTIONS}
      />
      <Stack.Screen name="Mirel" component={Mirel} />
      {screens}
    </Stack.Navigator>
  );
}
