import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { ArrivingView } from '@/platform/motion';
import type { IllustrationProps } from '@/resources/illustrations';

/** A drawing that fills the space the texts leave, and shrinks first on a small phone. */
export function PictureStage({ picture: Picture }: { picture: ComponentType<IllustrationProps> }) {
  return (
    <InaccessibleContainer style={styles.stage}>
      <ArrivingView style={styles.picture}>
        <Picture width="100%" height="100%" />
      </ArrivingView>
    </InaccessibleContainer>
  );
}

const styles = StyleSheet.create({
  stage: { flexGrow: 1, flexBasis: 112, justifyContent: 'center', paddingVertical: 8 },
  picture: { flex: 1, maxHeight: 312 },
});
