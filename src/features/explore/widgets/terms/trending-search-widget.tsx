import { FlatList } from 'react-native';
import { PressableOpacity } from '@/components/result-item';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { useExploreSelectedPlan } from '../../state/hooks';
import { setVariables } from '../../state/variables';
import { TRACK_EVENT, TRACK_EVENT_ORIGIN } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { Divisor } from '../divisor';
import { type ItemOf, itemsOf, type WidgetProps } from '../types';
import { useDragTracking } from '../use-drag-tracking';
import { termSelected } from './term-selected';

const pills = { paddingHorizontal: 16, paddingBottom: 16, gap: 8 };

export function TrendingSearchWidget(widget: WidgetProps) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = useExploreSelectedPlan();
  const onScrollEndDrag = useDragTracking(widget, { origin: TRACK_EVENT_ORIGIN.INITIAL_PAGE });

  function search(trend: ItemOf<'ExploreWidgetTrendingSearch'>, position: number) {
    trackEvent({
      name: TRACK_EVENT.LOCAL_TREND_ITEM_SELECTED,
      args: {
        search_term: trend.term,
        position,
        entity_type: trend.trendingEntityType,
        selected_plan: selectedPlan?.id,
        search_id: widget.metadata?.searchId,
      },
      removeDefaultArgs: ['recommendation_search_id', 'previous_recommendation_search_id'],
    });
    trackEvent(termSelected(widget, trend.id, position));
    dispatch(setVariables({ searchQuery: trend.term ?? '' }));
  }

  return (
    <Box bg="white">
      <Text.Body2 bold accessibilityRole="header" ph="medium" pt="large" pb="small">
        {t(widget.title ?? '')}
      </Text.Body2>
      <FlatList
        horizontal
        testID="explore.localTrends.widget"
        data={itemsOf(widget.widgetItems, 'ExploreWidgetTrendingSearch')}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={pills}
        onScrollEndDrag={onScrollEndDrag}
        renderItem={({ item, index }) => (
          <PressableOpacity
            accessibilityLabel={item.term ?? ''}
            onPress={() => search(item, index)}
          >
            <Box
              ph="small"
              height={44}
              justifyContent="center"
              bRadius="circle"
              borderWidth="small"
              borderColor="elements.lineAndBorders"
            >
              <Text.Body2>{item.term}</Text.Body2>
            </Box>
          </PressableOpacity>
        )}
      />
      <Divisor visible />
    </Box>
  );
}
