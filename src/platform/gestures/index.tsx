/*
 * Puts the children inside the gesture library's root view, which fills its parent because of
 * `flex: 1`.
 */
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { GestureRoot as Contract } from './types';

const { root } = StyleSheet.create({ root: { flex: 1 } });

export const GestureRoot: Contract = ({ children }) => (
  <GestureHandlerRootView style={root}>{children}</GestureHandlerRootView>
);
