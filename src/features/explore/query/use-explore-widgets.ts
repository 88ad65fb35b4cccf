/*
 * Runs the search of Explore from the variables in the store and returns its widgets, merged
 * metadata, error and loading state. One variable is sent only to members in a certain variant of
 * an experiment. The widgets and the metadata both come from `answer`, which is undefined while
 * the query is skipped or has failed, so the two are empty together. A caller that passes
 * `saveCache` also has the completed result written to the cache in its second order.
 */
import { useMemo } from 'react';
import { useQuery } from '@/session/graphql';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { useAppSelector } from '@/store';
import { EntityType } from '../state/constants';
import { getExploreVariables } from '../state/selectors';
import { ExploreWidgetsV2Document } from './documents.generated';
import { saveCacheReOrderStory } from './story-order';
import type { ExploreMetadata, Widget } from './types';
import { useOptimizelyExperiment } from './use-optimizely-experiment';

/**
 * One shared array, so that `widgets` keeps its identity from render to render while there is no
 * answer, and effects that depend on it stay quiet.
 */
const NO_WIDGETS: Widget[] = [];
/** The service doesn't send events yet. */
const NO_EVENTS: readonly string[] = [];

/** The results of the search. All users of the hook share one request. */
export function useExploreWidgets({ saveCache = false } = {}) {
  const record = useAppSelector(getExploreVariables);
  const { variationKey, enabled } = useOptimizelyExperiment({
    experimentName: 'enduser_similar_partners',
    customAttributes: { flow: 'explore' },
  });
  const asksForSimilar = enabled && variationKey === 'variant_a';
  // Contains fields that are no arguments of the query: the query runs again when they change.
  const variables = {
    ...record,
    lastVisitedPartnerID: asksForSimilar ? record.lastVisitedPartnerID : undefined,
  };
  const skip = !record.ready || Boolean(record.forceLoading);

  const query = useQuery(ExploreWidgetsV2Document, {
    variables,
    skip,
    context: { trace: EXPLORE_TRACE_KEYS.LOAD_WIDGETS },
    onCompleted(result) {
      if (!saveCache) return;
      saveCacheReOrderStory({
        exploreVariablesState: record,
        data: result,
        query: ExploreWidgetsV2Document,
      });
    },
  });

  const { data, error, loading } = query;
  const answer = skip || error ? undefined : data?.exploreWidgetsV2;
  const metadata = useMemo((): ExploreMetadata => {
    // The first facility widget leads even if it isn't at the top. Its metadata is spread last, so
    // it wins over a field of the same name in the metadata of the whole search.
    const leading =
      answer?.widgets.find(({ entityType }) => entityType === EntityType.FACILITY) ??
      answer?.widgets[0];
    return { ...answer?.metadata, ...leading?.metadata };
  }, [answer]);

  return {
    query,
    widgets: answer?.widgets ?? NO_WIDGETS,
    metadata,
    events: NO_EVENTS,
    error: skip ? undefined : error,
    loading: loading || Boolean(record.forceLoading),
  };
}
