import { StyleSheet, View } from 'react-native';
import { isShut, notePress } from './guard';
import type * as Contract from './types';

export { arrive } from './arrive';
export { useArrival } from './use-arrival';

/** Who takes a touch is asked from the outside in; scrolling goes its own way. */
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
