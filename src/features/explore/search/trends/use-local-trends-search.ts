/*
 * Loads the local search trends for the searched place and the device's position, provided that
 * the experiment puts the member in the variant that has them.
 */
import { useQuery } from '@/session/graphql';
import { useOptimizelyExperiment } from '../../query/use-optimizely-experiment';
import { useExploreDeviceLocation, useExploreSearchLocation } from '../../state/hooks';
import { ExploreLocalSearchTrendsDocument } from './documents.generated';

/** Popular searches nearby. Used inside the open panel, so nothing is requested before it opens. */
export function useLocalTrendsSearch() {
  const { variationKey } = useOptimizelyExperiment({
    experimentName: 'enduser_local_trending_searches',
    customAttributes: { flow: 'explore' },
  });
  // Another variation, or none, skips the query. The widget is then undefined, and
  // LocalTrendsSearch leaves just its gap.
  const isVisible = variationKey === 'variant_a';
  const searchLocation = useExploreSearchLocation();
  const deviceLocation = useExploreDeviceLocation();
  const { data, loading } = useQuery(ExploreLocalSearchTrendsDocument, {
    variables: { searchLocation, deviceLocation },
    skip: !isVisible,
  });
  return { isVisible, loading, widget: data?.exploreLocalSearchTrends };
}
