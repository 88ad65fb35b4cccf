/*
 * Asks for the member's claim each time the app becomes active. If none is left, the flow restarts
 * at AuthLoading; if one remains, it is followed when it is a migration, and otherwise the member
 * stays where they are.
 */
import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/app-state';
import { claim } from '@/session/identity';
import { isMirelUser } from '@/session/user';
import { NavigationService } from '@/shell/navigation-service';
import { useAppSelector } from '@/store';
import { followMigration } from './next-step';

export const restart = () => NavigationService.replace({ routeName: 'AuthLoading' });

/** Members settle a claim outside the app: when they come back, it is asked for again. */
export function useClaimRecheck(): void {
  const isMirel = useAppSelector(isMirelUser);

  const check = useEffectEvent(async (isShown: () => boolean) => {
    const claimData = await claim.handleCheckRestrictionClaim({
      origin: 'useClaimFeedback',
      timeoutMs: 20_000,
    });
    if (claimData) await followMigration(claimData, () => isMirel);
    else if (isShown()) restart();
  });

  useEffect(() => {
    // An answer can arrive after the screen has gone; this flag then keeps restart from replacing
    // whatever screen is open.
    let isThere = true;
    const stop = appState.onChange((state) => {
      if (state === 'active') check(() => isThere);
    });
    return () => {
      isThere = false;
      stop();
    };
  }, []);
}
