import { StyleSheet, View } from 'react-native';
import { Loading } from '@/session/user-provider';

/** Stands while it is being found out where the member goes. */
export function LoadingScreen() {
  return (
    <View accessible accessibilityRole="progressbar" style={styles.screen}>
      <Loading />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
