import { splash } from '@/platform/splash';

export const SplashManager = {
  hide: () => splash.hide(),
  isHidden: () => splash.isHidden(),
  /** Returns the way to stop listening. */
  addListener: (_event: 'onSplashEnded', listener: () => void) => splash.onEnded(listener),
};
