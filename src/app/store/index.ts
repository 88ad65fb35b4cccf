import { appState } from '@/platform/app-state';
import { configureStore } from './configure-store';
import { configureObservers } from './observers';

export { removeRegisteredSubscriptions } from './observers';

export const { store, persistor } = configureStore();

configureObservers(store.dispatch);

// What waits to be written would be lost when the system ends an app that is out of sight.
appState.onChange((state) => {
  if (state !== 'active') persistor.flush();
});
