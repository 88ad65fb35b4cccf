/*
 * Lays a gradient behind a header and lets it follow the scroll of the page. `GradientHeader`
 * picks one of three variants by the offset it gets: a live value, an animated value of the
 * framework, or none. The two that scroll stack a gradient, a coloured ground and the header
 * itself, in that order. They measure the header to give the ground its height, and the ground and
 * the header's shadow change together.
 */
import { type ReactElement, useState } from 'react';
import { Animated, type LayoutChangeEvent, StatusBar, View } from 'react-native';
import { useNivra } from '@/design-system/kit';
import { type LiveValue, LiveView } from '@/platform/live-values';
import {
  ComponentContainer,
  ContainerShadow,
  Gradient,
  LegacyContainerShadow,
  Shadow,
  styles,
} from './gradient-parts';
import { GRADIENT_HEIGHT, gradientStyle, layerStyle, SCROLL_HEIGHT } from './scroll-styles';

/**
 * On Android the page is drawn under the status bar, so that the gradient can reach the upper
 * edge. Each variant renders this itself.
 */
const LightStatusBar = () => (
  <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
);

/**
 * The coloured ground is a sibling of the header's container and not its parent, so it can't take
 * its height from there. The height is 0 until the first layout and follows later changes of the
 * header.
 */
function useMeasuredHeight() {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return [height, measure] as const;
}

/**
 * The type of the offset is left open because the two scrolling variants take different ones.
 */
interface VariantProps<Offset> {
  headerComponent: ReactElement;
  offset: Offset;
}

/**
 * Gives `layerStyle` to both the ground and the shadow, so that they follow the offset alike.
 */
function SharedValueGradientHeader({ headerComponent, offset }: VariantProps<LiveValue<number>>) {
  const { colors } = useNivra();
  const [height, measure] = useMeasuredHeight();

  return (
    <>
      <LightStatusBar />
      <LiveView follows={offset} styleAt={gradientStyle} style={styles.backdrop}>
        <Gradient height={GRADIENT_HEIGHT} />
      </LiveView>
      <LiveView
        follows={offset}
        styleAt={layerStyle}
        style={[styles.backdrop, { height, backgroundColor: colors.clear }]}
        testID="gradient-header-color-gradient"
      />
      <ComponentContainer onLayout={measure} testID="gradient-header-component-container">
        {headerComponent}
        <ContainerShadow follows={offset} styleAt={layerStyle}>
          <Shadow />
        </ContainerShadow>
      </ComponentContainer>
    </>
  );
}

/** For pages that still scroll with the framework's own animated value. */
function LegacyGradientHeader({ headerComponent, offset }: VariantProps<Animated.Value>) {
  const { colors } = useNivra();
  const [height, measure] = useMeasuredHeight();
  // The gradient moves up by as much as the page has scrolled, until it has moved by its whole
  // height. The clamp also keeps it in place when the page is pulled down past its top and the
  // offset is negative.
  const translateY = offset.interpolate({
    inputRange: [0, GRADIENT_HEIGHT],
    outputRange: [0, -GRADIENT_HEIGHT],
    extrapolate: 'clamp',
  });
  // Ground and shadow are invisible at 0, half visible at half of `SCROLL_HEIGHT` and full from
  // there on up to any offset beyond it.
  const opacity = offset.interpolate({
    inputRange: [0, SCROLL_HEIGHT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <>
      <LightStatusBar />
      <Animated.View style={[styles.backdrop, { transform: [{ translateY }] }]}>
        <Gradient height={GRADIENT_HEIGHT} />
      </Animated.View>
      <Animated.View
        style={[styles.backdrop, { height, opacity, backgroundColor: colors.clear }]}
        testID="legacy-gradient-header-color-gradient"
      />
      <ComponentContainer onLayout={measure} testID="legacy-gradient-header-component-container">
        {headerComponent}
        <LegacyContainerShadow style={{ opacity }}>
          <Shadow />
        </LegacyContainerShadow>
      </ComponentContainer>
    </>
  );
}

/**
 * Has no offset to follow, so the gradient stays in place, nothing is measured and there is no
 * shadow. Its test IDs are those of the variant with a live value.
 */
function StaticGradientHeader({ headerComponent }: { headerComponent: ReactElement }) {
  return (
    <>
      <LightStatusBar />
      <View style={styles.backdrop}>
        <Gradient height={GRADIENT_HEIGHT} />
      </View>
      <View style={styles.backdrop} testID="gradient-header-color-gradient" />
      <ComponentContainer testID="gradient-header-component-container">
        {headerComponent}
      </ComponentContainer>
    </>
  );
}

interface GradientHeaderProps {
  headerComponent: ReactElement;
  scrollYSharedValue?: LiveValue<number>;
  scrollY?: Animated.Value;
}

/** A warm ground behind a header, which the page takes along as it scrolls. */
export function GradientHeader({
  headerComponent,
  scrollYSharedValue,
  scrollY,
}: GradientHeaderProps) {
  // The live value wins if both are given. What counts is that the object is there, not its
  // number, so an offset of 0 still gets a scrolling variant. A page should keep to one kind:
  // another variant is another component, so React would mount the header anew and its state would
  // be lost.
  if (scrollYSharedValue)
    return (
      <SharedValueGradientHeader headerComponent={headerComponent} offset={scrollYSharedValue} />
    );
  if (scrollY) return <LegacyGradientHeader headerComponent={headerComponent} offset={scrollY} />;
  return <StaticGradientHeader headerComponent={headerComponent} />;
}
