/*
 * Shows one partner's stories in a card that can be swiped or pressed, and reports these actions
 * to tracking. The active index lives here, and three paths move it: the card asking for the next
 * story, a horizontal swipe, and the screen losing focus. Presses go through useStoryActions,
 * which takes the target to open first and the one to fall back on second. A shared flag set by
 * the pan keeps the click that ends a swipe from counting as a press.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useOnMount } from '@/components/hooks';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useExploreUser } from '../../state/data/member-and-plans';
import { useStories } from '../../state/use-stories';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import type { ItemOf, WidgetProps } from '../types';
import { heightContain, heightContainCollapse } from './measures';
import { StoryCard } from './story-card';
import { useStoryActions } from './use-story-actions';

const PAN_STARTS = 5;
/**
 * Measured from the touch and not from the start of the pan. A drag of exactly 30 still leaves the
 * story as it is.
 */
const SWIPE = 30;

type Props = ItemOf<'ExploreWidgetStoryV2'> & { parent: WidgetProps };

function useStoryTracking(partnerId: string | null) {
  const { trackEvent } = useTrackEvent();
  const { userHasPlan } = useExploreUser();
  const { getCounterStories } = useStories();
  // The shown-stories counter is read when an event is sent, so it holds the count of that moment
  // and not that of the last render.
  return (name: string) =>
    trackEvent({
      name,
      args: {
        user_status: userHasPlan ? 'subscriber' : 'member',
        journey: 'find_an_activity',
        step: 'explore',
        feature: 'explore_partner_display',
        screen: 'explore_initial_page',
        label: 'explore_initial_page',
        partnerId,
        timesShownStories: getCounterStories(),
      },
    });
}

export function StoryItem({ content, partnerId, parent }: Props) {
  const { t } = useTranslation('explore_ux');
  const track = useStoryTracking(partnerId);
  const { goTo, isActivating } = useStoryActions(parent.ctaButton);
  const isFocused = useIsFocused();
  const [activeIndex, setActiveIndex] = useState(0);
  // Whether a swipe has just ended, after which a mouse also sends a click.
  const isSwiping = useSharedValue(false);
  // Where the finger touched the card. The library measures from where it recognised the gesture,
  // which on a busy screen may be close to its end.
  const touchedAt = useSharedValue(0);

  const stories = content ?? [];
  // At least 1, because a remainder by 0 would make the index NaN when there are no stories.
  const count = stories.length || 1;
  // Adding count keeps the index from going negative. With 3 stories, a step of -1 from 0 gives (0
  // - 1 + 3) % 3 = 2, and a step of 1 from 2 gives 0.
  const move = (step: number) => setActiveIndex((index) => (index + step + count) % count);

  useOnMount(() => track(TRACK_EVENT.WIDGET_EXPLORE_PARTNER_DISPLAY));

  // Moves on to the next story when the member leaves the screen.
  const [wasFocused, setWasFocused] = useState(isFocused);
  // State is set during render here, and the comparison stops it from looping: the next render
  // finds both values equal.
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused);
    if (!isFocused) move(1);
  }

  const pan = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-PAN_STARTS, PAN_STARTS])
    .onBegin(({ absoluteX }) => touchedAt.set(absoluteX))
    .onStart(() => isSwiping.set(true))
    .onEnd(({ absoluteX }, isCompleted) => {
      // Cleared in a later task, so that a click sent by the same release still finds the flag
      // set.
      setTimeout(() => isSwiping.set(false));
      const way = absoluteX - touchedAt.get();
      if (!isCompleted || Math.abs(way) <= SWIPE) return;
      track(TRACK_EVENT.EXPLORE_PARTNER_DISPLAY_SCROLLED);
      // A touch at 200 released at 150 gives -50, a swipe to the left, which shows the next story.
      move(way < 0 ? 1 : -1);
    });

  return (
    <Box
      testID="story"
      height={parent.collapse ? heightContainCollapse : heightContain}
      bg="elements.backgroundAndDisabled"
      onLayout={parent.onLayout}
    >
      {parent.collapse && (
        <Text.Body2 bold accessibilityRole="header" ph="medium" pt="medium" pb="small">
          {t('widget.story.exclusively.vantora')}
        </Text.Body2>
      )}
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Box collapsable={false}>
          <StoryCard
            widget={parent}
            stories={stories}
            activeIndex={activeIndex}
            isActivating={isActivating}
            handleNext={() => move(1)}
            onPress={() => {
              if (isSwiping.get()) return;
              track(TRACK_EVENT.EXPLORE_PARTNER_DISPLAY_SELECTED);
              goTo(parent.ctaWidget, parent.ctaButton);
            }}
            onButtonPress={() => {
              track(TRACK_EVENT.CTA_EXPLORE_WIDGET_ACTIVATE_PARTNER_APP);
              goTo(parent.ctaButton, parent.ctaWidget);
            }}
          />
        </Box>
      </GestureDetector>
    </Box>
  );
}
