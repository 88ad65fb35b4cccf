import { AppState, type AppStateStatus } from 'react-native';
import type { AppStateKit, AppStateName } from './types';

export type * from './types';

/** Other states are reported only while the app starts and is not visible yet. */
const nameOf = (status: AppStateStatus | null): AppStateName =>
  status === 'active' || status === 'background' ? status : 'inactive';

export const appState: AppStateKit = {
  current: () => nameOf(AppState.currentState),
  onChange(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(nameOf(status)));
    return () => subscription.remove();
  },
};
