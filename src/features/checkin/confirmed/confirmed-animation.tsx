/*
 * Covers the screen with a seal that turns, fades in and then grows, once a check-in is confirmed.
 * `ConfirmedAnimation` decides whether to show it, and `Seal` drives all its motion from one
 * animated value. When the sequence ends, `Seal` calls back and `ConfirmedAnimation` removes it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import { Icon } from '@/design-system/kit';
import { nativeDriver } from '@/platform/motion';
import { useCheckIn } from '../state/context';

const MARK = 48;
const GROWN_MARK = 6878;
const PETAL = 38;

/** The seal's animation: from 0 to 1 it turns and appears, from 1 to 2 it grows over the screen. */
function Seal({ onFinished }: { onFinished(): void }) {
  // Held in state so that renders keep the same value; a new one would restart the effect below.
  const [progress] = useState(() => new Animated.Value(0));
  // The parent passes a new function on each render. As an effect event it stays out of the
  // dependencies, so a render can't restart the animation.
  const finish = useEffectEvent(onFinished);

  useEffect(() => {
    const to = (toValue: number, duration: number, easing: (share: number) => number) =>
      Animated.timing(progress, { toValue, duration, easing, useNativeDriver: nativeDriver });
    const run = Animated.sequence([
      to(1, 800, Easing.bezier(0, 0, 0.58, 1)),
      to(2, 1500, Easing.bezier(0.65, 0, 0.35, 0)),
    ]);
    run.start(() => finish());
    return () => run.stop();
  }, [progress]);

  // Halfway through the first step, at 0.5, opacity is 0.5, the angle 225 degrees and the scale
  // still 1.
  const along = (outputRange: number[] | string[]) =>
    progress.interpolate({ inputRange: [0, 1, 2], outputRange });
  const opacity = along([0, 1, 1]);
  const rotate = along(['180deg', '270deg', '360deg']);
  // Ends at 6878 / 48, about 143 times the size. Only the petals get this scale; the check mark
  // shares nothing but the opacity.
  const scale = along([1, 1, GROWN_MARK / MARK]);

  return (
    <View
      aria-hidden
      testID="check-in-confirmed-animation"
      style={[StyleSheet.absoluteFill, styles.ground]}
    >
      <Animated.View style={[styles.mark, { opacity, transform: [{ rotate }, { scale }] }]}>
        <View style={styles.petal} />
        <View style={[styles.petal, styles.turned]} />
      </Animated.View>
      <Animated.View style={[styles.mark, { opacity }]}>
        <Icon as={icons.Check} size="large" fill="white" />
      </Animated.View>
    </View>
  );
}

/** Plays once over the whole screen before the confirmed ticket shows. */
export function ConfirmedAnimation() {
  const { state } = useCheckIn().screenState;
  const wantsLessMotion = useAccessibility(accessibilityKinds.reduceMotion);
  const [hasPlayed, setPlayed] = useState(false);
  if (state !== 'CONFIRMED' || hasPlayed || wantsLessMotion) return null;
  return <Seal onFinished={() => setPlayed(true)} />;
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  ground: { ...centred, overflow: 'hidden', backgroundColor: '#FBF8EC' },
  mark: { ...centred, position: 'absolute', width: MARK, height: MARK },
  petal: {
    position: 'absolute',
    width: PETAL,
    height: PETAL,
    borderRadius: 8,
    backgroundColor: '#D8385E',
  },
  turned: { transform: [{ rotate: '45deg' }] },
});
