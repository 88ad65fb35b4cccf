import { configureStore as createToolkitStore } from '@reduxjs/toolkit';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import urlConfig from '@/shell/config';
import { isRecord } from '@/shell/helpers';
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

/** Fields that are not stored: they apply to one run of the app. */
const transientFields: Partial<Record<keyof RootState, readonly string[]>> = {
  user: ['isLoading', 'error', 'deeplinkUrl', 'initialUrl'],
  config: ['splashAnimationEnded'],
};

const hasForm = (value: unknown, model: unknown) =>
  isRecord(model) ? isRecord(value) : !Array.isArray(model) || Array.isArray(value);

const initialState: Record<PropertyKey, object> = rootReducer(undefined, { type: 'start' });

const lastingFields = (slice: object, key: PropertyKey) =>
  Object.entries(slice).filter(([field]) => !Reflect.get(transientFields, key)?.includes(field));

const storedForm = createTransform<object, object, RootState>(
  (slice, key) => Object.fromEntries(lastingFields(slice, key)),
  // Replaces stored fields that are missing or of another type than the initial state, which
  // another version of the app may have written.
  (stored, key) => {
    const slice = isRecord(stored) ? stored : {};
    const lost = lastingFields(initialState[key] ?? {}, key).filter(
      ([field, model]) => !hasForm(Reflect.get(slice, field), model),
    );
    return { ...slice, ...Object.fromEntries(lost) };
  },
  { whitelist: persistedKeys },
);

export function configureStore() {
  const store = createToolkitStore({
    reducer: persistReducer(
      {
        key: urlConfig.persistKey,
        storage: encryptedStateStorage,
        whitelist: persistedKeys,
        transforms: [storedForm],
        // The storage is synchronous, so no time limit is needed.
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
