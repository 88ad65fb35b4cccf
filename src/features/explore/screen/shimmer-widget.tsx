/*
 * Draws the grey placeholder of one widget: a title line, an optional row of items, an optional
 * map and a closing bar. The row's look comes from a table, so a new kind of row needs an item
 * component and an entry there.
 */
import { Box, Skeleton, SkeletonGroup } from '@/design-system/kit';

function ShimmerSquareItem() {
  return (
    <Box alignItems="center" mr="small" gap="xxsmall">
      <Skeleton width={64} height={64} />
      <Skeleton width={64} height={16} />
      <Skeleton width={64} height={16} />
    </Box>
  );
}

function ShimmerRectangleItem() {
  return (
    <Box flexDirection="row" mr={52}>
      <Skeleton width={52} height={52} mb="xxsmall" />
      <Box ml="xsmall" gap="xxsmall">
        <Skeleton width={72} height={24} />
        <Skeleton width={188} height={16} />
      </Box>
    </Box>
  );
}

/**
 * The places serve as React keys, and their number sets how many items are drawn. Six squares of
 * 64 take 384 without their margins, and what exceeds the width is cut off by the widget.
 */
const ROWS = {
  square: { Item: ShimmerSquareItem, places: [1, 2, 3, 4, 5, 6] },
  rectangle: { Item: ShimmerRectangleItem, places: [1, 2] },
};

interface ShimmerWidgetProps {
  type?: keyof typeof ROWS;
  hasShimmerMap?: boolean;
}

export function ShimmerWidget({ type, hasShimmerMap = false }: ShimmerWidgetProps) {
  // Without a type there is no row, and the title, map and bar are drawn alone.
  const row = type && ROWS[type];
  return (
    <Box as={SkeletonGroup} width="100%" overflow="hidden">
      <Box flexDirection="row" justifyContent="space-between" mt="xlarge" mb="medium" ph={20}>
        <Skeleton width={84} height={24} mr="xxsmall" />
        <Skeleton width={52} height={24} mr="xxsmall" />
      </Box>
      <Box flexDirection="row" pl={20}>
        {row?.places.map((place) => (
          <row.Item key={`widget-shimmer-${type}-${place}`} />
        ))}
      </Box>
      {hasShimmerMap && <Skeleton height={86} mt="xlarge" mh={20} />}
      <Skeleton height={18} mt="xlarge" bRadius="sharp" />
    </Box>
  );
}
