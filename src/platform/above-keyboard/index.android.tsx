import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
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

/** When the keyboard closes, Android still reports a height: that of the system's bars. */
const findKeyboardTop = () => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined);

/**
 * Android windows reach from edge to edge and don't shrink for the keyboard, so the view gets a
 * padding as high as what the keyboard covers of it. The framework's own view only knows its place
 * in its parent, and so leaves the foot of a sheet covered.
 */
export const AboveKeyboard: AboveKeyboardComponent = ({
  enabled = true,
  keyboardVerticalOffset = 0,
  style,
  onLayout,
  ...others
}) => {
  const view = useRef<View>(null);
  const [foot, setFoot] = useState(0);
  const window = useSafeAreaFrame();
  const keyboardTop = useSyncExternalStore(followKeyboard, findKeyboardTop);

  const measure = () =>
    view.current?.measureInWindow((_x, y, _width, height) => setFoot(y + height));
  const measureAgain = useEffectEvent(measure);
  useEffect(() => measureAgain(), [keyboardTop]);

  // A sheet that is still sliding in is measured below the window.
  const covered =
    Math.min(foot, window.height) + keyboardVerticalOffset - (keyboardTop ?? Infinity);
  return (
    <View
      {...others}
      ref={view}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
      style={[style, enabled && { paddingBottom: Math.max(0, covered) }]}
    />
  );
};
