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
 * Windows reach from edge to edge and no longer shrink for the keyboard. When it goes, the system
 * names the height between its bars, and the framework would keep their height free for good.
 */
export const AboveKeyboard: AboveKeyboardComponent = ({ enabled = true, ...others }) => {
  const isKeyboardShown = useSyncExternalStore(followKeyboard, () => Keyboard.isVisible());
  return (
    <KeyboardAvoidingView {...others} behavior="padding" enabled={enabled && isKeyboardShown} />
  );
};
