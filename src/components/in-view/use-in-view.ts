import { type RefObject, useRef } from 'react';
import { Dimensions, type View } from 'react-native';
import { type LiveValue, useLiveReaction, useLiveValue } from '@/platform/live-values';

/** The view is measured again after this many points of scrolling. */
const STEP = 24;

/**
 * Calls back once, when the page has scrolled and the view with the returned reference is on
 * screen.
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
      // Once the view was seen, the value stays 0 and the script thread gets no more calls.
      return isSeen.get() ? 0 : Math.ceil(now / STEP);
    },
    (step) => step !== 0 && look(),
  );
  return [view];
}
