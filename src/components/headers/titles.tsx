/*
 * Places two titles in the middle of a header and cross-fades them. Both styles come from the same
 * offset and range, so one gains opacity as the other loses it. Heights go up through `onHeight`,
 * and the parent may answer with a longer range.
 */
import type { ReactElement } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { Box, type Color, Text } from '@/design-system/kit';
import { type LiveValue, LiveView } from '@/platform/live-values';
import { fixedTitleStyle, titleStyle } from './scroll-styles';

interface TitlesProps {
  title?: string;
  titleAccessibilityLabel?: string;
  titleVariant?: Color;
  numberOfLines: number;
  fixedHeaderTitle?: ReactElement;
  follows?: LiveValue<number>;
  range: readonly [number, number];
  accessible: boolean;
  onHeight: (height: number) => void;
}

/**
 * The title that fades in with scrolling, over the one that shows at the top of the page. Where there
 * are both, the page has a heading of its own, and screen readers leave the faded one out.
 */
export function Titles({
  title,
  titleAccessibilityLabel,
  titleVariant,
  numberOfLines,
  fixedHeaderTitle,
  follows,
  range,
  accessible,
  onHeight,
}: TitlesProps) {
  // Both titles report here, so where both are shown the parent keeps the height that was laid out
  // last.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => onHeight(nativeEvent.layout.height);
  // With reduced motion the title still fades but no longer slides.
  const isStill = useAccessibility(accessibilityKinds.reduceMotion);
  // An empty string counts as no title, and the fixed one then stays opaque at any offset.
  const hasTitle = Boolean(title);
  // Both conditions matter: without a scroll value the title does not count as a repetition, so it
  // keeps its `header` role and stays open to screen readers.
  const isRepeated = follows !== undefined && fixedHeaderTitle !== undefined;

  // The title that fades in is placed absolutely, so it takes no room and lies over the fixed one.
  // The box itself is no accessibility element.
  return (
    <Box
      flex={1}
      ph="xsmall"
      alignItems="center"
      justifyContent="center"
      accessible={false}
      importantForAccessibility="no"
    >
      {title ? (
        <LiveView
          follows={follows}
          styleAt={(offset) => {
            'worklet';
            // The worklet captures `range` and `isStill`, and an undefined offset gives a title
            // that is fully visible.
            return titleStyle(offset, range, isStill);
          }}
          style={{ position: 'absolute' }}
          aria-hidden={isRepeated}
          onLayout={measure}
        >
          <Text.Body2
            bold
            accessibilityRole={isRepeated ? undefined : 'header'}
            accessibilityLabel={titleAccessibilityLabel}
            color={titleVariant}
            ellipsizeMode="tail"
            mh="large"
            numberOfLines={numberOfLines}
          >
            {title}
          </Text.Body2>
        </LiveView>
      ) : null}
      {fixedHeaderTitle && (
        <LiveView
          follows={follows}
          styleAt={(offset) => {
            'worklet';
            // Halfway through `range` both titles have an opacity of 0.5.
            return fixedTitleStyle(offset, range, hasTitle);
          }}
          accessible={accessible}
          importantForAccessibility="yes"
          onLayout={measure}
        >
          {fixedHeaderTitle}
        </LiveView>
      )}
    </Box>
  );
}
