/*
 * Exercises what moves: sideways and pulled lists, a carousel, and a header and a card driven by
 * shared values. The lists write the events they hear to a log, which is printed in a caption with
 * a testID, so that order and number of events can be read from the page. The carousel prints the
 * day it has settled on in the same way. In the last section scrolling and dragging write to
 * shared values, and React state changes only when the card goes or comes back.
 */
import { useRef, useState } from 'react';
import { FlatList, ScrollView, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  FadeIn,
  FadeOut,
  interpolateColor,
  LinearTransition,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Carousel, type CarouselHandle } from '@/components/carousel';
import { NavigationHeader } from '@/components/headers';
import { icons, palette } from '@/design-system/assets';
import { Box, Button, List, Text } from '@/design-system/kit';
import { FlashList } from '@/platform/flash-list';
import { GestureRoot } from '@/platform/gestures';
import { Pressable } from '@/platform/press-guard';
import { onStage } from './stage';

const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/**
 * Serves as both the width of a card and the snap interval, so the stops at 0, 160 and 320 fall on
 * the left edges of cards. The two must stay equal, or the error would grow with each card.
 */
const CARD = 160;

/**
 * Collects entries and returns them joined by spaces, with the function that adds one. It appends
 * through an updater, so two events that arrive before the next render are both kept: 'begin' and
 * then 'end' read as 'begin end'.
 */
function useLog() {
  const [entries, setEntries] = useState<readonly string[]>([]);
  return [entries.join(' '), (entry: string) => setEntries((all) => [...all, entry])] as const;
}

/**
 * Gives the same cards and the same scroll props to four kinds of list, so differences in their
 * logs come from the list and not from its setup.
 */
function Sideways({ kind }: { kind: 'ScrollView' | 'FlatList' | 'List' | 'FlashList' }) {
  const [log, note] = useLog();
  // The key is for the ScrollView, whose children are mapped directly. The margin lies inside the
  // Pressable's fixed width, so the distance between cards stays 160.
  const card = (day: string) => (
    <Pressable key={day} role="button" onPress={() => note(day)} style={{ width: CARD }}>
      <Box bg="lightNew" p="medium" mr="xxsmall" bRadius="regular">
        <Text.Body2>{day}</Text.Body2>
      </Box>
    </Pressable>
  );
  const props = {
    horizontal: true,
    testID: kind,
    snapToInterval: CARD,
    showsHorizontalScrollIndicator: false,
    // A drag that glides on logs 'begin end rest'; a press on a card adds its day to the same log.
    onScrollBeginDrag: () => note('begin'),
    onScrollEndDrag: () => note('end'),
    onMomentumScrollEnd: () => note('rest'),
  };
  const rows = { ...props, data: DAYS, renderItem: ({ item }: { item: string }) => card(item) };
  // All four elements are created, but only the one picked by kind is returned and so mounted; the
  // rest cost no more than an object.
  const lists = {
    ScrollView: <ScrollView {...props}>{DAYS.map(card)}</ScrollView>,
    FlatList: <FlatList {...rows} />,
    List: <List {...rows} />,
    FlashList: <FlashList {...rows} />,
  };
  return (
    <Box gap="xxxsmall">
      <Box height={64}>{lists[kind]}</Box>
      <Text.Caption testID={`${kind}-log`}>{`${kind}: ${log}`}</Text.Caption>
    </Box>
  );
}

export const SidewaysLists = () => (
  <Box gap="small">
    <Sideways kind="ScrollView" />
    <Sideways kind="FlatList" />
    <Sideways kind="List" />
    <Sideways kind="FlashList" />
  </Box>
);

/**
 * A pull sets isRefreshing, and nothing but the button clears it. The refreshing state therefore
 * lasts as long as wanted, with no timer to race against.
 */
