/*
 * Shows photos in a paged list whose pages are as wide as the measured frame. A swipe and a press
 * both end in scrolling, and the scroll offset alone decides which position is reported through
 * `onMove`. The parent keeps that position and passes it back as `current`.
 */
import { useRef, useState } from 'react';
import {
  FlatList,
  type GestureResponderEvent,
  Image,
  type LayoutRectangle,
  StyleSheet,
  View,
} from 'react-native';
import { Pressable } from '@/platform/press-guard';
import type { Photo } from './types';

interface SlidesProps {
  photos: readonly Photo[];
  /**
   * Sets where the list begins when it is mounted. A later change doesn't scroll it.
   */
  current: number;
  onMove: (position: number) => void;
  onLoadEnd?: () => void;
}

/** One photo at a time. It is swiped, or pressed near its side by those who have a mouse. */
export function Slides({ photos, current, onMove, onLoadEnd }: SlidesProps) {
  const [frame, setFrame] = useState<LayoutRectangle>();
  const list = useRef<FlatList<Photo>>(null);
  // Until the frame is measured the width is 0 and no list is mounted, so `follow` never divides
  // by 0.
  const { x = 0, width = 0, height = 0 } = frame ?? {};

  const follow = (offset: number) => {
    // With a width of 400, an offset of 620 is 1.55 pages and gives position 2. The limits matter
    // when the list bounces: an offset of -300 would give -1 without them.
    const position = Math.min(photos.length - 1, Math.max(0, Math.round(offset / width)));
    // Scrolling reports many offsets for one page, but the parent should hear of a change only
    // once.
    if (position !== current) onMove(position);
  };

  const turn = ({ nativeEvent }: GestureResponderEvent) => {
    // In a frame from 0 to 400, a press at 150 goes back and one at 250 goes on.
    const next = nativeEvent.pageX < x + width / 2 ? current - 1 : current + 1;
    // At either end nothing happens, since `scrollToIndex` fails outside the list. `onMove` isn't
    // called here: the scrolling reaches `follow`.
    if (next >= 0 && next < photos.length) list.current?.scrollToIndex({ index: next });
  };

  return (
    <View
      testID="slides"
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
      style={styles.frame}
    >
      {width > 0 && (
        <FlatList
          // A turned phone has another width: the list is mounted again at the same photo.
          key={width}
          ref={list}
          horizontal
          pagingEnabled
          role="group"
          aria-label={`${current + 1}/${photos.length}`}
          showsHorizontalScrollIndicator={false}
          data={photos}
          keyExtractor={({ id }) => id}
          getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
          initialScrollIndex={current}
          initialNumToRender={1}
          maxToRenderPerBatch={2}
          onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
            // A browser may report a last offset of 0 after the screen has closed.
            if (layoutMeasurement?.width !== 0) follow(contentOffset.x);
          }}
          scrollEventThrottle={16}
          renderItem={({ item, index }) => (
            <Pressable accessible={false} focusable={false} onPress={turn}>
              <Image
                accessible
                accessibilityRole="image"
                accessibilityLabel={`${index + 1}/${photos.length}`}
                source={{ uri: item.uri }}
                resizeMode="contain"
                onLoad={onLoadEnd}
                style={{ width, height }}
              />
            </Pressable>
          )}
        />
      )}
    </View>
  );
}

/**
 * The gallery centres its children, so without `stretch` the frame would not take the full width.
 */
const styles = StyleSheet.create({ frame: { flex: 1, alignSelf: 'stretch' } });
