import { loadAsync } from 'expo-font';
import { os } from '../os';
import type { Fonts } from './types';

export type * from './types';

export const fontFamily: Fonts['fontFamily'] = (name) => name;

/**
 * The faces are built into the phone app (embedded.json is what the font plugin is given). Android
 * carries the older family names in that list; iOS knows a file only by its own name, so there the
 * older names are given to it here.
 */
export const loadFonts: Fonts['loadFonts'] = () => {
  if (os !== 'ios') return;
  loadAsync({
    'NaN Holo Condensed': require('@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf'),
    'Open Sans': require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  }).catch(() => {
    // The system's own face stands in.
  });
};
