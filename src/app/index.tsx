/*
 * Connects the shared modules to the app's own store, sign-in steps, link routing and texts, and
 * exports the root component. The calls at the top level run once, when the module is first
 * imported, and so before `App` is first drawn. They pass functions down to modules that would
 * otherwise have to import from the app.
 */
import { Suspense, useLayoutEffect } from 'react';
import { prepareLook } from '@/design-system/assets';
import { registerPushNotificationTokenOnLogin } from '@/features/notifications';
import { GestureRoot } from '@/platform/gestures';
import { links } from '@/platform/links';
import { orientation } from '@/platform/orientation';
import { loginMiddleware, logoutMiddleware, setPushRegistrationOnLogin } from '@/session/identity';
import { setLinkRouter } from '@/shell/navigation-service';
import { addSessionMiddlewares, provideStore } from '@/store';
import { AppContainer } from './app-container';
import { pageWords } from './page-words';
import { store } from './store';

provideStore(() => store);
addSessionMiddlewares(logoutMiddleware, loginMiddleware);
setPushRegistrationOnLogin(registerPushNotificationTokenOnLogin);
setLinkRouter(async (url) => (await import('@/navigation/deep-links')).evaluateUrl(url));
links.setWords(pageWords);
prepareLook();

export default function App() {
  // A layout effect asks for the lock before the first paint; nothing waits for the answer.
  useLayoutEffect(() => {
    void orientation.lock();
  }, []);

  return (
    <GestureRoot>
      <Suspense fallback={null}>
        <AppContainer />
      </Suspense>
    </GestureRoot>
  );
}
