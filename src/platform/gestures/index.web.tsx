import { StyleSheet, View } from 'react-native';
import type { GestureRoot as Contract } from './types';

const { root } = StyleSheet.create({ root: { flex: 1 } });

/** The kit listens to each element by itself here, so the start need not load it. */
export const GestureRoot: Contract = ({ children }) => <View style={root}>{children}</View>;
