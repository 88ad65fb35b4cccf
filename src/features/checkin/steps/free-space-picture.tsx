import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { LatePicture, type PictureName } from '@/components/pictures';

/** There is none while pending, so that nothing distracts from the code. */
const PICTURES: Partial<Record<string, PictureName>> = {
  REQUEST: 'Shoe',
  LOADING: 'Shoe',
  CONFIRMED: 'FinishLine',
};

const LEAST_ROOM = 130;

/**
 * Fills the space that the ticket and the buttons leave, and shows a drawing if there is enough.
 */
export function FreeSpacePicture({ state }: { state: string }) {
  const [room, setRoom] = useState(0);
  const name = PICTURES[state];
  const side = Math.min(room - 16, 260);
  return (
    <InaccessibleContainer
      style={styles.room}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      {name && room >= LEAST_ROOM && (
        <LatePicture name={name} width={side} height={side} style={styles.picture} />
      )}
    </InaccessibleContainer>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, minHeight: 16, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
});
