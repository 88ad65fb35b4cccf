import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/back-button';
import { os } from '@/platform/os';
import { useExploreUser } from '../state/data/member-and-plans';

/**
 * Lets Android's back key, and the swipe on iOS, go back within the search for members without a
 * plan. Screens that are covered don't react.
 */
export function useSystemBack(goBack?: () => void) {
  const navigation = useNavigation();
  const { userHasPlan } = useExploreUser();

  const handle = useEffectEvent(() => {
    if (!goBack || userHasPlan || !navigation.isFocused()) return false;
    goBack();
    return true;
  });

  useEffect(() => {
    if (os === 'android') return onBackPress(() => handle());
    return navigation.addListener('beforeRemove', () => handle());
  }, [navigation]);
}
