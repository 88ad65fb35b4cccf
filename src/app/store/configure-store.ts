import { configureStore as createToolkitStore } from '@reduxjs/toolkit';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import urlConfig from '@/shell/config';
import { actionSetProcessorMiddleware, encryptedStateStorage, sessionMiddlewares } from '@/store';
import { type RootState, rootReducer } from './root-reducer';

const persistedKeys = [
  'user',
  'permission',
  'config',
  'feedbackAlert',
  'exploreFilters',
  'decliningUsage',
  'lastVisitedFacilities',
] satisfies (keyof RootState)[];

/** Fields that belong to one run of the app. */
const transientFields: Partial<Record<keyof RootState, readonly string[]>> = {
  user: ['isLoading', 'error', 'deeplinkUrl', 'initialUrl'],
  config: ['splashAnimationEnded'],
};

const dropTransientFields = createTransform<object, object, RootState>((slice, key) =>
  Object.fromEntries(
    Object.entries(slice).filter(([field]) => !transientFields[key]?.includes(field)),
  ),
);

export function configureStore() {
  const store = createToolkitStore({
    reducer: persistReducer(
      {
        key: urlConfig.persistKey,
        storage: encryptedStateStorage,
        whitelist: persistedKeys,
        transforms: [dropTransientFields],
        // The storage answers at once; a time limit would only leave a timer behind.
        timeout: 0,
      },
      rootReducer,
    ),
    middleware: (defaults) =>
      defaults({
        serializableCheck: false,
        immutableCheck: false,
        actionCreatorCheck: false,
      }).concat(actionSetProcessorMiddleware, sessionMiddlewares.middleware),
  });
  return { store, persistor: persistStore(store) };
}
