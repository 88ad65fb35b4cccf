/*
 * Builds the loading state of the whole Explore screen from a header and three widget
 * placeholders. It takes no props and reads no state, so it can be drawn before any data is there.
 */
import { SafeAreaView } from '@/components/wrappers';
import { Box, Skeleton, SkeletonGroup, waiting } from '@/design-system/kit';
import { ShimmerWidget } from './shimmer-widget';

/**
 * The names serve as React keys. The widths could not, because the first and the fifth are both
 * 72.
 */
const PILL_WIDTHS = { first: 72, second: 69, third: 126, fourth: 64, fifth: 72 };

function ShimmerHeader() {
  return (
    <Box as={SkeletonGroup} pt="small">
      <Skeleton height={48} mh={20} mb="small" bRadius="circle" />
      <Box flexDirection="row" pl={20} mb="small" gap="xxsmall">
        {Object.entries(PILL_WIDTHS).map(([key, width]) => (
          <Skeleton key={key} width={width} height={32} bRadius="circle" />
        ))}
      </Box>
      <Skeleton height={1} />
      <Skeleton width={126} height={18} mv="xxxsmall" alignSelf="center" />
      <Skeleton height={1} />
    </Box>
  );
}

/** A placeholder for the screen until the member and the filters are loaded. */
export function Shimmer() {
  // The placeholders have fixed heights, so the box cuts off what does not fit on a small screen.
  return (
    <Box flex={1} bg="white" overflow="hidden" testID="home-shimmer" {...waiting()}>
      <SafeAreaView insets={{ top: true }}>
        <ShimmerHeader />
        <ShimmerWidget type="square" hasShimmerMap />
        <ShimmerWidget type="rectangle" />
        <ShimmerWidget type="rectangle" />
      </SafeAreaView>
    </Box>
  );
}
