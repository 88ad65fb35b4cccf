import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingAnimation, palette } from '@/design-system/assets';
import { waiting } from '@/design-system/kit';

/** In milliseconds. Most screens are there sooner, and a ring that only blinks up unsettles. */
const PATIENCE = 250;

export function Loading() {
  return <LoadingAnimation size={48} />;
}

/** Stands in for a screen that is not there yet. */
export function LoadingView() {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View {...waiting()} style={styles.screen}>
      {isLate && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The ground of most screens, so that nothing flashes between two of them.
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.sand,
  },
});
