import { createContext, type ReactNode, use, useMemo } from 'react';
import { useWhileOffline } from '@/components/hooks';
import { inOnePiece, useQuery } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { useAppSelector } from '@/store';
import { EntityType } from '../state/constants';
import { getExploreVariables } from '../state/selectors';
import { ExploreWidgetsV2Document } from './documents.generated';
import { saveCacheReOrderStory } from './story-order';
import type { ExploreMetadata, Widget } from './types';
import { useOptimizelyExperiment } from './use-optimizely-experiment';

const search = inOnePiece(ExploreWidgetsV2Document);
const context = { sentAs: ExploreWidgetsV2Document, trace: EXPLORE_TRACE_KEYS.LOAD_WIDGETS };
const NO_WIDGETS: Widget[] = [];
/** The service doesn't send events yet. */
const NO_EVENTS: readonly string[] = [];

function useSearch() {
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

  const query = useQuery(search, {
    variables,
    skip,
    context,
    onCompleted: (data) =>
      saveCacheReOrderStory({ exploreVariablesState: record, data, query: search }),
  });

  const { data, error, loading, refresh } = query;
  useWhileOffline(!skip && isNetworkErrorOrTimeout(error), { refresh });
  const answer = skip ? undefined : data?.exploreWidgetsV2;
  const metadata = useMemo((): ExploreMetadata => {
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

const Context = createContext<ReturnType<typeof useSearch> | undefined>(undefined);

/** Runs the search of Explore, once for all components below it that read the results. */
export function ExploreSearchProvider({ children }: { children: ReactNode }) {
  return <Context value={useSearch()}>{children}</Context>;
}

/** The results of the search, from the `ExploreSearchProvider` above. */
export function useExploreWidgets() {
  const answer = use(Context);
  if (!answer) throw new Error('useExploreWidgets needs an ExploreSearchProvider above it.');
  return answer;
}
