/*
 * Draws the app's frame: providers, alerts, navigation and in-app messages. On mount it renews the
 * store subscriptions and runs `startUp`, and it draws nothing until that resolves. Only then can
 * the navigation container mount and call `onReady`, which hands the navigation reference to the
 * modules that need it and begins to follow links. Unmounting stops the link listener and removes
 * the subscriptions.
 */
import {
  NavigationContainer,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StatusBar } from 'react-native';
import { CustomAlert, FeedbackAlert } from '@/components/alerts';
import { HealthDataSync } from '@/features/health-data';
import { InAppMessages } from '@/features/notifications';
import { RootStack } from '@/navigation/main';
import { popOnBackPress } from '@/platform/back-button';
import { isUserLogged } from '@/session/user';
import { OPEN_APP_TRACE, PerformanceTraces } from '@/shell/helpers';
import { onStateChange, setTopLevelNavigator } from '@/shell/navigation-service';
import { routingInstrumentation } from '@/shell/reporting';
import { logModuleInitTime } from './first-paint';
import { setupDeeplinkingCore } from './incoming-links';
import { Providers } from './providers';
import { startUp } from './start-up';
import { removeRegisteredSubscriptions, renewSubscriptions, store } from './store';

/** Begins when the restored state says that a member is signed in; their home screen ends it. */
function StartMirelScreenTrace() {
  // Reads the store once, on mount. It must stay inside `Providers`, whose gate holds back its
  // children until the stored state is restored; earlier, a signed-in member would look signed out
  // and no trace would begin.
  useEffect(() => {
    if (isUserLogged(store.getState())) PerformanceTraces.startTracing(OPEN_APP_TRACE);
  }, []);
  return null;
}

export function AppContainer() {
  const [cachePersistorCalled, setCachePersistorCalled] = useState(false);
  const navRef = useNavigationContainerRef<ParamListBase>();
  // Holds the function that stops listening for links, and by being set shows that listening has
  // begun. A ref keeps it across renders without causing one.
  const linkingSubscription = useRef<() => void>(undefined);

  useEffect(() => {
    renewSubscriptions();
    startUp().then(() => setCachePersistorCalled(true));
    return () => {
      // Still undefined if the component unmounts before navigation was ready.
      linkingSubscription.current?.();
      removeRegisteredSubscriptions();
    };
  }, []);

  function onReady() {
    // The reference is filled by now; during the first render it is still empty.
    setTopLevelNavigator(navRef.current);
    routingInstrumentation.registerNavigationContainer(navRef.current);
    popOnBackPress(navRef);
    logModuleInitTime();
    // `onReady` runs again after a crash, and the link that opened the app must not be followed
    // twice.
    if (!linkingSubscription.current) linkingSubscription.current = setupDeeplinkingCore();
  }

  // Also keeps links waiting: without a navigation container there is no `onReady`, and so no link
  // is followed before start-up is done.
  if (!cachePersistorCalled) return null;
  return (
    <Providers>
      <StartMirelScreenTrace />
      <StatusBar barStyle="dark-content" backgroundColor="transparent" translucent />
      <CustomAlert />
      <FeedbackAlert />
      <HealthDataSync />
      <NavigationContainer
        ref={navRef}
        navigationInChildEnabled
        documentTitle={{ enabled: false }}
        onReady={onReady}
        onStateChange={onStateChange}
      >
        <RootStack />
      </NavigationContainer>
      <InAppMessages />
    </Providers>
  );
}
