import { useRef } from 'react';
import {
  FlatList,
  type GestureResponderEvent,
  Image,
  Pressable,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import type { Photo } from './types';

interface SlidesProps {
  photos: readonly Photo[];
  current: number;
  onMove: (position: number) => void;
  onLoadEnd?: () => void;
}

/** One photo to a screen. It is swiped, or pressed near its side by those who have a mouse. */
export function Slides({ photos, current, onMove, onLoadEnd }: SlidesProps) {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<Photo>>(null);

  const follow = (offset: number) => {
    const position = Math.min(photos.length - 1, Math.max(0, Math.round(offset / width)));
    if (position !== current) onMove(position);
  };

  const turn = ({ nativeEvent }: GestureResponderEvent) => {
    const next = nativeEvent.pageX < width / 2 ? current - 1 : current + 1;
    if (next >= 0 && next < photos.length) list.current?.scrollToIndex({ index: next });
  };

  return (
    <FlatList
      // A turned phone has another width, and the photo in sight stays the same.
      key={width}
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      data={photos}
      keyExtractor={({ id }) => id}
      getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
      initialScrollIndex={current}
      initialNumToRender={1}
      maxToRenderPerBatch={2}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      scrollEventThrottle={16}
      style={styles.fill}
      renderItem={({ item, index }) => (
        <Pressable
          accessible={false}
          focusable={false}
          onPress={turn}
          style={[styles.slide, { width }]}
        >
          <Image
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${index + 1}/${photos.length}`}
            source={{ uri: item.uri }}
            resizeMode="contain"
            onLoadEnd={onLoadEnd}
            style={styles.photo}
          />
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignSelf: 'stretch' },
  slide: { flex: 1 },
  photo: { flex: 1 },
});
