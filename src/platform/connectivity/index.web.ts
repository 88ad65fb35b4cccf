import type { Connectivity, ConnectivityState } from './types';

export type * from './types';

/** A browser tells whether there is a network, not which one. */
const current = (): ConnectivityState => ({
  type: navigator.onLine ? 'other' : 'none',
  isInternetReachable: navigator.onLine,
});

export const connectivity: Connectivity = {
  fetch: async () => current(),
  subscribe(listener) {
    const report = () => listener(current());
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    queueMicrotask(report);
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
