import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/animations';
import { GlobalOverlayManager } from '@/components/overlay';
import { logoutUser } from '@/session/user';
import { wait } from '@/shell/helpers';
import { store } from '@/store';

/** The signed-out start needs this long to stand after a logout. */
const PAUSE_AFTER_LOGOUT = 2000;

/** A silent server holds a sign-out up for many seconds, in which the member must see that it runs. */
export async function signOutInSight(origin: string) {
  const content = (
    <View style={styles.page}>
      <Spinner size={48} />
    </View>
  );
  GlobalOverlayManager.showModal({ content });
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
