import type { AppStore } from './types';

type Store = Pick<AppStore, 'getState' | 'dispatch' | 'subscribe'>;

let current = (): Store => {
  throw new Error('The store was used before the start of the app provided it');
};

/**
 * Called by `src/app/store`, which creates the store: this package can't import every feature's
 * slice.
 */
export function provideStore(get: () => Store) {
  current = get;
}

/** The app's store, for code that runs outside the provider tree. */
export const store: Store = {
  getState: () => current().getState(),
  subscribe: (listener) => current().subscribe(listener),
  get dispatch() {
    return current().dispatch;
  },
};
