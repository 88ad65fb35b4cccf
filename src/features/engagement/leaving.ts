import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Closes this screen and no other. A sheet is drawn over a prompt that opened after it, and plain
 * going back would take that one away.
 */
export function useLeave() {
  const navigation = useNavigation();
  return () =>
    navigation.dispatch({ ...CommonActions.goBack(), target: navigation.getState()?.key });
}

/**
 * A see-through screen with nothing on it would swallow every touch meant for the tab below.
 * `patience` is the time that its content may take to come.
 */
export function useLeaveWhenEmpty(isEmpty: boolean, patience = 0) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => navigation.isFocused() && navigation.goBack());

  useEffect(() => {
    if (!isEmpty || !isFocused) return;
    const timer = setTimeout(() => leave(), patience);
    return () => clearTimeout(timer);
  }, [isEmpty, isFocused, patience]);
}
