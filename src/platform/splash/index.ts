import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { createSplash } from './state';
import type { Splash } from './types';

export type * from './types';

// Keeps the splash: by default the system removes it with the first frame, which is still empty.
void preventAutoHideAsync();

export const splash: Splash = createSplash(hideAsync);
