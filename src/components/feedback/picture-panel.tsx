/*
 * Fills the upper part of a feedback with a picture on a coloured ground, both picked by `lookOf`
 * from the type.
 */
import { StyleSheet } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { Box } from '@/design-system/kit';
import { LatePicture } from './late-picture';
import { lookOf } from './look';

/** A coloured ground with a drawing, as high as the texts below leave room. */
export function PicturePanel({ type }: { type: string | undefined }) {
  // A missing or unknown type gives the success look, so there is a picture and a colour for it
  // too.
  const { picture, soft } = lookOf(type);
  return (
    <InaccessibleContainer style={styles.panel}>
      <Box flex={1} bg={soft} style={styles.ground}>
        <LatePicture name={picture} width="100%" height="100%" />
      </Box>
    </InaccessibleContainer>
  );
}

/**
 * The hidden overflow cuts the drawing off at the rounded lower corners.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'stretch', minHeight: 0 },
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: 36,
    borderBottomRightRadius: 36,
    paddingBottom: 40,
    paddingTop: 8,
  },
});
