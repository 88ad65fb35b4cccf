import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useAppDispatch } from '@/store';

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

/**
 * Removes the mark of the notification that asked for this prompt, however the member leaves it: a
 * mark that stays keeps the tab's other prompts from opening.
 */
export function useUnmarkOnLeaving(
  setPending: (isPending: boolean) => UnknownAction,
  isAskedFor = true,
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    if (isAskedFor)
      return navigation.addListener('beforeRemove', () => dispatch(setPending(false)));
  }, [navigation, dispatch, setPending, isAskedFor]);
}
