import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Svg, { FeColorMatrix, Filter, Image as SvgImage } from 'react-native-svg';
import type { Picture as Contract, PictureProps } from './types';

export type * from './types';

/** Draws the picture through an SVG filter, because the `filter` style has no greyscale on iOS. */
function GrayPicture({ uri, resizeMode, onLoad, onError }: PictureProps) {
  return (
    <>
      {/* An invisible copy, because a picture inside an SVG doesn't report its failure. */}
      <Image source={{ uri }} onLoad={onLoad} onError={onError} style={styles.unseen} />
      <Svg style={StyleSheet.absoluteFill}>
        <Filter id="gray">
          <FeColorMatrix type="saturate" values="0" />
        </Filter>
        <SvgImage
          href={{ uri }}
          width="100%"
          height="100%"
          preserveAspectRatio={resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
          filter="url(#gray)"
        />
      </Svg>
    </>
  );
}

export const Picture: Contract = (props) => {
  const { uri, resizeMode, priority, grayscale, onLoad, onError } = props;
  if (grayscale) return <GrayPicture {...props} />;
  return (
    <Image
      source={{ uri }}
      // Shows no old picture when a list reuses the row.
      recyclingKey={uri}
      cachePolicy="memory-disk"
      contentFit={resizeMode}
      priority={priority}
      onLoad={onLoad}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
};

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
