/*
 * Shows the widgets of an explore answer, either as a scrolling page of rows or, if there is just
 * one, as a box that this widget fills. The answer passes through the local removals first and is
 * then shared by PageWidgets, from which the rows read their current items. Scroll, layout and
 * viewability reports go to the story hook, which decides when the story collapses. The same
 * reports feed the tracking events and the set of widgets already seen. A new search key starts
 * the list and that set afresh.
 */
import { type Ref, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, type FlatListProps, type ViewToken } from 'react-native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { useWhen } from '@/components/hooks';
import { Box, useNivra } from '@/design-system/kit';
import { Inert } from '@/platform/inert';
import { useTranslation } from '@/shell/i18n';
import type { Widget } from '../../query/types';
import type { useExploreWidgets } from '../../query/use-explore-widgets';
import { WIDGET_IDS } from '../../results/widget-ids';
import { TRACK_EVENT } from '../../tracking/events';
import type { ExploreEvent } from '../../tracking/use-track-event';
import type { ScrollEvent } from '../types';
import { depthOf } from '../use-drag-tracking';
import { PageWidgets } from './page-widgets';
import { Shimmer } from './shimmer';
import { getTotalResults } from './total-results';
import { useLocalWidgets } from './use-local-widgets';
import { useStoryWidget, VIEWABLE_PERCENT } from './use-story-widget';
import { useTraces } from './use-traces';
import { WidgetFactory } from './widget-factory';

interface Props {
  exploreWidgets: Omit<ReturnType<typeof useExploreWidgets>, 'events'>;
  trackEvent: (event: ExploreEvent) => void;
  isMapActive: boolean;
  userHasPlan: boolean;
  hasDateFilter: boolean;
}

type OnViewable = (change: { viewableItems: ViewToken<Widget>[] }) => void;

/** When a widget counts as seen: if most of it is visible, or if it fills most of the screen. */
const viewabilityRules = [
  { itemVisiblePercentThreshold: VIEWABLE_PERCENT },
  { viewAreaCoveragePercentThreshold: VIEWABLE_PERCENT },
];

/** After a visit to another partner, those similar to it are another widget, which nobody has seen. */
const keyOf = ({ id, referencePartner }: Widget) =>
  [id, referencePartner?.id].filter(Boolean).join();

/** The viewability rules with a handler that never changes, as `FlatList` demands. */
function useViewability(handler: OnViewable) {
  // Updated after every render, so that the fixed callback below still reaches the current handler
  // and the state it reads.
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  return useMemo(() => {
    const onViewableItemsChanged: OnViewable = (change) => latest.current(change);
    return viewabilityRules.map((viewabilityConfig) => ({
      viewabilityConfig,
      onViewableItemsChanged,
    }));
  }, []);
}

interface RowsProps extends FlatListProps<Widget> {
  ref: Ref<FlatList<Widget>>;
  data: readonly Widget[];
  rowsInSight: number;
}

/** Draws the visible rows first and the others afterwards, because each row is a list itself. */
function Rows({ data, rowsInSight, ...list }: RowsProps) {
  // False in the first render and true in a deferred one right after it: of 8 widgets, 3 are drawn
  // first and then all 8. The list is keyed by the search, so each new search begins this way
  // again.
  const isWhole = useDeferredValue(true, false);
  return <FlatList {...list} data={isWhole ? data : data.slice(0, rowsInSight)} />;
}

