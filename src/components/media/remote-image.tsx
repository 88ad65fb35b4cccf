import { type ReactNode, useState } from 'react';
import { Box, type BoxProps } from '@/design-system/kit';
import { Picture, type PictureProps } from '@/platform/image';

type RemoteImageProps = Omit<BoxProps, 'as' | 'children'> &
  Partial<Omit<PictureProps, 'uri'>> & {
    uri: string | null | undefined;
    /** Shown when there is no address, or the picture can't be loaded. */
    fallback?: ReactNode;
  };

/** A picture that is cached and fills its box. Screen readers skip it unless it has a label. */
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
