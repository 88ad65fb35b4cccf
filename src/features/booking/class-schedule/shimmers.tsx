/*
 * Draws grey placeholders in the shape of the screen while it loads. ShimmerTop stands in for the
 * filters and the calendar, and ShimmerResultList for the classes. The sizes are fixed in the
 * tables below, and what doesn't fit the screen is cut off by the outer boxes.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, Skeleton, SkeletonGroup, waiting } from '@/design-system/kit';

/**
 * Widths of the pills. They also serve as React keys, so no width may occur twice.
 */
const PILLS = [139, 97, 163, 64, 72];
/**
 * Eight days of 56 take 448 points even without the gaps, so on a narrower screen the last ones
 * are cut off.
 */
const DAYS = [1, 2, 3, 4, 5, 6, 7, 8];
const CLASSES = [1, 2, 3, 4];
/**
 * Width and height of the bars of one class, drawn from top to bottom in the order written here.
 * The heights add up to 88, without gaps and divider.
 */
const BARS = {
  attendance: [123, 16],
  name: [101, 24],
  activity: [82, 12],
  instructor: [134, 12],
  hour: [134, 12],
  spots: [82, 12],
};

const ShimmerHeader = () => (
  <Box pt="xsmall" gap="small">
    <Skeleton height={48} mh="medium" />
    <Box flexDirection="row" gap="xxsmall" pl="medium">
      {PILLS.map((width) => (
        <Skeleton key={width} width={width} height={32} borderRadius="circle" />
      ))}
    </Box>
  </Box>
);

const ShimmerCalendar = () => (
  <Box flexDirection="row" gap="xxsmall" pl="medium" pv="small">
    {DAYS.map((day) => (
      <Skeleton key={day} width={56} height={104} borderRadius={10} />
    ))}
  </Box>
);

export const ShimmerResultList = () => (
  <Box as={SkeletonGroup} {...waiting()} flex={1} ph="medium" overflow="hidden">
    {CLASSES.map((place) => (
      <Box key={place} gap="xxsmall" pt="large">
        {Object.entries(BARS).map(([name, [width, height]]) => (
          <Skeleton key={name} width={width} height={height} borderRadius={4} />
        ))}
        <Skeleton height={0.5} mt="xsmall" borderRadius={4} />
      </Box>
    ))}
  </Box>
);

/** A placeholder for everything above the list. */
export function ShimmerTop() {
  return (
    <Box as={SkeletonGroup} pt={useSafeAreaInsets().top} overflow="hidden">
      <ShimmerHeader />
      <ShimmerCalendar />
    </Box>
  );
}
