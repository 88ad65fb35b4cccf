/*
 * Shows trending searches as a horizontal row of pills and acts on the one pressed. The parent
 * passes in the loaded widget; while it loads, placeholders stand in, and without items just a gap
 * remains. A press is tracked first, then starts a search or opens a partner's page depending on
 * the trend's type, and at last closes the surrounding panel if a callback was given.
 */
import { FlatList, StyleSheet } from 'react-native';
import { Box, Skeleton, Text, waiting } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { navigateToEntity } from '../../results/navigate-to-entity';
import { entityTypeTrackerParams } from '../../results/widget-events';
import { WidgetItemTrendingSearchType } from '../../results/widget-ids';
import { Attempt, EntityType } from '../../state/constants';
import { useExploreSelectedPlan } from '../../state/hooks';
import { setVariables } from '../../state/variables';
import { TRACK_EVENT, TRACK_EVENT_ORIGIN } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { Pill, type Trend, useTrackTrend } from '../../widgets/terms/trend';
import { useDragTracking } from '../../widgets/use-drag-tracking';
import type { ExploreLocalSearchTrendsQuery } from './documents.generated';

type Trends = NonNullable<ExploreLocalSearchTrendsQuery['exploreLocalSearchTrends']>;

/**
 * The widths serve as React keys too, so they have to differ from one another.
 */
const PLACEHOLDER_WIDTHS = [90, 75, 80, 115];

function TrendsPlaceholder() {
  return (
    <Box pl="medium" pv="large" gap="xsmall" overflow="hidden" {...waiting()}>
      <Skeleton type="text" variant="body2" width={190} bRadius={9999} />
      <Box flexDirection="row" gap="xxsmall" pv={3}>
        {PLACEHOLDER_WIDTHS.map((width) => (
          <Skeleton key={width} width={width} height={38} bRadius={9999} />
        ))}
      </Box>
    </Box>
  );
}

interface LocalTrendsSearchProps {
  widget?: Trends | null;
  loading?: boolean;
  hideAutoComplete?: () => void;
}

export function LocalTrendsSearch({
  widget,
  loading = false,
  hideAutoComplete,
}: LocalTrendsSearchProps) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = useExploreSelectedPlan();
  // This hook and the next run before the early returns below, as hooks must, so they have to cope
  // with a widget that isn't there yet.
  const trackTrend = useTrackTrend(widget?.metadata?.searchId);
  const trackSwipe = useDragTracking(
    { id: widget?.id ?? '', component: widget?.component ?? null, entityType: EntityType.TRENDING },
    { origin: TRACK_EVENT_ORIGIN.SEARCH_BAR },
  );

  // `position` is the zero-based index among the items left after the filter on __typename, not
  // the index in widgetItems.
  function choose(trend: Trend, position: number) {
    const { term, trendingEntityType: entity_type } = trend;
    trackTrend(trend, position);
    // entity_type comes after the spread, so the trend's own value wins over a field of that name.
    // A trend without a type looks up the key ''.
    trackEvent({
      name: TRACK_EVENT.SEARCH_REFINED,
      args: {
        search_term: term,
        trending: true,
        trending_position: position,
        recent: false,
        recent_position: null,
        ...entityTypeTrackerParams[entity_type ?? ''],
        entity_type,
      },
    });
    // An activity becomes the searched query, with a missing term as ''. Unlike useSubmitSearch,
    // this doesn't add it to the recent searches.
    if (entity_type === WidgetItemTrendingSearchType.ACTIVITY) {
      dispatch(setVariables({ searchQuery: term ?? '' }));
    } else if (entity_type === WidgetItemTrendingSearchType.PARTNER) {
      // Hands over the trend itself as the partner, along with the selected plan, whose id is
      // undefined if there is none.
      navigateToEntity({
        id: trend.id,
        partner: trend,
        plan: selectedPlan,
        selectedPlanId: selectedPlan?.id,
        entityType: EntityType.FACILITY,
        entryPoint: TRACK_EVENT.EXPLORE_RESULT_SELECTED,
        attempt: Attempt.ORIGINAL_RESPONSE,
      });
    }
    // Reached for other types as well, which are just tracked. In the search bar this ends the
    // typing, so after an activity the field shows the new query.
    hideAutoComplete?.();
  }

  // Comes before the check for items, so that a widget still loading shows placeholders and not
  // the empty gap.
  if (loading) return <TrendsPlaceholder />;
  // Covers a missing widget, a missing list and an empty one alike.
  if (!widget?.widgetItems?.length) return <Box height="xlarge" />;
  return (
    <Box pv="large" gap="xsmall">
      <Text.Body2 bold accessibilityRole="header" mh="medium">
        {t(widget.title ?? '')}
      </Text.Body2>
      <FlatList
        testID="explore.localTrends.search"
        horizontal
        data={widget.widgetItems.filter(
          (item) => item.__typename === 'ExploreWidgetTrendingSearch',
        )}
        keyExtractor={({ id }) => id}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.pills}
        onScrollEndDrag={trackSwipe}
        renderItem={({ item, index }) => (
          <Pill term={item.term} onPress={() => choose(item, index)} />
        )}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ pills: { paddingHorizontal: 20, gap: 8 } });
