import { Suspense, useLayoutEffect } from 'react';
import { prepareLook } from '@/design-system/assets';
import { registerPushNotificationTokenOnLogin } from '@/features/notifications';
import { GestureRoot } from '@/platform/gestures';
import { orientation } from '@/platform/orientation';
import { loginMiddleware, logoutMiddleware, setPushRegistrationOnLogin } from '@/session/identity';
import { addSessionMiddlewares } from '@/store';
import { AppContainer } from './app-container';

addSessionMiddlewares(logoutMiddleware, loginMiddleware);
setPushRegistrationOnLogin(registerPushNotificationTokenOnLogin);
prepareLook();

export default function App() {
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
