import { StyleSheet, View } from 'react-native';
import type { GestureRoot as Contract } from './types';

const { root } = StyleSheet.create({ root: { flex: 1 } });

/**
 * A plain view, because in browsers the gesture library needs no root, and so isn't loaded at the
 * start.
 */
export const GestureRoot: Contract = ({ children }) => <View style={root}>{children}</View>;
