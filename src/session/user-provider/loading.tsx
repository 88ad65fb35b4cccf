import { ActivityIndicator, StyleSheet, View } from 'react-native';

export function Loading() {
  return <ActivityIndicator style={styles.animation} />;
}

/** Stands in for a screen while its member's profile is on the way. */
export function LoadingView() {
  return (
    <View accessible accessibilityRole="progressbar" style={styles.screen}>
      <Loading />
    </View>
  );
}

const styles = StyleSheet.create({
  animation: { width: 48, height: 48 },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
