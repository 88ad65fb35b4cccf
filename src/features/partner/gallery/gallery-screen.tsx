/*
 * Shows a partner's photos full screen on black, starting at the index from the route. The arrow
 * in the header and useBackPress share one function that restores the orientation before leaving.
 * A trace runs from the screen's mount until the gallery reports the end of a load.
 */
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { useBackPress } from '@/components/hooks';
import { Gallery } from '@/components/media';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { PerformanceTraces } from '@/shell/helpers';
import { PARTNER_PAGE_TRACES } from '../traces';
import { useTrackRecord, useVisitRecord } from '../tracking';
import { PartnerGalleryHeader } from './gallery-header';
import { useRestoreOrientationBeforeBack } from './use-restore-orientation-before-back';

/**
 * Start and stop have to use the same trace, hence one constant for both.
 */
const TRACE = PARTNER_PAGE_TRACES.TO_GALLERY_PHOTO_LOADED;

function PartnerGallery({ route }: ScreenProps<'PartnerGallery'>) {
  const { partner, photos, index, gallerySync } = route.params;
  const { restoreOrientation } = useRestoreOrientationBeforeBack();

  useBackPress(restoreOrientation);
  useEffect(() => PerformanceTraces.startTracing(TRACE), []);
  // An index outside the list, or an empty list, gives an undefined photo_id instead of throwing.
  useTrackRecord('PV_partner_photo', {
    photo_position: index,
    photo_id: photos[index]?.id,
    ...useVisitRecord(partner.id, partner.type),
  });

  return (
    <SafeAreaView backgroundColor="black">
      <StatusBar animated barStyle="light-content" />
      <PartnerGalleryHeader partner={partner} onBackPress={restoreOrientation} />
      <Gallery
        index={index}
        photos={photos}
        gallerySync={gallerySync}
        onLoadEnd={() => PerformanceTraces.stopTracing(TRACE)}
      />
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(PartnerGallery);
