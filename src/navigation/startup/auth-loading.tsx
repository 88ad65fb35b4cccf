/*
 * Checks the session when the app starts and replaces itself with the first screen. The start
 * effect first looks for a reason to end the session; if it finds one, it signs out and opens
 * nothing itself. Otherwise it introduces the device and the member to other services, waits a
 * limited time for that, and lets giveWay take the target from firstRoute. The effect runs again
 * when the facts it depends on change, so several runs can overlap.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { endUnfinishedLogin, isSignOutUnfinished } from '@/session/identity';
import { getPosition } from '@/session/permissions';
import { tokenStore } from '@/session/tokens';
import {
  isMirelUser,
  isUserLogged,
  logoutUser,
  readUser,
  readUserCountry,
  updateUserLoggedStatus,
} from '@/session/user';
import { useMinAppVersionCheck } from '@/session/version-gate';
import { ENVS } from '@/shell/config';
import { SplashManager, wait } from '@/shell/helpers';
import { attempt } from '@/shell/reporting';
import {
  hasWalkthrough,
  resetState,
  setSplashAnimationEnded,
  store,
  useAppDispatch,
  useAppSelector,
  useConfig,
} from '@/store';
import type { ScreenProps } from '../routes';
import { firstRoute } from './first-route';
import { introduce } from './introduce';
import { useIsRegistrationDue, useUserSession } from './use-user-session';

/** How long the first screen waits for other services. */
const PATIENCE = 2000;

/**
 * The race limits the waiting, not the work: whatever takes longer than PATIENCE goes on in the
 * background. A rejection that comes before the limit still reaches the caller.
 */
function withinPatience(work: unknown) {
  return Promise.race([work, wait(PATIENCE)]);
}

function useSplashEnd() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const stop = SplashManager.addListener('onSplashEnded', () => {
      stop();
      dispatch(setSplashAnimationEnded());
    });
    return stop;
  }, [dispatch]);
}

interface AuthLoadingProps {
  navigation: Pick<ScreenProps<'AuthLoading'>['navigation'], 'dispatch'>;
}

/** Draws nothing. Checks the session, then opens the first screen. */
export function AuthLoading({ navigation }: AuthLoadingProps) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(isUserLogged);
  const isMirel = useAppSelector(isMirelUser);
  const { id } = useAppSelector(readUser);
  const country = useAppSelector(readUserCountry);
  const isWalkthroughDone = useAppSelector(hasWalkthrough);
  const minAppVersion = useConfig('minAppVersion');
  const { checkMinAppVersion } = useMinAppVersionCheck({ origin: 'AuthLoading' });
  const [registerPushToken] = useUserSession(isMirel);
  const isRegistrationDue = useIsRegistrationDue(isMirel);
  const isOver = useRef(false);
  useSplashEnd();

  function giveWay() {
    // Overlapping runs can each arrive here, but only the first one navigates.
    if (isOver.current) return;
    isOver.current = true;
    const { name, params } = firstRoute({
      isTooOld: checkMinAppVersion(),
      hasWalkthrough: isWalkthroughDone,
      isSignedIn,
    });
    navigation.dispatch(StackActions.replace(name, params));
  }

  /** Signs out; the sign-out itself opens the next screen. */
  async function signOut(origin?: string) {
    await withinPatience(dispatch(logoutUser(origin)));
    void SplashManager.hide();
  }

  const start = useEffectEvent(async () => {
    if (tokenStore.isRefreshTokenExpired()) {
      await signOut('refreshTokenExpired');
      return;
    }
    if (isSignedIn && isSignOutUnfinished()) {
      await signOut('unfinishedSignOut');
      return;
    }
    // The stored member could not be read.
    if (isSignedIn && !id) {
      await signOut('unknownMember');
      return;
    }
    if (ENVS.E2E && isSignedIn) {
      await signOut();
      dispatch(resetState());
      return;
    }
    if (!isSignedIn) void attempt('unfinished login', endUnfinishedLogin);
    if (!isMirel) dispatch(getPosition());
    // The check after this asks the store itself, because isSignedIn keeps the value of the render
    // this run began with.
    dispatch(updateUserLoggedStatus());
    // The session had no tokens and was just closed, which runs this effect again.
    if (isSignedIn && !isUserLogged(store.getState())) return;

    void SplashManager.hide();
    await withinPatience(introduce(isSignedIn ? { id, isMirel, country } : undefined));
    // Not awaited, and a failure is dropped, so registering the push token cannot delay or stop
    // the opening of the first screen.
    if (isSignedIn) registerPushToken().catch(() => {});
    giveWay();
  });

  // An effect event reads the latest values without being a dependency, so this list alone decides
  // when the checks run again.
  useEffect(() => {
    void start();
  }, [isSignedIn, isMirel, id, country, isWalkthroughDone, minAppVersion, isRegistrationDue]);

  useEffect(() => {
    // React may run the cleanup and then this effect again on the same instance, so the flag has
    // to be lowered here and not only at its creation.
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  return null;
}
