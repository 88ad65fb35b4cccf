import type { AppStateKit, AppStateName } from './types';

export type * from './types';

const current = (): AppStateName =>
  document.visibilityState === 'visible' ? 'active' : 'background';

export const appState: AppStateKit = {
  current,
  onChange(listener) {
    const report = () => listener(current());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
};
