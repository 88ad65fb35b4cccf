import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/back-button';
import { os } from '@/platform/os';
import { useExploreUser } from '../state/data/member-and-plans';

/**
 * For a member without a plan, Android's back key and the swipe back on iOS go back within the
 * search. Screens that stay mounted behind another leave the key alone.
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
