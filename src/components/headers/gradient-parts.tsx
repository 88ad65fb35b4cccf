/*
 * Draws the pieces that headers are built from: a page gradient, a short shadow strip, and
 * absolutely placed containers that hang below a header. The two shadow containers share one style
 * and differ in what can drive them, a live value or React Native's own `Animated`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { Box, type BoxProps } from '@/design-system/kit';
import { LiveView, type LiveViewProps } from '@/platform/live-values';

/** The coloured gradient at the top of a page. */
export const Gradient = ({ height }: { height: number }) => (
  <LinearGradient
    colors={['rgba(244, 237, 225, 1)', 'rgba(255, 255, 255, 1)']}
    style={{ height }}
  />
);

/**
 * The dark tone has faded out at 0.64 of the 8 points, about 5.1; the rest of the strip is
 * transparent.
 */
export const Shadow = () => (
  <LinearGradient
    colors={['rgba(29, 29, 31, 0.08)', 'rgba(29, 29, 31, 0)', 'rgba(29, 29, 31, 0)']}
    locations={[0, 0.64, 1]}
    style={styles.shadow}
  />
);

/** A shadow below the header that contains it; the caller sets its opacity. */
export const ContainerShadow = ({ style, ...others }: LiveViewProps<number>) => (
  <LiveView {...others} style={[styles.shadowContainer, style]} />
);

export const LegacyContainerShadow = ({ style, ...others }: Animated.AnimatedProps<BoxProps>) => (
  <Animated.View {...others} style={[styles.shadowContainer, style]} />
);

/**
 * `zIndex` stands before the spread, so a caller's own `zIndex` replaces the 9.
 */
export const ComponentContainer = (props: BoxProps) => <Box zIndex={9} {...props} />;

/**
 * `bottom: -8` matches the shadow's height of 8, so the strip begins where the header ends. Change
 * the two together.
 */
export const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  shadow: { height: 8, zIndex: 9999 },
  shadowContainer: {
    position: 'absolute',
    bottom: -8,
    left: 0,
    right: 0,
    zIndex: 9,
    pointerEvents: 'none',
  },
});
