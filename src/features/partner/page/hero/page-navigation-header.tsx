/*
 * Chooses the layer that carries the page's navigation bar. Without the featured gallery it hands
 * over to the general gradient header. With it, the bar floats over the photos, and its ground and
 * shadow fade in with the scroll offset.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContainerShadow, GradientHeader, mapRange, Shadow } from '@/components/headers';
import { type LiveValue, LiveView } from '@/platform/live-values';
import type { Range } from './use-featured-gallery';

interface HeaderProps {
  scrollYSharedValue: LiveValue<number>;
  children: ReactElement;
}

function FeaturedGalleryHeader({
  scrollYSharedValue,
  inputRange,
  children,
}: HeaderProps & { inputRange: Range }) {
  // Used for both ground and shadow, so that they appear together. It must remain a worklet, since
  // it is evaluated for the live scroll value.
  const fadeIn = (offset: number | undefined) => {
    'worklet';
    return { opacity: mapRange(offset ?? 0, inputRange, [0, 1]) };
  };
  // The ground is a separate view behind the children, so its opacity does not affect title and
  // icons.
  return (
    <View style={styles.layer}>
      <LiveView
        follows={scrollYSharedValue}
        styleAt={fadeIn}
        style={[StyleSheet.absoluteFill, styles.ground]}
        testID="featured-gallery-header"
      />
      {children}
      <ContainerShadow follows={scrollYSharedValue} styleAt={fadeIn}>
        <Shadow />
      </ContainerShadow>
    </View>
  );
}

export function PageNavigationHeader({
  isFeaturedGalleryEnabled = false,
  scrollYSharedValue,
  bgInputRange,
  children,
}: HeaderProps & { isFeaturedGalleryEnabled?: boolean; bgInputRange: Range }) {
  // The range has no effect in this branch.
  if (!isFeaturedGalleryEnabled) {
    return <GradientHeader scrollYSharedValue={scrollYSharedValue} headerComponent={children} />;
  }
  return (
    <FeaturedGalleryHeader scrollYSharedValue={scrollYSharedValue} inputRange={bgInputRange}>
      {children}
    </FeaturedGalleryHeader>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 },
  ground: { backgroundColor: 'rgba(250, 249, 245, 1)' },
});
