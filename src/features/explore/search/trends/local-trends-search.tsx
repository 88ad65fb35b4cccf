import { useRef } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { Box, Skeleton, Text, waiting } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { navigateToEntity } from '../../results/navigate-to-entity';
import { entityTypeTrackerParams, getWidgetEventMetadata } from '../../results/widget-events';
import { WidgetItemTrendingSearchType } from '../../results/widget-ids';
import { Attempt, EntityType } from '../../state/constants';
import { useExploreSelectedPlan } from '../../state/hooks';
import { setVariables } from '../../state/variables';
import { TRACK_EVENT, TRACK_EVENT_ORIGIN } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import type { ExploreLocalSearchTrendsQuery } from './documents.generated';

type Trends = NonNullable<ExploreLocalSearchTrendsQuery['exploreLocalSearchTrends']>;
type Trend = Extract<Trends['widgetItems'][number], { __typename: 'ExploreWidgetTrendingSearch' }>;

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

function Pill({ term, onPress }: { term: string; onPress: () => void }) {
  return (
    <Box
      accessibilityRole="button"
      accessibilityLabel={term}
      onPress={onPress}
      pv={3}
      bRadius="circle"
    >
      <Box
        minHeight={38}
        justifyContent="center"
        ph="small"
        b="small"
        bc="elements.lineAndBorders"
        bRadius="circle"
      >
        <Text.Body2>{term}</Text.Body2>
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
  const lastOffset = useRef(0);

  function choose(trend: Trend, position: number) {
    const { term, trendingEntityType: entity_type } = trend;
    const search_id = widget?.metadata?.searchId;
    trackEvent({
      name: TRACK_EVENT.LOCAL_TREND_ITEM_SELECTED,
      args: {
        search_term: term,
        position,
        entity_type,
        selected_plan: selectedPlan?.id,
        search_id,
      },
      removeDefaultArgs: ['recommendation_search_id', 'previous_recommendation_search_id'],
    });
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
    if (entity_type === WidgetItemTrendingSearchType.ACTIVITY) {
      dispatch(setVariables({ searchQuery: term ?? '' }));
    } else if (entity_type === WidgetItemTrendingSearchType.PARTNER) {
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
    hideAutoComplete?.();
  }

  function trackSwipe({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isFurther = contentOffset.x > Math.max(lastOffset.current, 0);
    lastOffset.current = contentOffset.x;
    if (!isFurther) return;
    trackEvent({
      name: TRACK_EVENT.EXPLORE_RESULT_SWIPE_WIDGET,
      args: {
        origin: TRACK_EVENT_ORIGIN.SEARCH_BAR,
        ...getWidgetEventMetadata({
          label: 'widget',
          widget: { ...widget, entityType: EntityType.TRENDING },
        }),
        scrollX: Math.min(contentOffset.x + layoutMeasurement.width, contentSize.width),
        scrollSize: contentSize.width,
      },
    });
  }

  if (loading) return <TrendsPlaceholder />;
  if (!widget) return <Box height="xlarge" />;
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
          <Pill term={item.term ?? ''} onPress={() => choose(item, index)} />
        )}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ pills: { paddingHorizontal: 20, gap: 8 } });
