/*
 * Follows the device's orientation as state, which is portrait until the platform reports
 * otherwise.
 */
import { useEffect, useState } from 'react';
import { type Orientation, orientation } from '@/platform/orientation';

export function useDeviceOrientation() {
  const [current, setCurrent] = useState<Orientation>('PORTRAIT');

  useEffect(() => {
    let isKnown = false;
    const stop = orientation.onChange((next) => {
      isKnown = true;
      setCurrent(next);
    });
    // The subscription comes first so that no turn is missed, and an answer that arrives after a
    // reported change is dropped as older.
    orientation.get().then(
      (first) => isKnown || setCurrent(first),
      () => {},
    );
    return stop;
  }, []);

  return {
    currentOrientation: current,
    isLandscapeOrientation: (type?: Orientation) =>
      type ? current === type : current.startsWith('LANDSCAPE'),
    isPortraitOrientation: () => current === 'PORTRAIT',
  };
}
