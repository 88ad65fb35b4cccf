/*
 * Centres the shared spinner on a full white screen while a screen loads, and offers a retry alert
 * when that loading fails.
 */
import { StyleSheet, View } from 'react-native';
import { NetworkOrUnknownErrorAlert } from '@/components/error-boundary';
import { Loading } from '@/session/user-provider';

/** Stands in for a screen that is not there yet. */
export function ScreenLoading() {
  return (
    <View accessible accessibilityRole="progressbar" style={styles.screen}>
      <Loading />
    </View>
  );
}

/**
 * The cause is always given as network, whatever really failed.
 */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return <NetworkOrUnknownErrorAlert errorCause="network" onRefresh={onRetry} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
