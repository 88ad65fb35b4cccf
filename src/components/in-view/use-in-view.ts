import { type RefObject, useRef } from 'react';
import { Dimensions, type View } from 'react-native';
import { type LiveValue, useLiveReaction, useLiveValue } from '@/platform/live-values';

/** Looking more often than after so many points of scrolling would tell nothing new. */
const STEP = 24;

/**
 * Calls back once, as soon as the page scrolls and the view that holds the reference is in sight.
 * Once, because the answer is counted: a section that was looked at stays looked at.
 */
export function useInView(
  offset: LiveValue<number>,
  onInView: () => void,
): readonly [RefObject<View | null>] {
  const view = useRef<View>(null);
  const isSeen = useLiveValue(false);

  const look = () => {
    view.current?.measureInWindow((_x, y, _width, height) => {
      if (isSeen.get() || y + height <= 0 || y >= Dimensions.get('window').height) return;
      isSeen.set(true);
      onInView();
    });
  };

  useLiveReaction(
    offset,
    (now) => {
      'worklet';
      // From then on the script thread hears no more of the scrolling.
      return isSeen.get() ? 0 : Math.ceil(now / STEP);
    },
    (step) => step !== 0 && look(),
  );
  return [view];
}
