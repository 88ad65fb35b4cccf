import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * A see-through screen with nothing on it would swallow every touch meant for the tab below.
 * `patience` is the time that its content may take to come.
 */
export function useLeaveWhenEmpty(isEmpty: boolean, patience = 0) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isEmpty || !isFocused) return;
    const timer = setTimeout(() => navigation.isFocused() && navigation.goBack(), patience);
    return () => clearTimeout(timer);
  }, [isEmpty, isFocused, navigation, patience]);
}
