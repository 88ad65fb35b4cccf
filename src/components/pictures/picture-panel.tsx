import { StyleSheet } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { Box, type Color } from '@/design-system/kit';
import { LatePicture, type PictureName } from './late-picture';

/**
 * A coloured panel with a drawing at the top of a page; it fills the space that the rest leaves.
 */
export function PicturePanel({ name, ground }: { name: PictureName; ground: Color }) {
  return (
    <InaccessibleContainer style={styles.panel}>
      <Box flex={1} bg={ground} style={styles.ground}>
        <LatePicture name={name} width="100%" height="100%" style={styles.picture} />
      </Box>
    </InaccessibleContainer>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'stretch', minHeight: 96 },
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: 36,
    borderBottomRightRadius: 36,
    paddingTop: 8,
    paddingBottom: 40,
  },
  picture: { maxHeight: 288 },
});
