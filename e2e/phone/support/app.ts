import { CommonActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import type { RouteName, RouteParams } from '@/navigation/routes';
import { isUserLogged, logoutUser } from '@/session/user';
import { NavigationService } from '@/shell/navigation-service';
import remoteConfig from '@/shell/remote-config';
import { resetState, setSplashAnimationEnded, store } from '@/store';
import { type Flags, type MemberName, until } from '../../support/control';
import { Root } from './entry';
import { backend, phone } from './phone';
import { scanScreen } from './watch';

let isStarted = false;

/** Mounts the app's root component, once for all tests of a file. */
export function startApp() {
  if (isStarted) return;
  isStarted = true;
  render(createElement(Root));
}

/** Mounts the app again with an empty store, as Android does when it replaces the window. */
export async function startAnew() {
  if (isStarted) {
    store.dispatch(resetState());
    store.dispatch(setSplashAnimationEnded());
  }
  await act(() => remoteConfig.update());
  if (isStarted) await screen.unmountAsync();
  isStarted = false;
  startApp();
}

export async function signOut() {
  if (!isStarted || !isUserLogged(store.getState())) return;
  await act(async () => void store.dispatch(logoutUser()));
  await phone.see('pre-sign-in-sign-in');
}

export const routeOnShow = () => NavigationService.getCurrentRoute()?.name;
const START = [
  'AuthLoading',
  'Claim',
  'Mirel',
  'PreSignIn',
  'PreSignInLogin',
  'WalkthroughSteps',
  'Webview',
];

export interface Arrangement {
  as?: MemberName;
  /** Starts from the remote settings of `npm start`, not from the app's built-in ones. */
  showcase?: boolean;
  flags?: Flags;
}

/** Signs in from the signed-out home. The app gets the code that the sign-in page would send. */
export async function signInAs(name: MemberName) {
  await phone.press('pre-sign-in-sign-in');
  const { uri } = (await phone.see('WebviewScreen_Webview')).props.source;
  await phone.follow(await backend.signInLink(name, uri));
}

/** Signs in and waits for the member's first screen. */
export async function signIn({ as = 'sub', showcase, flags = {} }: Arrangement = {}) {
  if (showcase) await backend.reset({ showcase });
  await backend.flags(flags);
  const isFirstStart = !isStarted;
  startApp();
  if (isFirstStart) await phone.press('walkthrough-skip');
  await phone.see('pre-sign-in-sign-in');
  await act(() => remoteConfig.update());
  await signInAs(as);
  await until('the first screen', async () => !START.includes(routeOnShow() ?? 'Mirel'));
}

/** Opens a screen of the whole app, signed in at a real back end. */
export async function renderScreen<Name extends RouteName>(
  name: Name,
  params: RouteParams[Name],
  arrangement?: Arrangement,
) {
  await signIn(arrangement);
  await act(async () => NavigationService.getRef()?.dispatch(CommonActions.navigate(name, params)));
  await until(`the screen "${name}"`, async () => routeOnShow() === name);
  scanScreen();
}
