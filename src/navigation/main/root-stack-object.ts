import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteParams } from '../routes';

/** The signed-in screen sets and their groups are all built on this one. */
export const RootStack = createNativeStackNavigator<RouteParams>();
