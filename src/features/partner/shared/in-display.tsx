/*
 * Sends a tracking event when a wrapped view comes completely into the window. The provider hands
 * down the page's scroll value, and each wrapper measures its view in a reaction to it.
 */
import { createContext, type ReactNode, use } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import Animated, {
  measure,
  useAnimatedReaction,
  useAnimatedRef,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { LiveValue } from '@/platform/live-values';
import { type TrackingRef, trackRecord } from '../tracking';

interface InDisplay {
  scrollYSharedValue?: LiveValue<number>;
}

const InDisplayContext = createContext<InDisplay>({});

export const useInDisplayContext = () => use(InDisplayContext);

export function InDisplayProvider({
  scrollYSharedValue,
  children,
}: InDisplay & { children: ReactNode }) {
  return <InDisplayContext value={{ scrollYSharedValue }}>{children}</InDisplayContext>;
}

/**
 * In a window 844 high, a view at pageY 800 with a height of 100 ends at 900 and does not count
 * yet.
 */
function useTrackInDisplay(event: string, eventDataRef: TrackingRef) {
  const { scrollYSharedValue } = useInDisplayContext();
  const { width, height } = useWindowDimensions();
  const viewRef = useAnimatedRef<Animated.View>();
  const isLaidOut = useSharedValue(false);
  const send = () => trackRecord(event, eventDataRef);

  useAnimatedReaction(
    () => {
      // Reading the offset makes the reaction run again on scrolling. Without a provider it is -1,
      // so nothing is measured or sent.
      const offset = scrollYSharedValue?.get() ?? -1;
      const frame = isLaidOut.get() && offset >= 0 ? measure(viewRef) : null;
      return (
        frame !== null &&
        frame.pageX >= 0 &&
        frame.pageY >= 0 &&
        frame.pageX + frame.width <= width &&
        frame.pageY + frame.height <= height
      );
    },
    (isInDisplay, wasInDisplay) => {
      // Sends on the change to visible alone, not on each scroll step. The reaction runs on the UI
      // thread, so the call is scheduled on the React Native one.
      if (isInDisplay && !wasInDisplay) scheduleOnRN(send);
    },
  );

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A covered page has no size in a browser, and its position reads 0.
    if (layout.height > 0) isLaidOut.set(true);
  }

  return [viewRef, onLayout] as const;
}

interface TrackInDisplayProps {
  event: string;
  eventDataRef: TrackingRef;
  children: ReactNode;
}

/** Sends the event each time its content is completely visible. */
export function TrackInDisplay({ event, eventDataRef, children }: TrackInDisplayProps) {
  const [viewRef, onLayout] = useTrackInDisplay(event, eventDataRef);
  return (
    <Animated.View ref={viewRef} collapsable={false} onLayout={onLayout}>
      {children}
    </Animated.View>
  );
}
