/*
 * Holds the pill for one trending term and the hook that reports its selection. The two are
 * separate: the pill only calls onPress, and its parent has to call the tracker there.
 */
import { PressableOpacity } from '@/components/result-item';
import { Box, Text } from '@/design-system/kit';
import { useExploreSelectedPlan } from '../../state/hooks';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import type { ItemOf } from '../types';

export type Trend = ItemOf<'ExploreWidgetTrendingSearch'>;

export function Pill({ term, onPress }: { term: Trend['term']; onPress: () => void }) {
  return (
    <PressableOpacity accessibilityLabel={term ?? ''} onPress={onPress}>
      <Box
        height={38}
        mv={3}
        ph="small"
        justifyContent="center"
        b="small"
        bc="elements.lineAndBorders"
        bRadius="circle"
      >
        <Text.Body2>{term}</Text.Body2>
      </Box>
    </PressableOpacity>
  );
}

/**
 * Returns a tracker that takes the trend and its position in the row. The event carries the search
 * id given here, and lists two recommendation ids under removeDefaultArgs. The plan is the one
 * selected at the last render.
 */
export function useTrackTrend(searchId?: string | null) {
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = useExploreSelectedPlan();
  return (trend: Trend, position: number) =>
    trackEvent({
      name: TRACK_EVENT.LOCAL_TREND_ITEM_SELECTED,
      args: {
        search_term: trend.term,
        position,
        entity_type: trend.trendingEntityType,
        selected_plan: selectedPlan?.id,
        search_id: searchId,
      },
      removeDefaultArgs: ['recommendation_search_id', 'previous_recommendation_search_id'],
    });
}
