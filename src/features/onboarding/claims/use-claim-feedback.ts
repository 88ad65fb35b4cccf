import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/app-state';
import { claim } from '@/session/identity';
import { isMirelUser } from '@/session/user';
import { NavigationService } from '@/shell/navigation-service';
import { useAppSelector } from '@/store';
import { followMigration, stepForClaim } from './next-step';

export const restart = () => NavigationService.replace({ routeName: 'AuthLoading' });

interface ClaimFeedbackOptions {
  /** False on the claim's own screens. */
  goToClaimScreen?: boolean;
  /** Whether to start again once there is no claim any more. */
  restartFlow?: boolean;
  /** Called if there is no claim. */
  onNoClaim?: () => void;
}

/** Checks for claims when the member returns to the app, because they settle them outside. */
export function useClaimFeedback({
  goToClaimScreen = true,
  restartFlow,
  onNoClaim,
}: ClaimFeedbackOptions): void {
  const isMirel = useAppSelector(isMirelUser);

  const check = useEffectEvent(async (isShown: () => boolean) => {
    const claimData = await claim.handleCheckRestrictionClaim({
      origin: 'useClaimFeedback',
      timeoutMs: 20_000,
    });
    if (!claimData) {
      if (restartFlow && isShown()) restart();
      return onNoClaim?.();
    }
    const isSignedInAnew = await followMigration(claimData, () => isMirel);
    if (goToClaimScreen && !isSignedInAnew) NavigationService.replace(stepForClaim(claimData));
  });

  useEffect(() => {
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
