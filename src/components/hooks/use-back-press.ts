import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/back-button';

/**
 * Handles Android's back key while the screen is in front. It registers only once: handlers are
 * called from the newest to the oldest, so a new registration would come before those of sheets
 * opened since.
 */
export function useBackPress(onPress: () => void, isTaken = true): void {
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => {
    if (!isTaken || (navigation && !navigation.isFocused())) return false;
    onPress();
    return true;
  });
  useEffect(() => onBackPress(() => press()), []);
}
