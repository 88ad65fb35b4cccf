/*
 * Shows the signed-in app once the surrounding provider has the member's account status. Until
 * then a loading view stands in, and a failed load is thrown for an error boundary to catch. A new
 * `initialRoute` in the route's parameters makes the provider load again, which takes the member's
 * screens down and builds them anew.
 */
import { useContext, useEffect, useEffectEvent } from 'react';
import { LikelyNext, MirelNavigationContext } from '@/components/stack';
import { useCheckFamilyMemberNewEntryPointAvailability } from '@/features/plans';
import { updateCookie } from '@/session/tokens';
import { LoadingView } from '@/session/user-provider';
import { withCustomOptimizely } from '@/shell/experiments';
import { LegacyI18n } from '@/shell/legacy-texts';
import remoteConfig from '@/shell/remote-config';
import { useSurvicateData } from '@/shell/surveys';
import { store, useConfig } from '@/store';
import { evaluateUrl, setSignedInAppOpen } from '../deep-links';
import type { ScreenProps } from '../routes';
import { withNavigationProvider } from './navigation-provider';
import { MemberScreens } from './screen-sets';

/**
 * Follows a link that was kept until the member's screens were there. Followed earlier it would wait
 * for its screen, and then cover that of a link which came in the meantime.
 */
function useInitialURLDeeplink(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    setSignedInAppOpen(true);
    const { initialUrl } = store.getState().user;
    if (initialUrl) evaluateUrl(initialUrl);
    // Also runs when a remount begins, because `isOpen` turns false while the status is fetched.
    return () => setSignedInAppOpen(false);
  }, [isOpen]);
}

/**
 * An Error with the message 'offline' ends the text in ' due to: offline'; any other cause, or
 * none, ends it in a full stop.
 */
function mountError(cause: unknown) {
  const reason = cause instanceof Error ? ` due to: ${cause.message}` : '.';
  return new Error(`[MirelNavigator]: Unable to mount the stack for the user${reason}`, { cause });
}

function RootNavigator({ route }: ScreenProps<'Mirel'>) {
  const { needsFetchUserInfo, error, userInfo, remountStack } = useContext(MirelNavigationContext);
  const initialRoute = route.params?.initialRoute;

  useEffect(() => {
    updateCookie('locale', LegacyI18n.locale);
    void remoteConfig.update();
  }, []);

  // The provider makes a new `remountStack` at each render. As a dependency of the effect it would
  // start another remount after every one, without end.
  const remount = useEffectEvent(remountStack);
  useEffect(() => {
    if (initialRoute) remount({ using: initialRoute });
  }, [initialRoute]);

  useInitialURLDeeplink(!needsFetchUserInfo && Boolean(userInfo));
  useSurvicateData(useConfig('survicate'));
  useCheckFamilyMemberNewEntryPointAvailability();

  if (needsFetchUserInfo) return <LoadingView />;
  if (error || !userInfo) throw mountError(error);
  return (
    <>
      <MemberScreens status={userInfo} />
      {/* Loaded ahead, because it also tells of a lost connection. */}
      <LikelyNext screens={['Feedback']} />
    </>
  );
}

export default withCustomOptimizely(withNavigationProvider(RootNavigator));
