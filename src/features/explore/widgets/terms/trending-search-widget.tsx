/*
 * Shows a row of trending terms and turns a press into a search. The press is reported twice, as a
 * trend and as a selected result, before the term becomes the search query. Drags along the row go
 * to the shared drag tracking with the initial page as their origin.
 */
import { FlatList } from 'react-native';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { setVariables } from '../../state/variables';
import { TRACK_EVENT_ORIGIN } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { Divisor } from '../divisor';
import { itemsOf, type WidgetProps } from '../types';
import { useDragTracking } from '../use-drag-tracking';
import { termSelected } from './term-selected';
import { Pill, type Trend, useTrackTrend } from './trend';

const pills = { paddingHorizontal: 16, paddingBottom: 16, gap: 8 };

export function TrendingSearchWidget(widget: WidgetProps) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const trackTrend = useTrackTrend(widget.metadata?.searchId);
  const onScrollEndDrag = useDragTracking(widget, { origin: TRACK_EVENT_ORIGIN.INITIAL_PAGE });

  // Both events get the same position, which counts from 0 among the trending items alone because
  // the list is filtered first. A trend without a term still dispatches, with an empty query.
  function search(trend: Trend, position: number) {
    trackTrend(trend, position);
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
          <Pill term={item.term} onPress={() => search(item, index)} />
        )}
      />
      <Divisor visible />
    </Box>
  );
}
