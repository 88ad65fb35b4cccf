import { StyleSheet, View } from 'react-native';
import { isShut, notePress } from './guard';
import type * as Contract from './types';

export { arrive } from './arrive';
export { useArrival } from './use-arrival';

/**
 * Takes the touch before the elements inside are asked, so that they don't get it. Scrolling is not
 * affected.
 */
function takeWhileShut() {
  if (isShut()) return true;
  notePress();
  return false;
}

export const Guarded: Contract.Guarded = ({ children }) => (
  <View style={styles.fill} onStartShouldSetResponderCapture={takeWhileShut}>
    {children}
  </View>
);

function noteFreePress() {
  notePress({ free: true });
  return false;
}

export const AlwaysPressable: Contract.AlwaysPressable = ({ children }) => (
  <View onStartShouldSetResponderCapture={noteFreePress}>{children}</View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