export function WidgetsListScreen({
  exploreWidgets: { searchKey, widgets, metadata, loading, error },
  trackEvent,
  isMapActive,
  userHasPlan,
  hasDateFilter,
}: Props) {
  useTranslation(['explore_ux', 'class_schedule', 'booking']);
  const { spacing } = useNivra();
  const { searchId } = metadata;
  const list = useRef<FlatList<Widget>>(null);
  const lastOffset = useRef(0);
  const [viewed, setViewed] = useState({ searchKey, ids: new Set<string>() });
  // Resets during render, so that no row of the new search is drawn with the old marks. The
  // comparison is needed to keep this from looping.
  if (viewed.searchKey !== searchKey) setViewed({ searchKey, ids: new Set() });

  // Nothing has been removed as long as the hook gives undefined; the answer itself is then shown.
  const {
    localWidgets = widgets,
    removeWidgetById,
    removeWidgetItem,
  } = useLocalWidgets({ widgets });
  const story = useStoryWidget({ widgets, searchId, list });
  useTraces({ userHasPlan, isMapActive, searchId, error });

  // Reports the answer as it came, not the local widgets, so what the member has closed still
  // counts in the totals.
  useWhen(searchId, () => {
    const answer = { widgets, metadata };
    trackEvent({
      name: TRACK_EVENT.SHOW_RESULT_LIST,
      args: getTotalResults(answer),
      coreArgs: answer,
    });
  });

  const viewability = useViewability(({ viewableItems }) => {
    const ids = viewableItems.map(({ item }) => keyOf(item));
    if (ids.includes(WIDGET_IDS.STORY)) story.countViewsStories();
    // Skips the update if all are known, or if nothing is visible, which saves drawing the page
    // again. Ids are only ever added, so a widget stays seen until the next search.
    if (ids.every((id) => viewed.ids.has(id))) return;
    setViewed((known) => ({ ...known, ids: new Set([...known.ids, ...ids]) }));
  });

  function onScrollEnd({ nativeEvent }: ScrollEvent) {
    story.noteScroll(nativeEvent.contentOffset.y, nativeEvent.layoutMeasurement.height);
  }

  function onScrollEndDrag(event: ScrollEvent) {
    const { y } = event.nativeEvent.contentOffset;
    // Only a drag that ends further down than the last one is tracked. The 0 covers lists pulled
    // beyond their top: after an offset of -20, a return to 0 is no scroll down.
    if (y > Math.max(lastOffset.current, 0)) {
      const args = { label: 'explore_result', ...depthOf(event.nativeEvent) };
      trackEvent({ name: TRACK_EVENT.EXPLORE_RESULT_SCROLL_DOWN, args });
    }
    // Must follow the comparison above, which needs the offset of the previous drag.
    lastOffset.current = y;
    onScrollEnd(event);
  }

  // Serves the list and the single box alike. The key is set here for the box, as the list takes
  // its own from keyExtractor.
  const renderWidget = ({ item, index }: { item: Widget; index: number }) => (
    <WhatCanBeDrawn key={keyOf(item)} data={item}>
      <WidgetFactory
        widget={item}
        index={index}
        hasDivisor={index < widgets.length - 1}
        isOfferDetailsAvailable={userHasPlan}
        hasDateFilter={hasDateFilter}
        collapse={item.id === WIDGET_IDS.STORY && story.collapseStory}
        viewedWidget={viewed.ids.has(keyOf(item))}
        onLayout={({ nativeEvent }) => story.noteRow(index, nativeEvent.layout.height)}
        onCloseWidget={removeWidgetById}
        onCloseWidgetItem={removeWidgetItem}
      />
    </WhatCanBeDrawn>
  );

  // Stands after all hooks, because their order may not change between renders; they go on running
  // while the map is shown.
  if (loading || isMapActive) {
    return (
      // Hidden from keyboard and screen readers while the map covers it.
      <Inert when={isMapActive}>
        <Box flex={1} bg="white" aria-hidden={isMapActive}>
          <Shimmer />
        </Box>
      </Inert>
    );
  }

  // An uncollapsed story at the top takes the room of more than one row, so fewer rows are drawn
  // at first.
  const hasLargeStory = widgets[0]?.id === WIDGET_IDS.STORY && !story.collapseStory;
  // The choice rests on the widgets of the answer, so closing a row never replaces the mounted
  // list with the box.
  return (
    <PageWidgets value={localWidgets}>
      {widgets.length > 1 ? (
        <Rows
          key={searchKey}
          ref={list}
          testID="widgets-list"
          data={localWidgets}
          keyExtractor={keyOf}
          renderItem={renderWidget}
          rowsInSight={hasLargeStory ? 2 : 3}
          initialNumToRender={15}
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: userHasPlan ? 0 : spacing.huge }}
          scrollEnabled={story.scrollEnabled}
          scrollEventThrottle={16}
          viewabilityConfigCallbackPairs={viewability}
          onScrollEndDrag={onScrollEndDrag}
          onMomentumScrollEnd={onScrollEnd}
          onLayout={({ nativeEvent }) => story.noteViewport(nativeEvent.layout.height)}
        />
      ) : (
        <Box key={searchKey} testID="widgets-list" flex={1} bg="white">
          {widgets.map((item, index) => renderWidget({ item, index }))}
        </Box>
      )}
    </PageWidgets>
  );
}
