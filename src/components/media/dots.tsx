/*
 * Turns a position that starts at 0 into a figure and a row of bars, laid over the foot of the
 * photo by the gradient. It keeps no state: whoever draws it passes the new position.
 */
import { useCustomSafeAreaInsets } from '@/components/hooks';
import { Box, Text, useNivra } from '@/design-system/kit';
import { os } from '@/platform/os';
import { GradientContainer } from './gradient-container';

/** Says which of how many photos is shown: in figures, and as one bright bar in a row. */
export function Dots({ length, current }: { length: number; current: number }) {
  const { insets } = useCustomSafeAreaInsets();
  const { spacing } = useNivra();
  // With `||` an inset of 0 also gives way to the normal spacing, so the figure and the bars don't
  // touch the edge on screens without a notch.
  const right = insets.right || spacing.medium;
  // Position 0 of 5 photos reads "1/5".
  const place = `${current + 1}/${length}`;
  // A length of 3 gives [0, 1, 2]. Each number is the key of a bar and is compared with `current`
  // to find the bright one.
  const bars = Array.from({ length }, (_, position) => position);

  return (
    <GradientContainer>
      <Box alignItems="flex-end" pr={right}>
        <Box bg="#2E2E32" bRadius="small" mb="medium" mt="xsmall" pv={1} ph="xxsmall">
          <Text.Caption bold color="white">
            {place}
          </Text.Caption>
        </Box>
      </Box>
      <Box
        aria-hidden
        flexDirection="row"
        justifyContent="flex-end"
        gap="xsmall"
        pb={os === 'ios' ? 'xlarge' : insets.bottom || spacing.medium}
        pl={insets.left || spacing.medium}
        pr={right}
        testID="dots-container"
      >
        {bars.map((position) => (
          <Box
            key={position}
            flex={1}
            height={2}
            bRadius="circle"
            bg={position === current ? 'white' : 'rgba(255, 255, 255, 0.2)'}
            testID="dot-item"
          />
        ))}
      </Box>
    </GradientContainer>
  );
}
