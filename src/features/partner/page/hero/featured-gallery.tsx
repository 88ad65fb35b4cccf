/*
 * Shows an exclusive partner's photos as a swipeable strip that fades out as the page scrolls. The
 * outer component owns the fade and a placeholder, which it removes after the first load. The
 * inner one keeps the current position, which feeds the counter, the dots and the keyboard stop.
 * Pressing a photo opens the full gallery and hands it a function to move this strip along.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { UnreadOnPhones } from '@/components/accessibility';
import { Carousel, type CarouselHandle } from '@/components/carousel';
import { mapRange } from '@/components/headers';
import { type Photo, RemoteImage } from '@/components/media';
import { Box, Skeleton, Text } from '@/design-system/kit';
import { type LiveValue, LiveView } from '@/platform/live-values';
import { Pressable } from '@/platform/press-guard';
import type { Album } from '../../gallery/album';
import { usePageTracker } from '../tracker-context';
import { IMAGE_HEIGHT, type Range } from './use-featured-gallery';

/** Darkens the upper and lower edge, where white bars may lie on a white photo. */
const SHADE = ['rgba(0,0,0,0.32)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0.32)'] as const;

/**
 * Draws one bar per photo, sharing the width equally. It ignores touches, so a swipe that starts
 * on the bars reaches the carousel.
 */
function Dots({ photos, current }: { photos: readonly Photo[]; current: number }) {
  return (
    <Box flexDirection="row" ph="medium" pb="small" pointerEvents="none">
      {photos.map(({ id }, place) => (
        <Box
          key={id}
          flex={1}
          height={2}
          mh="xxxsmall"
          bg="white"
          bRadius="circle"
          opacity={place === current ? 1 : 0.5}
        />
      ))}
    </Box>
  );
}

function Photos({ partner, photos, tag, onLoad }: Album & { tag: ReactNode; onLoad: () => void }) {
  const navigation = useNavigation();
  const track = usePageTracker();
  const carousel = useRef<CarouselHandle>(null);
  // Zero-based, and updated when the carousel settles on a photo. The counter adds one, so the
  // third of five photos reads 3/5.
  const [current, setCurrent] = useState(0);
  const counter = `${current + 1}/${photos.length}`;

  // The reported position is zero-based too, unlike the spoken label.
  function open(index: number) {
    track('featured_gallery_partner_photo_selected', { photo_position: index });
    // Lets the gallery screen bring this carousel to the photo last viewed there. The ref is read
    // at the time of the call, so nothing happens if the carousel is gone by then.
    const gallerySync = (position: number) => carousel.current?.snapToItem(position, false);
    navigation.navigate('PartnerGallery', { partner, photos, index, gallerySync });
  }

  // Order is stacking order here: carousel, shade, then tag and counter. The shade takes no
  // touches, and box-none on the containers lets swipes through while the tag can still be
  // pressed.
  return (
    <>
      <Carousel
        ref={carousel}
        data={photos}
        keyExtractor={({ id }) => id}
        firstItem={current}
        initialNumToRender={1}
        maxToRenderPerBatch={2}
        onSnapToItem={setCurrent}
        renderItem={({ item, index }) => (
          <UnreadOnPhones>
            <Pressable
              role="button"
              aria-label={`${index + 1}/${photos.length}`}
              // The keyboard stops at the current photo only, because the screen that it opens
              // shows all of them.
              tabIndex={index === current ? 0 : -1}
              onPress={() => open(index)}
              style={styles.photo}
              testID={`featured-photo-${index}`}
            >
              <RemoteImage
                uri={item.uri}
                height={IMAGE_HEIGHT}
                bg="clear"
                priority={index === 0 ? 'high' : 'normal'}
                onLoad={onLoad}
              />
            </Pressable>
          </UnreadOnPhones>
        )}
      />
      <LinearGradient
        colors={SHADE}
        locations={[0, 0.25, 0.7, 1]}
        style={[StyleSheet.absoluteFill, styles.untouched]}
      />
      <Box position="absolute" left={0} right={0} bottom={0} pointerEvents="box-none">
        <Box
          flexDirection="row"
          alignItems="center"
          ph="medium"
          pb="small"
          pointerEvents="box-none"
        >
          {tag}
          <Box aria-hidden ml="auto" ph="xxsmall" pv="xxxsmall" bg="white" bRadius="small">
            <Text.Overline>{counter}</Text.Overline>
          </Box>
        </Box>
        <Dots photos={photos} current={current} />
      </Box>
    </>
  );
}

/**
 * Adds to Album what the frame itself needs. The tag is not taken out in the destructuring below,
 * so it travels on to the photos inside the rest object.
 */
interface FeaturedGalleryProps extends Album {
  inputRange: Range;
  scrollYSharedValue: LiveValue<number>;
  tag: ReactNode;
}

/** Large photos at the top of an exclusive partner's page. */
export function FeaturedGallery({
  inputRange,
  scrollYSharedValue,
  ...album
}: FeaturedGalleryProps) {
  const { width } = useWindowDimensions();
  // Becomes true with the first photo that loads, whichever it is, and is not reset. The
  // placeholder lies outside the layout flow, so removing it moves nothing.
  const [hasPhoto, setHasPhoto] = useState(false);
  return (
    <LiveView
      follows={scrollYSharedValue}
      styleAt={(offset) => {
        'worklet';
        // The fade is the reverse of the one in the page's navigation header: opaque at the start
        // of the range, gone at its end. A missing offset counts as 0, the unscrolled page.
        return { opacity: mapRange(offset ?? 0, inputRange, [1, 0]) };
      }}
      style={styles.frame}
      testID="featured-gallery"
    >
      {!hasPhoto && (
        <Skeleton position="absolute" width={width} height={IMAGE_HEIGHT} bRadius={0} />
      )}
      {album.photos.length > 1 && <Photos {...album} onLoad={() => setHasPhoto(true)} />}
    </LiveView>
  );
}

/**
 * The frame's height is the constant from which the hook also computes its scroll ranges. A
 * different height here would make the header's background appear too early or too late.
 */
const styles = StyleSheet.create({
  frame: { height: IMAGE_HEIGHT },
  // The photo fills the screen's width, so a focus ring outside it would be cut off.
  photo: { outlineOffset: -3 },
  untouched: { pointerEvents: 'none' },
});
