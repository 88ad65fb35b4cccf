/*
 * A scroll view that writes its vertical offset to a shared value and tells when its end is
 * reached. The handler is a worklet on the UI thread, so the offset can drive animations there,
 * while the callback has to be scheduled on the React Native thread.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface ScrollContentProps {
  ref?: Ref<Animated.ScrollView>;
  offset: SharedValue<number>;
  onEndReached?: () => void;
  children: ReactNode;
}

export function ScrollContent({ ref, offset, onEndReached, children }: ScrollContentProps) {
  const follow = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement, contentSize }) => {
    offset.set(contentOffset.y);
    // Rounded, because heights may be fractions of a point while offsets are whole.
    const isAtEnd =
      Math.ceil(layoutMeasurement.height + contentOffset.y) >= Math.floor(contentSize.height);
    // Runs for each scroll event at the end, so the callback must bear repeated calls.
    if (isAtEnd && onEndReached) scheduleOnRN(onEndReached);
  });
  return (
    <Animated.ScrollView
      ref={ref}
      testID="class-slot-details-scroll"
      onScroll={follow}
      scrollEventThrottle={16}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {children}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
