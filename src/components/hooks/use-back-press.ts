import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/back-button';

/**
 * Takes Android's back key for as long as the screen is in front. One registration for the whole
 * time: a new one would jump ahead of what was opened above since.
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
