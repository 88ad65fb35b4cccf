/*
 * Renders one row of the recent searches, and the title that stands above such rows. Pressing the
 * text hands the term and its position to the parent. Pressing the cross fades the row out first
 * and asks the parent to remove it once the fade's duration has passed. From that press on
 * `isLeaving` disables both buttons, so a fading row can be neither chosen nor removed a second
 * time.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  SequencedTransition,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PressableOpacity } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Icon, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { ANIMATION_DURATION } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';

/**
 * Rows in `bar` dim less when pressed (0.8 against 0.5) and take 300 ms instead of 400 ms for the
 * layout move that follows a removal.
 */
const LOOKS = {
  bar: {
    label: 'accessibility.autocomplete.remove_location',
    announcement: 'accessibility.autocomplete.remove_location_annonce_response',
    activeOpacity: 0.8,
    moveMs: 300,
  },
  screen: {
    label: 'accessibility.search_autocomplete.remove_item',
    announcement: 'accessibility.search_autocomplete.remove_item_announce_response',
    activeOpacity: 0.5,
    moveMs: 400,
  },
};

interface RecentItemProps {
  /**
   * Also the key by which useRecentlySearched removes an entry, so two rows with the same content
   * would go together.
   */
  content: string;
  index: number;
  /** Where the row is: below the older search bar, or on the search screen. */
  place: keyof typeof LOOKS;
  onPress: (content: string, eventParams: { recent: true; recent_position: number }) => void;
  onRemoveRecent: (index: number) => void;
}

export function RecentItem({ content, index, place, onPress, onRemoveRecent }: RecentItemProps) {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const { label, announcement, activeOpacity, moveMs } = LOOKS[place];
  const [isLeaving, setLeaving] = useState(false);
  const opacity = useSharedValue(1);
  // The fade lives in a shared value, so its frames need no render of the row.
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const args = { content, position: index };
  const names = { item: content, activity: content };

  function choose() {
    // The position counts from zero: the top row reports 0.
    onPress(content, { recent: true, recent_position: index });
    trackEvent({ name: TRACK_EVENT.RECENT_SEARCH_CLICKED, args });
  }

  // The timer keeps the index and the callback of the render in which the cross was pressed. If
  // that callback is removeSearchQuery, both refer to the same list: with a, b, c, pressing a (0)
  // and then b (1) before a is gone still removes b, although b has moved to 0 in storage by then.
  function remove() {
    setLeaving(true);
    const easing = Easing.bezier(0.8, 0.2, 0.52, 0.86);
    // Has the same duration as the timer below, so the row is due to be transparent when it is
    // taken out and the others move up.
    opacity.set(withTiming(0, { duration: ANIMATION_DURATION, easing }));
    // A timer and not the animation's end, which is never reported if the panel closes first.
    setTimeout(() => onRemoveRecent(index), ANIMATION_DURATION);
    accessibility.announce(t(announcement, names));
    trackEvent({ name: TRACK_EVENT.RECENT_SEARCH_DELETED, args });
  }

  return (
    <Animated.View role="listitem" layout={SequencedTransition.duration(moveMs)}>
      <Animated.View style={[styles.row, fade]}>
        <PressableOpacity
          activeOpacity={activeOpacity}
          disabled={isLeaving}
          style={styles.term}
          onPress={choose}
        >
          <Icon as={icons.History} size="small" fill="stamina" />
          <Text.Body2 flex={1} numberOfLines={1}>
            {content}
          </Text.Body2>
        </PressableOpacity>
        <PressableOpacity
          activeOpacity={activeOpacity}
          accessibilityLabel={t(label, names)}
          disabled={isLeaving}
          style={styles.remove}
          onPress={remove}
        >
          <Icon as={icons.Close} size="small" fill="medium" />
        </PressableOpacity>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The title stays when the list is empty, and a line saying so is added below it.
 */
export function RecentTitle({ isEmpty }: { isEmpty: boolean }) {
  const { t } = useTranslation('explore_ux');
  return (
    <>
      <Text.Body2 bold accessibilityRole="header" mh="medium" mb="xxsmall">
        {t('search.recent_searches')}
      </Text.Body2>
      {isEmpty && (
        <Text.Body2 color="text.secondary" mh="medium">
          {t('search.no_recent_searches')}
        </Text.Body2>
      )}
    </>
  );
}

/**
 * `term` keeps the row at least 44 high and `remove` is 44 wide, which gives the small cross a
 * larger area to press.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 20, paddingRight: 6 },
  term: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  remove: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
