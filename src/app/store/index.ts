import { appState } from '@/platform/app-state';
import { configureStore } from './configure-store';
import { configureObservers, removeRegisteredSubscriptions } from './observers';

export { removeRegisteredSubscriptions };

export const { store, persistor } = configureStore();

/** Android may end the app's window and open a new one while the script, and this store, live on. */
export function renewSubscriptions() {
  removeRegisteredSubscriptions();
  configureObservers(store.dispatch);
}

configureObservers(store.dispatch);

// What waits to be written would be lost when the system ends an app that is out of sight.
appState.onChange((state) => {
  if (state !== 'active') persistor.flush();
});
