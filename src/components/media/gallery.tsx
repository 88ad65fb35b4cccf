import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { startTransition, useEffect, useState } from 'react';
import { GalleryAnimation } from '@/design-system/assets';
import { Box, waiting } from '@/design-system/kit';
import { onOpened } from '@/platform/screen-transition';
import { Dots } from './dots';
import { Slides } from './slides';
import type { Photo } from './types';

interface GalleryProps {
  /** Position of the photo to begin with. */
  index: number;
  photos: readonly Photo[];
  onLoadEnd?: () => void;
  /** Called with each new position, before the gallery itself shows it. */
  gallerySync?: (position: number) => void;
}

/** Photos as large as the screen, drawn once the screen that holds them has opened. */
export function Gallery({ index, photos, onLoadEnd, gallerySync }: GalleryProps) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const [current, setCurrent] = useState(index);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    if (isReady) return;
    return onOpened(navigation, () => startTransition(() => setIsReady(true)));
  }, [navigation, isReady]);

  if (!isReady)
    return (
      <Box flex={1} alignItems="center" justifyContent="center" {...waiting()}>
        <GalleryAnimation size={350} />
      </Box>
    );

  const move = (position: number) => {
    gallerySync?.(position);
    setCurrent(position);
  };

  return (
    <Box flex={1} alignItems="center" justifyContent="flex-end">
      <Slides photos={photos} current={current} onMove={move} onLoadEnd={onLoadEnd} />
      {photos.length > 1 && <Dots length={photos.length} current={current} />}
    </Box>
  );
}
