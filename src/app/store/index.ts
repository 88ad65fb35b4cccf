import { appState } from '@/platform/app-state';
import { configureStore } from './configure-store';
import { configureObservers, removeRegisteredSubscriptions } from './observers';

export { removeRegisteredSubscriptions };

export const { store, persistor } = configureStore();

/**
 * Registers the observers anew: Android may replace the app's window while the script keeps
 * running.
 */
export function renewSubscriptions() {
  removeRegisteredSubscriptions();
  configureObservers(store.dispatch);
}

configureObservers(store.dispatch);

// State that waits to be written would be lost if the system ends the app in the background.
appState.onChange((state) => {
  if (state !== 'active') persistor.flush();
});
