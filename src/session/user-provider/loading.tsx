import { StyleSheet, View } from 'react-native';
import { LoadingAnimation } from '@/design-system/assets';

export function Loading() {
  return <LoadingAnimation size={48} />;
}

/** Stands in for a screen that is not there yet. */
export function LoadingView() {
  return (
    <View accessible accessibilityRole="progressbar" style={styles.screen}>
      <Loading />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
