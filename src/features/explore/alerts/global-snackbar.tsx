/*
 * Slides a banner up from the bottom while the store holds a visible snackbar, and takes it away
 * after a delay or a downward swipe. The timer, the gesture and the style share one offset.
 * Closing animates that offset first and changes the store only at the end, because hiding the
 * snackbar in the store unmounts the banner at once.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { defaultTokens } from '@/design-system/assets';
import { Banner } from '@/design-system/kit';
import { useAppDispatch, useAppSelector } from '@/store';
import { hideSnackbar, type SnackbarState, selectExploreSnackbar } from '../state/small-slices';

/**
 * Positive offsets point downwards, so 200 moves the banner below its resting place at 0.
 */
const HIDDEN_OFFSET = 200;
const SLIDE_MS = 500;
const SWIPE_THRESHOLD = 16;
const AUTO_HIDE_MS = 8000;
/** Dragged upwards, the bar moves only by this share of the finger's movement. */
const RESISTANCE = 0.1;

function SlidingBanner({ snackbar }: { snackbar: SnackbarState }) {
  const { icon, message, actionLabel, onAction } = snackbar;
  const dispatch = useAppDispatch();
  const offset = useSharedValue(HIDDEN_OFFSET);
  // Where the finger touched the bar. The library measures from where it recognised the gesture,
  // which on a busy screen may be close to its end.
  const touchedAt = useSharedValue(0);

  const hide = () => {
    dispatch(hideSnackbar());
  };
  const close = () => {
    offset.set(
      withTiming(HIDDEN_OFFSET, { duration: SLIDE_MS }, (isFinished) => {
        'worklet';
        // An animation that is interrupted, for example by a new drag, ends with isFinished false
        // and leaves the snackbar visible. The callback runs on the UI thread, so the dispatch has
        // to be scheduled on the JavaScript thread.
        if (isFinished) scheduleOnRN(hide);
      }),
    );
  };
  // close is created anew in each render. As an effect event it stays out of the dependencies, so
  // a render doesn't restart the 8 seconds.
  const closeLater = useEffectEvent(close);
  useEffect(() => {
    offset.set(withTiming(0, { duration: SLIDE_MS }));
    const timer = setTimeout(() => closeLater(), AUTO_HIDE_MS);
    return () => clearTimeout(timer);
  }, [offset]);

  const pan = Gesture.Pan()
    .withTestId('pan-gesture')
    .onBegin(({ absoluteY }) => touchedAt.set(absoluteY))
    .onUpdate(({ translationY }) => {
      // Dragged down by 50, the banner follows by 50; dragged up by 50, it moves by only 5.
      offset.set(translationY > 0 ? translationY : translationY * RESISTANCE);
    })
    .onEnd(({ absoluteY }) => {
      // Touched at 700 and released at 720, the banner closes, since 20 exceeds 16. Released at
      // 716 it slides back to 0.
      if (absoluteY - touchedAt.get() > SWIPE_THRESHOLD) scheduleOnRN(close);
      else offset.set(withTiming(0));
    });
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <GestureDetector gesture={pan}>
      <Animated.View testID="pan-gesture" style={[styles.frame, slide]}>
        <Banner
          role="alert"
          variant="success"
          elevation={15}
          icon={icon}
          message={message}
          primaryButton={
            actionLabel ? { label: actionLabel, action: () => onAction?.() } : undefined
          }
        />
      </Animated.View>
    </GestureDetector>
  );
}

/** Shows the messages that Explore's components pass to `showSnackbar`. */
export function GlobalSnackbar() {
  const snackbar = useAppSelector(selectExploreSnackbar);
  return snackbar.visible ? <SlidingBanner snackbar={snackbar} /> : null;
}

const { medium, large } = defaultTokens.spacing;
const styles = StyleSheet.create({
  frame: { position: 'absolute', left: medium, right: medium, bottom: large },
});
