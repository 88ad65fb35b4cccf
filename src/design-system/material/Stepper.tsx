/*
 * Shows progress through a list of steps as a bar with a dot and a label for each step. The bar
 * and the dots are separate layers that get the same items and index, so they have to agree on
 * where each step lies. The dots come second and are drawn over the bar.
 */
import type { ComponentPropsWithRef, ReactElement } from 'react';
import type { View } from 'react-native';
import { Box } from '../kit/core';
import { Text } from './Text';
import { kitTokens, useTheme } from './theme';

const { radii, spacing } = kitTokens;

const WIDGET_EMPTY_PERCENT = 0;
const WIDGET_FULL_PERCENT = 100;

/**
 * `activeIndex` counts from zero. The ids serve as React keys and must differ.
 */
type Steps = { items: readonly { id: string | number; text: string }[]; activeIndex: number };

type StepperProps = Steps &
  Pick<
    ComponentPropsWithRef<typeof View>,
    | 'accessible'
    | 'accessibilityHint'
    | 'accessibilityLabel'
    | 'accessibilityRole'
    | 'accessibilityState'
    | 'accessibilityValue'
    | 'ref'
  >;

/**
 * Divides by the gaps between the dots, not by the dots: index 1 of 3 gives 50. With a single
 * item, index 0 would be 0 / 0, which is NaN.
 */
export function getWidthValue(activeIndex: number, count: number): number {
  return (activeIndex / (count - 1)) * WIDGET_FULL_PERCENT;
}

export function Line({ items, activeIndex }: Steps): ReactElement {
  const { colors } = useTheme();
  // The first step is answered without the division, so a single item gives 0 and not NaN. An
  // index past the end is capped: 3 of 3 items would give 150 and becomes 100.
  const filled =
    activeIndex === 0
      ? WIDGET_EMPTY_PERCENT
      : Math.min(getWidthValue(activeIndex, items.length), WIDGET_FULL_PERCENT);
  // Both bars are absolute, so they overlap and add no height; the dots are laid out from the top
  // of the line.
  const line = { position: 'absolute', top: 0, left: 0, height: 4 } as const;
  return (
    <Box width="100%">
      <Box {...line} width="100%" bg={colors.elements.backgroundAndDisabled} />
      <Box {...line} testID="stepper-fill" width={`${filled}%`} bg={colors.text.primary} />
    </Box>
  );
}

export function Steps({ items, activeIndex }: Steps): ReactElement {
  const { colors } = useTheme();
  return (
    <Box width="100%" flexDirection="row" justifyContent="space-between" accessible={false}>
      {items.map(({ id, text }, index) => {
        // Steps already passed count as active too: index 1 marks the first two.
        const isActive = index <= activeIndex;
        // The negative margin lifts the dot towards the line. `left` shifts the label without
        // moving the dot. Both are negated numbers, as a token name cannot take a minus sign.
        return (
          <Box key={id} width="small" mt={-spacing.xsmall}>
            <Box
              width="small"
              height="small"
              mt="xxsmall"
              bRadius={radii.regular}
              bg={isActive ? colors.text.primary : colors.elements.backgroundAndDisabled}
            />
            <Box width="xhuge" left={-spacing.xxlarge} alignItems="center">
              <Text
                variant="body2"
                bold
                color={isActive ? 'text.primary' : 'text.secondary'}
                textAlign="center"
                numberOfLines={1}
              >
                {text}
              </Text>
            </Box>
          </Box>
        );
      })}
    </Box>
  );
}

/** Dots with their labels on a line that fills up to the present step. */
export function Stepper({ items, activeIndex, ...others }: StepperProps): ReactElement {
  // The width and padding follow `others` and so cannot be replaced. The side padding leaves room
  // for the first label, which starts to the left of its dot.
  return (
    <Box {...others} width="100%" ph="xxlarge" pv="xsmall">
      <Line items={items} activeIndex={activeIndex} />
      <Steps items={items} activeIndex={activeIndex} />
    </Box>
  );
}

Stepper.displayName = 'Stepper';

export default Stepper;
