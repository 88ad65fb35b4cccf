/*
 * Shows a row of suggested search terms that the member can pick or dismiss. A pressed term is
 * tracked and then stored as the search query. Closing animates the block away through two shared
 * values and tells the parent only after the animation has finished, while the tracking and the
 * record of the dismissal happen at once.
 */
import { FlatList } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PressableOpacity } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Box, Icon, type Spacing, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import type { WidgetItem } from '../../query/types';
import { addClosedSuggestion } from '../../state/closed-suggestions';
import { useExploreSearchQuery } from '../../state/hooks';
import { setVariables } from '../../state/variables';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { itemsOf } from '../types';
import { type TrackedWidget, useDragTracking } from '../use-drag-tracking';
import { termSelected } from './term-selected';

/**
 * Start value of the closing animation and the fixed height of the block until then. The container
 * clips its overflow, so title, top margin and terms must fit in it together.
 */
export const WIDGET_HEIGHT = 112;
const FADE_MS = 100;
const COLLAPSE_MS = 200;

const pills = { paddingHorizontal: 16, gap: 8, alignItems: 'flex-start' } as const;

interface Props extends TrackedWidget {
  title: string | null;
  widgetItems: readonly WidgetItem[] | null;
  marginTop?: Spacing;
  onCloseWidget?: (id: string) => void;
}

export function QuerySuggestions({ marginTop = 'xxsmall', onCloseWidget, ...widget }: Props) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const searchQuery = useExploreSearchQuery();
  const onScrollEndDrag = useDragTracking(widget);
  const height = useSharedValue(WIDGET_HEIGHT);
  const opacity = useSharedValue(1);
  const closing = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));

  // The two animations run one after the other: opacity falls to 0 in the first 100 ms, then the
  // height goes from 112 to 0 between 100 and 300 ms. The content below moves up only once the
  // block is invisible.
  function close() {
    const leave = () => onCloseWidget?.(widget.id);
    const collapse = withTiming(0, { duration: COLLAPSE_MS }, (finished) => {
      // Animation callbacks run on the UI thread, so the parent's callback has to be scheduled on
      // the React Native thread. An interrupted animation passes false, and the parent is then not
      // told.
      if (finished) scheduleOnRN(leave);
    });
    opacity.set(withTiming(0, { duration: FADE_MS }));
    height.set(withDelay(FADE_MS, collapse));
    trackEvent({ name: TRACK_EVENT.EXPLORE_QUERY_SUGGESTION_CLOSE });
    // The dismissal is recorded under the current search query and not under the widget's id.
    addClosedSuggestion(searchQuery ?? '');
  }

  return (
    <Animated.View testID="query-suggestion-view" style={[{ overflow: 'hidden' }, closing]}>
      <Box flexDirection="row" alignItems="center" mt={marginTop} pl="medium" pr="xxxsmall">
        <Text.Body2 bold accessibilityRole="header" flex={1}>
          {t(widget.title ?? '')}
        </Text.Body2>
        <PressableOpacity
          testID="query-suggestion-icon-close"
          accessibilityLabel={t('accessibility.close_suggestions')}
          hitSlop={48}
          onPress={close}
        >
          <Box p={14}>
            <Icon as={icons.Close} size="small" />
          </Box>
        </PressableOpacity>
      </Box>
      <FlatList
        horizontal
        data={itemsOf(widget.widgetItems ?? [], 'ExploreWidgetQuerySuggestion')}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={pills}
        onScrollEndDrag={onScrollEndDrag}
        renderItem={({ item, index }) => (
          <PressableOpacity
            onPress={() => {
              // The index counts only the suggestions that itemsOf let through, not all items of
              // the widget.
              trackEvent(termSelected(widget, item.id, index));
              dispatch(setVariables({ searchQuery: item.name ?? '' }));
            }}
          >
            <Box bg="light" ph="small" mv={4} height={36} justifyContent="center" bRadius={8}>
              <Text.Caption>{item.name}</Text.Caption>
            </Box>
          </PressableOpacity>
        )}
      />
    </Animated.View>
  );
}
