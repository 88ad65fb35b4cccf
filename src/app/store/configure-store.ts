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

/** Fields that belong to one run of the app. */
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
  // What another version stored in another form, or not at all, begins anew: the reducers and the
  // screens take a slice as it stands.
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
