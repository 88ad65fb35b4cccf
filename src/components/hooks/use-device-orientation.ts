import { useEffect, useState } from 'react';
import { type Orientation, orientation } from '@/platform/orientation';

function createCell() {
  let current: Orientation = 'PORTRAIT';
  return {
    get: () => current,
    set: (next: Orientation) => {
      current = next;
    },
  };
}

/** A turn alone renders nothing anew: the safe area changes with it, and that does. */
export function useDeviceOrientation() {
  const [cell] = useState(createCell);

  useEffect(() => {
    let isShown = true;
    const stop = orientation.onChange(cell.set);
    orientation.get().then(
      (first) => isShown && cell.set(first),
      () => {},
    );
    return () => {
      isShown = false;
      stop();
    };
  }, [cell]);

  return {
    currentOrientation: cell.get(),
    isLandscapeOrientation: (type?: Orientation) =>
      type ? cell.get() === type : cell.get().startsWith('LANDSCAPE'),
    isPortraitOrientation: () => cell.get() === 'PORTRAIT',
  };
}
