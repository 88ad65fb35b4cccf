import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { createSplash } from './state';
import type { Splash } from './types';

export type * from './types';

// Without this the system takes the splash away with the first frame, which draws nothing yet.
void preventAutoHideAsync();

export const splash: Splash = createSplash(hideAsync);
