/*
 * Draws the grey placeholders shown in place of Explore's content. The chosen entity type decides
 * between two layouts: a page of widgets for all types, or a plain list of lines for a single one.
 * The blocks have fixed sizes and need no data from the search.
 */
import { ScrollView } from 'react-native';
import { Box, Skeleton, SkeletonGroup, waiting } from '@/design-system/kit';
import { useAppSelector } from '@/store';
import { useOptimizelyExperiment } from '../../query/use-optimizely-experiment';
import { ShimmerWidget } from '../../screen/shimmer-widget';
import { EntityType } from '../../state/constants';
import { useExploreEntityType } from '../../state/hooks';
import { getExploreVariables } from '../../state/selectors';

/**
 * The numbers serve only as keys and to set how often a block is repeated.
 */
const THREE = [1, 2, 3];
const SEVEN = [1, 2, 3, 4, 5, 6, 7];

function TextShimmer() {
  return (
    <>
      <Skeleton type="text" width={98} height={12} mb="xsmall" />
      <Skeleton type="text" width={57} height={12} mb="xlarge" />
    </>
  );
}

/**
 * Three tiles in a row, then a box with three full lines and a shorter one, like a paragraph's
 * end.
 */
function SimilarPartnersShimmer() {
  return (
    <Box testID="similar-partners-shimmer" bg="white" mt="medium">
      <Box ml="medium" mb="large">
        <TextShimmer />
        <Box flexDirection="row" gap="xsmall">
          {THREE.map((tile) => (
            <Box key={tile}>
              <Box width={120} height={150} p="xsmall" mb="xsmall" bRadius={20} bg="clear">
                <Skeleton type="circular" width={32} height={32} />
              </Box>
              <TextShimmer />
            </Box>
          ))}
        </Box>
      </Box>
      <Box mh="medium" pv="large" ph="small" gap="xsmall" bRadius={16} bg="clear">
        {THREE.map((line) => (
          <Skeleton key={line} type="text" width="100%" height={12} color="secondary" />
        ))}
        <Skeleton type="text" width={197} height={12} color="secondary" />
      </Box>
      <Box height="xxsmall" mt="xlarge" bg="clear" />
    </Box>
  );
}

/**
 * The placeholder for similar partners appears only with a last visited partner and with the
 * experiment enabled in `variant_a`. Otherwise the other blocks move up.
 */
function WidgetsListShimmer() {
  // Reduced to a boolean, so that a change from one partner to another does not draw the
  // placeholder again.
  const hasReference = useAppSelector((state) =>
    Boolean(getExploreVariables(state).lastVisitedPartnerID),
  );
  // Asked even without a reference, because a hook can't be called conditionally.
  const { enabled, variationKey } = useOptimizelyExperiment({
    experimentName: 'enduser_similar_partners',
    customAttributes: { flow: 'explore' },
  });
  return (
    <ScrollView testID="widgets-shimmer" showsVerticalScrollIndicator={false}>
      <Box overflow="hidden" {...waiting()}>
        <ShimmerWidget type="square" hasShimmerMap />
        {hasReference && enabled && variationKey === 'variant_a' && <SimilarPartnersShimmer />}
        <ShimmerWidget type="rectangle" />
        <ShimmerWidget type="rectangle" />
      </Box>
    </ScrollView>
  );
}

function ShimmerLine() {
  return (
    <Box flexDirection="row" alignItems="center" gap="small">
      <Skeleton width={60} height={60} borderRadius={4} />
      <Box gap="xxxsmall">
        <Skeleton type="text" variant="exception" width={48} borderRadius={4} />
        <Skeleton type="text" variant="overline" width={131} borderRadius={4} />
        <Skeleton type="text" variant="exception" width={72} borderRadius={4} />
      </Box>
    </Box>
  );
}

/**
 * Lines that don't fit on a low screen are cut off, as this layout does not scroll.
 */
function ResultListShimmer() {
  return (
    <Box
      as={SkeletonGroup}
      testID="result-shimmer"
      flex={1}
      overflow="hidden"
      p="large"
      gap="large"
      {...waiting()}
    >
      {SEVEN.map((line) => (
        <ShimmerLine key={line} />
      ))}
    </Box>
  );
}

/**
 * Each layout is a component of its own, so the store and the experiment are read only for the
 * page of widgets.
 */
export function Shimmer() {
  return useExploreEntityType() === EntityType.ALL ? <WidgetsListShimmer /> : <ResultListShimmer />;
}
