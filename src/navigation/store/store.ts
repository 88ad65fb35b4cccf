import { createDynamicMiddleware } from '@reduxjs/toolkit';
import { appState } from '@/platform/app-state';
import { configureStore } from './configure-store';
import { configureObservers } from './observers';
import type { AppDispatch, RootState } from './types';

const sessionMiddlewares = createDynamicMiddleware<RootState, AppDispatch>();

export const { store, persistor } = configureStore([sessionMiddlewares.middleware]);

/** Signing in and out needs the store to stand first, so its middlewares are put in by the entry. */
export const addSessionMiddlewares = sessionMiddlewares.addMiddleware;

configureObservers(store.dispatch);

// What waits to be written would be lost when the system ends an app that is out of sight.
appState.onChange((state) => {
  if (state !== 'active') persistor.flush();
});
