import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/**
 * Calls back when the screen's opening animation has ended. Content that is slow to draw waits for
 * that.
 */
export type OnOpened = (
  navigation: Pick<NativeStackNavigationProp<ParamListBase>, 'addListener'>,
  listener: () => void,
) => () => void;
