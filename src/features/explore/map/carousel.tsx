/*
 * Shows the map's results as a row of snapping cards and keeps it in step with the selected
 * marker. Scrolling feeds a shared value that scales the cards, and separately yields the index of
 * the card in view, which is reported to the owner. In the other direction, `currentIndex` is only
 * read on mounting; later moves have to go through the list's `ref`. A pressed marker moves the
 * accessibility focus to its card.
 */
import { type ReactNode, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
  type View,
  type ViewToken,
} from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useWhen } from '@/components/hooks';
import { Box } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { useConfig } from '@/store';
import type { Widget } from '../query/types';
import { navigateToItemRoute } from '../results/navigate-to-entity';
import { useZeroResults } from '../results/use-zero-results';
import { Attempt, EntityType } from '../state/constants';
import { useAllPlans, useExploreSelectedPlan } from '../state/hooks';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { FacilityItem, usePlanTag } from '../widgets/cards/facility-item';
import type { MapItem } from './items';

const ITEM_WIDTH = 336;
const ITEM_MARGIN = 4;
/** The least margin beside a card, so that its neighbours stay visible on narrow phones. */
const LEAST_SIDE = 16;
/**
 * Defined outside the component because a `FlatList` doesn't allow this config to change. Waiting
 * for interaction keeps the opening of the list from selecting a marker by itself.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 50, waitForInteraction: true };

interface ScaledProps {
  index: number;
  /**
   * Distance between the starts of two neighbouring cards, margins included.
   */
  step: number;
  scrollX: SharedValue<number>;
  /** Whether the card's marker has just been pressed. */
  isAwaited: boolean;
  /**
   * Called once the focus has been handed to the card, so the owner can forget the pressed marker.
   */
  onReached: () => void;
  children: ReactNode;
}

function Scaled({ index, step, scrollX, isAwaited, onReached, children }: ScaledProps) {
  const card = useRef<View>(null);
  useWhen(isAwaited, () => {
    // The card may not be mounted; `onReached` is called all the same, so the owner isn't left
    // waiting.
    if (card.current) accessibility.focus(card.current);
    onReached();
  });

  // The quotient is the distance from the centre in cards. With a step of 344 and an offset of
  // 172, card 0 is at 0.5 and gets a height of 0.925; from one whole card away on, it stays at
  // 0.85.
  const scale = useAnimatedStyle(() => ({
    transform: [
      { scaleY: interpolate(scrollX.get() / step - index, [-1, 0, 1], [0.85, 1, 0.85], 'clamp') },
    ],
  }));
  return (
    <Animated.View ref={card} style={[{ justifyContent: 'flex-end' }, scale]}>
      {children}
    </Animated.View>
  );
}

export interface CarouselProps {
  ref: Ref<FlatList<MapItem>>;
  items: readonly MapItem[];
  widget?: Widget;
  /**
   * Sets the opening position only; a later change doesn't scroll the list.
   */
  currentIndex: number;
  /**
   * The marker that was just pressed. The keyboard and screen readers go on at its card, which they
   * would reach only after all other markers.
   */
  pressedIndex?: number;
  onReached: () => void;
  onChangeIndex: (index: number) => void;
}

/**
 * The cards below the map. The carousel opens at the selected marker, and scrolling it selects
 * another one.
 */
