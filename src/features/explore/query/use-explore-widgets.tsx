import { createContext, type ReactNode, use, useMemo, useState } from 'react';
import { useWhileOffline } from '@/components/hooks';
import { inOnePiece, useQuery } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { useAppSelector } from '@/store';
import { EntityType } from '../state/constants';
import { getExploreVariables } from '../state/selectors';
import type { ExploreVariables } from '../state/variables';
import { ExploreWidgetsV2Document, type ExploreWidgetsV2Query } from './documents.generated';
import { saveCacheReOrderStory } from './story-order';
import type { ExploreMetadata, Widget } from './types';
import { useOptimizelyExperiment } from './use-optimizely-experiment';

const search = inOnePiece(ExploreWidgetsV2Document);
const context = { sentAs: ExploreWidgetsV2Document, trace: EXPLORE_TRACE_KEYS.LOAD_WIDGETS };
/** The service doesn't send events yet. */
const NO_EVENTS: readonly string[] = [];

/** What one search differs in from another. The other variables are the app's own notes. */
const searchOf = (variables: ExploreVariables) =>
  JSON.stringify([
    variables.entityType,
    variables.origin,
    variables.filters,
    variables.searchQuery,
    variables.radius,
    variables.searchLocation,
    variables.visibleMapBounds,
    variables.deviceLocation,
  ]);

/** The last answer to this search. */
function useLastAnswer(searchKey: string, data: ExploreWidgetsV2Query | undefined) {
  const [last, setLast] = useState({ searchKey, data });
  if (data && (last.data !== data || last.searchKey !== searchKey)) setLast({ searchKey, data });
  return data ?? (last.searchKey === searchKey ? last.data : undefined);
}

function readAnswer(answer: ExploreWidgetsV2Query['exploreWidgetsV2'] | undefined) {
  const sent = answer?.widgets ?? [];
  const widgets = sent.map(
    ({ widgetItems, ...widget }): Widget => ({ ...widget, widgetItems: widgetItems ?? [] }),
  );
  const leading = sent.find(({ entityType }) => entityType === EntityType.FACILITY) ?? sent[0];
  const metadata: ExploreMetadata = { ...answer?.metadata, ...leading?.metadata };
  // Without any result the page says so, and isn't left blank under its titles.
  const hasResults = widgets.some(({ widgetItems }) => widgetItems.length > 0);
  return { widgets: hasResults ? widgets : [], metadata };
}

function useSearch() {
  const { awaitedFilters, ...record } = useAppSelector(getExploreVariables);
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
  const isHeld = Boolean(record.forceLoading || awaitedFilters);
  const skip = !record.ready || isHeld;

  const query = useQuery(search, {
    variables,
    skip,
    context,
    onCompleted: (data) =>
      saveCacheReOrderStory({ exploreVariablesState: record, data, query: search }),
  });

  const { error, loading, refresh } = query;
  useWhileOffline(!skip && isNetworkErrorOrTimeout(error), { refresh });
  const searchKey = searchOf(variables);
  const lastAnswer = useLastAnswer(searchKey, query.data);
  const data = loading ? lastAnswer : query.data;
  const answer = skip ? undefined : data?.exploreWidgetsV2;
  const { widgets, metadata } = useMemo(() => readAnswer(answer), [answer]);

  return {
    query,
    /** Changes with the search, and not when the same search is sent again. */
    searchKey,
    widgets,
    metadata,
    events: NO_EVENTS,
    error: skip ? undefined : error,
    loading: (loading && !answer) || isHeld,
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
