/*
 * Shows the partner's ordinary photos in a carousel, tracks swipes and presses, and opens the
 * gallery at the pressed photo. It also ends the performance trace for the first batch of photos.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { PictureCarousel } from '@/components/media';
import { PerformanceTraces } from '@/shell/helpers';
import type { Album } from '../../gallery/album';
import { PARTNER_PAGE_TRACES } from '../../traces';
import { usePageTracker } from '../tracker-context';

const BATCH_SIZE = 3;

export function PhotoCarousel({ partner, photos }: Album) {
  const navigation = useNavigation();
  const track = usePageTracker();
  const loaded = useRef(0);

  // The trace stops exactly once, at the load that completes the first batch. Five photos stop it
  // at the third load, two photos at the second; later loads no longer equal that number and
  // return early.
  function countLoad() {
    loaded.current += 1;
    if (loaded.current !== Math.min(BATCH_SIZE, photos.length)) return;
    const trace = PARTNER_PAGE_TRACES.TO_CAROUSEL_PHOTO_LOADED;
    PerformanceTraces.putAttribute(trace, 'batch_size', String(loaded.current));
    PerformanceTraces.stopTracing(trace);
  }

  function open({ index }: { index: number }) {
    track('partner_photo_selected', { photo_position: index });
    navigation.navigate('PartnerGallery', { partner, photos, index });
  }

  return (
    <PictureCarousel
      photos={photos}
      batchSize={BATCH_SIZE}
      onLoadEnd={countLoad}
      onScrollEndDrag={() => track('partner_photos_inspected')}
      onPress={open}
    />
  );
}