export function Carousel(props: CarouselProps) {
  const { ref, items, widget, currentIndex, pressedIndex, onReached, onChangeIndex } = props;
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = useExploreSelectedPlan();
  const { attempt, isExpanded } = useZeroResults();
  const isAllPlans = useAllPlans() && !selectedPlan;
  const showExclusivePartners = useConfig('enableExclusivePartners');
  const tagFor = usePlanTag();
  // A tag takes up room below the card, so such cards get a smaller bottom margin.
  const cardHasTag = !selectedPlan || isExpanded;

  const { width } = useWindowDimensions();
  // A window 360 wide gives cards of 328 and a step of 336; from 368 on, cards have their full 336
  // and a step of 344.
  const cardWidth = Math.min(ITEM_WIDTH, width - 2 * LEAST_SIDE);
  const step = cardWidth + 2 * ITEM_MARGIN;

  // Frozen at the first render, because the list's start index and the start of `scrollX` must
  // agree and must not follow each scroll.
  const [firstIndex] = useState(currentIndex);
  // Starts at the opening offset, so the selected card has its full height before any scroll event
  // arrives.
  const scrollX = useSharedValue(firstIndex * step);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.set(contentOffset.x);
  });

  // The list never replaces its handler, so that only stores the index.
  const [viewedIndex, setViewedIndex] = useState<number>();
  // With no card in view the index becomes undefined, which the effect below ignores, so the last
  // selection stays.
  const onViewableItemsChanged = ({ viewableItems }: { viewableItems: ViewToken[] }) =>
    setViewedIndex(viewableItems[0]?.index ?? undefined);
  // Always calls the latest `onChangeIndex` without being a dependency, so a new callback alone
  // doesn't report the same index again.
  const report = useEffectEvent(onChangeIndex);
  useEffect(() => {
    if (viewedIndex !== undefined) report(viewedIndex);
  }, [viewedIndex]);

  // Runs when a drag ends, so scrolling by code isn't counted. The offset is the one at release,
  // before the list has snapped.
  function trackScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const label = 'explore_result';
    trackEvent({ name: TRACK_EVENT.EXPLORE_RESULT_INSPECTED, args: { label } });
    trackEvent({
      name: TRACK_EVENT.MAP_CAROUSEL_SCROLLED,
      args: {
        label,
        scrollX: nativeEvent.contentOffset.x,
        scrollSize: nativeEvent.contentSize.width,
      },
    });
  }

  function handleItemPress(item: MapItem, index: number) {
    // An item without an id has no page to open; its key falls back to its index.
    if (!item.id) return;
    navigateToItemRoute({
      widgetId: widget?.id ?? '',
      item,
      index,
      trackEvent,
      plan: selectedPlan,
      selectedPlanId: selectedPlan?.id,
      attempt: isAllPlans ? Attempt.ALL_PLANS : attempt,
      entityType: widget?.entityType ?? EntityType.FACILITY,
    });
  }

  // `getItemLayout` lets the list open at `firstIndex` without measuring the cards before it. Its
  // offsets leave out the side padding on purpose: scrolled to `step * index`, a card begins
  // exactly that padding from the left edge and so is centred. In a window 360 wide the padding is
  // 12, and the card's own margin of 4 makes up the 16 of `LEAST_SIDE`.
  return (
    <Animated.FlatList
      ref={ref}
      testID="carousel-map"
      horizontal
      data={items}
      keyExtractor={({ id }, index) => `${id || 'fallback'}-${index}`}
      getItemLayout={(_, index) => ({ length: step, offset: step * index, index })}
      initialScrollIndex={firstIndex}
      initialNumToRender={20}
      maxToRenderPerBatch={20}
      windowSize={42}
      removeClippedSubviews={false}
      showsHorizontalScrollIndicator={false}
      snapToInterval={step}
      snapToAlignment="start"
      decelerationRate="fast"
      disableIntervalMomentum
      contentContainerStyle={{ paddingHorizontal: (width - step) / 2 }}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={onViewableItemsChanged}
      onScroll={onScroll}
      scrollEventThrottle={16}
      onScrollEndDrag={trackScroll}
      renderItem={({ item, index }) => (
        <Scaled
          index={index}
          step={step}
          scrollX={scrollX}
          isAwaited={index === pressedIndex}
          onReached={onReached}
        >
          <Box
            width={cardWidth}
            minHeight={104}
            mh={ITEM_MARGIN}
            mb={cardHasTag ? 'xxsmall' : 'large'}
            ph="small"
            pt="small"
            bg="white"
            bRadius={8}
            elevation="medium"
          >
            <FacilityItem
              divided={false}
              showRating={widget?.showRating ?? false}
              ratingPosition="right"
              lineHeight="small"
              showExclusivePartners={showExclusivePartners}
              {...item}
              tag={tagFor(item.productPlans)}
              onPress={() => handleItemPress(item, index)}
            />
          </Box>
        </Scaled>
      )}
    />
  );
}
