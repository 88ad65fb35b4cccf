/*
 * Shows a caption and the current value above its slider, and holds that value as state. Each
 * child element is cloned with the value, the marks and a change handler, so a slide updates the
 * state, which flows back into both the heading and the slider. Children that are not elements,
 * such as plain text, are left out.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useState,
} from 'react';
import { View } from 'react-native';
import { Box, type BoxProps } from '../../kit/core';
import { Text } from '../Text';
import { kitTokens, themeColors } from '../theme';
import { listOf, type SliderValue } from './Control';
import { DEFAULT_SLIDER_VALUE, TRACK_RIGHT_PADDING } from './constants';

type SliderContainerProps = Pick<
  BoxProps,
  | 'accessible'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityValue'
  | 'accessibilityState'
  | 'style'
  | 'testID'
> & {
  caption?: string;
  sliderValue?: SliderValue;
  trackMarks?: readonly number[];
  children?: ReactNode;
};

/** What the container passes to its slider. */
type Handed = {
  value?: SliderValue;
  trackMarks?: readonly number[];
  renderTrackMarkComponent?: (index: number) => ReactNode;
  onValueChange?: (value: SliderValue) => void;
};

/**
 * A mark has no content: its border alone makes a square twice `TRACK_RIGHT_PADDING` wide, and the
 * negative `left` shifts it by half that padding.
 */
function TrackMark({ ahead }: { ahead: boolean }) {
  return (
    <View
      testID={ahead ? 'active-mark' : 'inactive-mark'}
      style={{
        left: -TRACK_RIGHT_PADDING / 2,
        borderWidth: TRACK_RIGHT_PADDING,
        borderRadius: kitTokens.radii.small,
        borderColor: ahead ? themeColors.light : kitTokens.colors.primary,
      }}
    />
  );
}

export function SliderContainer({
  caption,
  children,
  sliderValue = DEFAULT_SLIDER_VALUE,
  trackMarks,
  testID = 'slider-container',
  ...others
}: SliderContainerProps): ReactElement {
  // `sliderValue` is just the starting value; after the first render the state changes through the
  // child's reports alone.
  const [value, setValue] = useState(sliderValue);
  const [current = 0, ...further] = listOf(value);
  // Marks are coloured against one value, so a range gets no mark renderer. With marks [2, 5] and
  // a value of 3, the mark at 2 is passed and the mark at 5 is ahead; a mark equal to the value
  // counts as passed.
  const hasMarks = Boolean(trackMarks?.length) && further.length === 0;

  return (
    <Box testID={testID} {...others}>
      <View style={{ alignItems: 'center' }}>
        <Text variant="caption" color="text.secondary">
          {caption}
        </Text>
        <Text variant="h5">{listOf(value).join(' - ')}</Text>
      </View>
      {Children.toArray(children)
        .filter((child) => isValidElement<Handed>(child))
        .map((child) =>
          cloneElement(child, {
            value,
            trackMarks,
            renderTrackMarkComponent: hasMarks
              ? (index) => <TrackMark ahead={(trackMarks?.[index] ?? 0) > current} />
              : undefined,
            // This handler replaces the child's own one in the clone, so the original has to be
            // called from here.
            onValueChange: (next) => {
              setValue(next);
              child.props.onValueChange?.(next);
            },
          }),
        )}
    </Box>
  );
}

SliderContainer.displayName = 'Slider.Container';
