import { type ReactNode, useState } from 'react';
import { Box, type BoxProps } from '@/design-system/kit';
import { Picture, type PictureProps } from '@/platform/image';

type RemoteImageProps = Omit<BoxProps, 'as' | 'children'> &
  Partial<Omit<PictureProps, 'uri'>> & {
    uri: string | null | undefined;
    /** Stands in the middle when there is no address, or nothing comes from it. */
    fallback?: ReactNode;
  };

/** A box that a cached picture fills. Screen readers pass it by unless it has a label. */
export function RemoteImage({
  uri,
  fallback,
  resizeMode = 'cover',
  priority = 'normal',
  grayscale = false,
  onLoad,
  onError,
  ...box
}: RemoteImageProps) {
  const [broken, setBroken] = useState<string>();
  const isNamed = box.accessibilityLabel !== undefined;

  return (
    <Box
      accessible={isNamed}
      accessibilityRole={isNamed ? 'image' : undefined}
      accessibilityIgnoresInvertColors
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      {...box}
    >
      {uri && uri !== broken ? (
        <Picture
          {...{ uri, resizeMode, priority, grayscale, onLoad }}
          onError={() => {
            setBroken(uri);
            onError?.();
          }}
        />
      ) : (
        fallback
      )}
    </Box>
  );
}
