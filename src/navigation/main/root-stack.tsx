import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  FIXED_SCREEN_OPTIONS,
  returnToOpenScreens,
  SLIDE_UP_SCREEN_OPTIONS,
} from '@/components/stack';
import { isUserLogged } from '@/session/user';
import { hasWalkthrough, store } from '@/store';
import type { RouteName, RouteParams, ScreenProps } from '../routes';
import { lazyScreen, outerScreensOf, prepareScreen } from '../screens';
import { AuthLoading } from '../startup';

const Stack = createNativeStackNavigator<RouteParams>();

/** A stack of its own inside one route of the outer stack. */
function nested(names: readonly RouteName[], options = {}) {
  const screens = outerScreensOf(Stack, names, options);
  return () => (
    <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={returnToOpenScreens}>
      {screens}
    </Stack.Navigator>
  );
}

const WalkthroughStack = nested(['WalkthroughSteps', 'PreSignIn', 'Webview'], FIXED_SCREEN_OPTIONS);
const AuthStack = nested(['Webview']);
const UnAuthNavigator = nested(['PreSignInLogin', 'Webview'], SLIDE_UP_SCREEN_OPTIONS);

/** Newcomers need none of it, and it is the largest part of the app. */
const Mirel = lazyScreen<ScreenProps<'Mirel'>>(() => import('./signed-in'));

const deprecateAppVersion = outerScreensOf(Stack, ['DeprecateAppVersion']);
const deprecateOSVersion = outerScreensOf(Stack, ['DeprecateOSVersion'], FIXED_SCREEN_OPTIONS);
const inAppBrowser = outerScreensOf(Stack, ['InAppBrowser'], FIXED_SCREEN_OPTIONS);
const claim = outerScreensOf(Stack, ['Claim', 'ClaimFeedback', 'ClaimTerms'], FIXED_SCREEN_OPTIONS);
const feedback = outerScreensOf(Stack, ['Feedback'], SLIDE_UP_SCREEN_OPTIONS);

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
      {deprecateAppVersion}
      {deprecateOSVersion}
      <Stack.Screen name="Walkthrough" component={WalkthroughStack} />
      <Stack.Screen name="Auth" component={AuthStack} />
      <Stack.Screen
        name="PreSignInLogin"
        component={UnAuthNavigator}
        options={FIXED_SCREEN_OPTIONS}
      />
      {inAppBrowser}
      {claim}
      {feedback}
      <Stack.Screen name="Mirel" component={Mirel} />
    </Stack.Navigator>
  );
}
