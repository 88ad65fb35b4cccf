import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  FIXED_SCREEN_OPTIONS,
  PrepareScreenContext,
  returnToOpenScreens,
} from '@/components/stack';
import { isUserLogged } from '@/session/user';
import { hasWalkthrough, store } from '@/store';
import type { RouteParams, ScreenName, ScreenProps } from '../routes';
import { lazyScreen, prepareScreen, screensOf, startEntries } from '../screens';
import { AuthLoading } from '../startup';

const Stack = createNativeStackNavigator<RouteParams>();

/** A navigator of its own as one route of the outer stack. */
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

/**
 * The signed-in app: loaded separately, since it is the largest part and visitors don't need it.
 */
const Mirel = lazyScreen<ScreenProps<'Mirel'>>(() => import('./signed-in'));

const screens = screensOf('start', startEntries, Stack);

/** Loads the first screen's code while the start is still busy. */
export function preloadFirstScreen(): void {
  const state = store.getState();
  if (isUserLogged(state)) {
    void prepareScreen('Claim');
    void Mirel.prepare();
  } else {
    void prepareScreen(hasWalkthrough(state) ? 'PreSignInLogin' : 'WalkthroughSteps');
  }
}

/** The outer stack: the start, what visitors see, and the signed-in app as one route. */
export function RootStack() {
  return (
    <PrepareScreenContext value={prepareScreen}>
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
    </PrepareScreenContext>
  );
}
