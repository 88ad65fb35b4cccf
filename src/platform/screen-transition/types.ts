import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/**
 * Calls back when the screen has moved into its place. What is heavy to draw waits for that, so the
 * movement stays smooth.
 */
export type OnOpened = (
  navigation: Pick<NativeStackNavigationProp<ParamListBase>, 'addListener'>,
  listener: () => void,
) => () => void;
