import { useState } from 'react';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Orientation } from '@/platform/orientation';
import { useDeviceOrientation } from './use-device-orientation';

type Remembered = Readonly<Record<Orientation, EdgeInsets>>;

const countSides = ({ top, right, bottom, left }: EdgeInsets) =>
  [top, right, bottom, left].filter((side) => side !== 0).length;

/**
 * Remembers the insets of a landscape side once they differ from those of the portrait position:
 * the first that are reported after a turn are still the old ones.
 */
export function learnInsets(
  known: Remembered,
  orientation: Orientation,
  current: EdgeInsets,
): Remembered {
  const first = known.PORTRAIT;
  const isLearned = orientation === 'PORTRAIT' || known[orientation] !== first;
  if (isLearned || countSides(current) <= countSides(first)) return known;
  return { ...known, [orientation]: current };
}

/** Safe-area insets that don't change while a full-screen gallery is turned. */
export function useCustomSafeAreaInsets(): { insets: EdgeInsets } {
  const current = useSafeAreaInsets();
  const { currentOrientation } = useDeviceOrientation();
  const [known, setKnown] = useState<Remembered>({
    PORTRAIT: current,
    'LANDSCAPE-LEFT': current,
    'LANDSCAPE-RIGHT': current,
  });
  const learned = learnInsets(known, currentOrientation, current);
  if (learned !== known) setKnown(learned);
  return { insets: learned[currentOrientation] };
}