export function PullToRefresh() {
  const [log, note] = useLog();
  const [isRefreshing, setIsRefreshing] = useState(false);
  return (
    <Box gap="xsmall">
      <Box height={220} bg="clear" bRadius="regular" overflow="hidden">
        <FlashList
          testID="pulled"
          data={DAYS}
          refreshing={isRefreshing}
          onRefresh={() => setIsRefreshing(true)}
          onScrollBeginDrag={() => note('begin')}
          onScrollEndDrag={() => note('end')}
          onMomentumScrollEnd={() => note('rest')}
          renderItem={({ item }) => (
            <List.Item ph="medium" onPress={() => note(item)}>
              <Text.Body1>{item}</Text.Body1>
            </List.Item>
          )}
        />
      </Box>
      <Text.Caption testID="pulled-log">{`Heard: ${log}`}</Text.Caption>
      <Button small disabled={!isRefreshing} onPress={() => setIsRefreshing(false)}>
        Answer
      </Button>
    </Box>
  );
}

export function Carousels() {
  // Has to match firstItem below: the caption shows DAYS[2], Wednesday, before any snap has been
  // reported.
  const [shown, setShown] = useState(2);
  // The button moves the carousel through this handle; the last index is DAYS.length - 1, here 6,
  // Sunday.
  const carousel = useRef<CarouselHandle>(null);
  return (
    <Box gap="xsmall">
      <Carousel
        ref={carousel}
        testID="carousel"
        data={DAYS}
        sliderWidth={350}
        itemWidth={280}
        firstItem={2}
        inactiveSlideScale={0.92}
        onSnapToItem={setShown}
        renderItem={({ item }) => (
          <Box role="group" tabIndex={0} height={140} p="large" bg="stamina" bRadius="regular">
            <Text.H4 color="white">{item}</Text.H4>
          </Box>
        )}
      />
      <Text.Caption testID="carousel-shown">{DAYS[shown]}</Text.Caption>
      <Button small onPress={() => carousel.current?.snapToItem(DAYS.length - 1)}>
        To the last
      </Button>
    </Box>
  );
}

export const Reanimated = onStage(() => {
  const [isThere, setIsThere] = useState(true);
  // Both values belong to the section and not to the card, so they outlive the card when it is
  // taken away.
  const slide = useSharedValue(0);
  const offset = useSharedValue(0);
  // Writes the scroll position to offset, which the header receives directly and circle turns into
  // a colour, all without a React render.
  const follow = useAnimatedScrollHandler((event) => offset.set(event.contentOffset.y));
  // White at offset 0 and neon at 100, with a mix between them, for instance at 50.
  const circle = useDerivedValue(() =>
    interpolateColor(offset.get(), [0, 100], [palette.white, palette.neon]),
  );
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: slide.get() }] }));
  // translationX counts from the start of the drag, so it is set as it is and not added to the
  // last value.
  const pan = Gesture.Pan()
    .onChange(({ translationX }) => slide.set(translationX))
    .onEnd(({ translationX }) => {
      // Only a drag to the right of more than 120 removes the card: 121 does, 120 and -200 do not.
      // Gesture callbacks run on the UI thread, so the React setter has to be scheduled on the RN
      // runtime.
      if (translationX > 120) scheduleOnRN(setIsThere, false);
      // Runs after a removal too, so the card is back at 0 when it is mounted again.
      slide.set(withSpring(0));
    });

  // The outer animated view fades on mount and unmount while the inner one carries the drag, which
  // keeps the two animations on separate views. The button has a layout transition because it
  // changes place when the card goes or returns.
  return (
    <GestureRoot>
      <Box height={200} bg="clear" bRadius="regular" overflow="hidden" mb="small">
        <NavigationHeader
          title="Studio Norte"
          background="transparent"
          rightIcons={[{ id: 'refresh', icon: icons.Refresh, title: 'Refresh', onPress() {} }]}
          scrollYSharedValue={offset}
          iconBgColorSharedValue={circle}
        />
        <Animated.ScrollView testID="followed" tabIndex={0} onScroll={follow}>
          <View style={{ height: 600 }} />
        </Animated.ScrollView>
      </Box>
      {isThere && (
        <Animated.View entering={FadeIn} exiting={FadeOut}>
          <GestureDetector gesture={pan}>
            <Animated.View testID="swiped" style={slid}>
              <Box bg="neon" p="medium" mb="small" bRadius="regular">
                <Text.Body1>Swipe me to the right</Text.Body1>
              </Box>
            </Animated.View>
          </GestureDetector>
        </Animated.View>
      )}
      <Animated.View layout={LinearTransition}>
        <Button small onPress={() => setIsThere(true)}>
          Bring it back
        </Button>
      </Animated.View>
    </GestureRoot>
  );
});
