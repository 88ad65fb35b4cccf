/*
 * Builds the root of the app: the gesture root around the container, with nothing shown while the
 * container suspends.
 */
import { Suspense, useEffect } from 'react';
import { addSessionMiddlewares } from '@/navigation/store';
import { GestureRoot } from '@/platform/gestures';
import { orientation } from '@/platform/orientation';
import { loginMiddleware, logoutMiddleware } from '@/session/identity';
import { AppContainer } from './app-container';

// Runs on import, before the first render, so that actions from components already pass through
// both middlewares.
addSessionMiddlewares(logoutMiddleware, loginMiddleware);

export default function App() {
  useEffect(() => {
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
