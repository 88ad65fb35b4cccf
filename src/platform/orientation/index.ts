import * as kit from 'expo-screen-orientation';
import { os } from '../os';
import type { Orientation, OrientationKit } from './types';

export type * from './types';

/**
 * Android's constant for the orientation of the activity behind the app
 * (`SCREEN_ORIENTATION_BEHIND`).
 */
const asBehind = 3;

const names: Partial<Record<kit.Orientation, Orientation>> = {
  [kit.Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [kit.Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

const nameOf = (orientation: kit.Orientation): Orientation => names[orientation] ?? 'PORTRAIT';

export const orientation: OrientationKit = {
  lock: () =>
    os === 'android'
      ? kit.lockPlatformAsync({ screenOrientationConstantAndroid: asBehind })
      : kit.lockAsync(kit.OrientationLock.PORTRAIT_UP),
  unlock: () => kit.lockAsync(kit.OrientationLock.DEFAULT),
  get: async () => nameOf(await kit.getOrientationAsync()),
  onChange(listener) {
    const subscription = kit.addOrientationChangeListener(({ orientationInfo }) =>
      listener(nameOf(orientationInfo.orientation)),
    );
    return () => subscription.remove();
  },
};
