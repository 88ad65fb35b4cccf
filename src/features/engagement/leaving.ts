import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Closes exactly this screen. Another prompt may have opened after it, and an ordinary `goBack`
 * would close that one.
 */
export function useLeave() {
  const navigation = useNavigation();
  return () =>
    navigation.dispatch({ ...CommonActions.goBack(), target: navigation.getState()?.key });
}

/**
 * Closes a transparent screen without content, which would block all touches on the tab below.
 * `patience` is how long its content may take to arrive.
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
