import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/animations';
import { GlobalOverlayManager } from '@/components/overlay';
import { logoutUser } from '@/session/user';
import { wait } from '@/shell/helpers';
import { t } from '@/shell/i18n';
import { store } from '@/store';

/** How long the signed-out start takes to show after a sign-out. */
const PAUSE_AFTER_LOGOUT = 2000;

/**
 * Signs out behind a spinner, because a server that doesn't answer can delay it by many seconds.
 */
export async function signOutInSight(origin: string) {
  const content = (
    <View style={styles.page}>
      <Spinner size={48} />
    </View>
  );
  GlobalOverlayManager.showModal({ content, 'aria-label': t('accessibility.control.loading') });
  try {
    await store.dispatch(logoutUser(origin));
    await wait(PAUSE_AFTER_LOGOUT);
  } finally {
    GlobalOverlayManager.close();
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
