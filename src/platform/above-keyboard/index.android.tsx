import { useSyncExternalStore } from 'react';
import { Keyboard, KeyboardAvoidingView } from 'react-native';
import type { AboveKeyboardComponent } from './types';

export type * from './types';

function followKeyboard(onChange: () => void) {
  const followed = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => {
    for (const subscription of followed) subscription.remove();
  };
}

/**
 * Android windows reach from edge to edge and don't shrink for the keyboard, so the view gets a
 * padding of its height. When the keyboard closes, Android still reports the height of the system's
 * bars, which the framework's own view would keep free for good.
 */
export const AboveKeyboard: AboveKeyboardComponent = ({ enabled = true, ...others }) => {
  const isKeyboardShown = useSyncExternalStore(followKeyboard, () => Keyboard.isVisible());
  return (
    <KeyboardAvoidingView {...others} behavior="padding" enabled={enabled && isKeyboardShown} />
  );
};
