/*
 * Draws photos of one fixed size in a list that scrolls sideways and is filled in batches. A press
 * hands the photo and its position to the caller, which decides what to open. The row holds no
 * state of its own.
 */
import { Image, StyleSheet } from 'react-native';
import { UnreadOnPhones } from '@/components/accessibility';
import { List, useNivra } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import type { Photo } from './types';

interface PictureCarouselProps {
  photos: readonly Photo[];
  /**
   * `index` starts at 0, while the spoken label counts from 1. Without this callback the photos
   * can't be pressed.
   */
  onPress?: (pressed: { item: Photo; index: number }) => void;
  onScrollEndDrag?: () => void;
  /**
   * Called once for each photo that finishes, whether it loaded or failed, so a caller may hear it
   * many times.
   */
  onLoadEnd?: () => void;
  /** How many photos are drawn at first, and how many more with each step. */
  batchSize?: number;
}

/** A row of small photos, which have no description. */
export function PictureCarousel({
  photos,
  onPress,
  onScrollEndDrag,
  onLoadEnd,
  batchSize = 3,
}: PictureCarouselProps) {
  const { t } = useTranslation('code_cross');
  const { colors, radii, spacing } = useNivra();
  // These values come from the theme and are known only while drawing; the fixed size is in
  // `styles`.
  const photoStyle = {
    borderRadius: radii.regular,
    marginRight: spacing.xsmall,
    backgroundColor: colors.clear,
  };

  // Every photo has a margin on its right, the last one too, so the right padding of the row is
  // smaller than the left.
  return (
    <UnreadOnPhones style={{ marginBottom: spacing.xlarge }}>
      <List
        horizontal
        showsHorizontalScrollIndicator={false}
        data={photos}
        keyExtractor={({ id }) => id}
        initialNumToRender={batchSize}
        maxToRenderPerBatch={batchSize}
        onScrollEndDrag={onScrollEndDrag}
        contentContainerStyle={{ paddingLeft: spacing.medium, paddingRight: spacing.xxsmall }}
        renderItem={({ item, index }) => (
          <List.Item divided={false} p={0}>
            <Pressable
              disabled={!onPress}
              role="button"
              aria-label={t('accessibility.photo', { photo: index + 1, total: photos.length })}
              onPress={() => onPress?.({ item, index })}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Image
                source={{ uri: item.uri }}
                onLoadEnd={onLoadEnd}
                style={[styles.photo, photoStyle]}
              />
            </Pressable>
          </List.Item>
        )}
      />
    </UnreadOnPhones>
  );
}

/**
 * A picture from the network has no size until it is loaded. Fixed measures keep its place in the
 * row from the start.
 */
const styles = StyleSheet.create({
  photo: { width: 120, height: 92 },
  pressed: { opacity: 0.75 },
});
