import type { Orientation, OrientationKit } from './types';

export type * from './types';

const phoneInLandscape = '(orientation: landscape) and (pointer: coarse)';

/** A desktop's screen counts as upright, although it is wide. */
function current(): Orientation {
  if (!window.matchMedia(phoneInLandscape).matches) return 'PORTRAIT';
  return window.screen.orientation?.type === 'landscape-secondary'
    ? 'LANDSCAPE-RIGHT'
    : 'LANDSCAPE-LEFT';
}

export const orientation: OrientationKit = {
  /** Does nothing: browsers can lock the orientation only in full screen. */
  lock: async () => {},
  unlock: async () => {},
  get: async () => current(),
  onChange(listener) {
    const query = window.matchMedia(phoneInLandscape);
    const report = () => listener(current());
    query.addEventListener('change', report);
    return () => query.removeEventListener('change', report);
  },
};
