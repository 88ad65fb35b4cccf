/*
 * Opens a challenge page for every card of this section's blocks: reports the press, starts the
 * trace, then navigates, in that order, so the trace covers the navigation.
 */
import { ChallengeTraces } from '@/features/challenges';
import { PerformanceTraces } from '@/shell/helpers';
import { NavigationService } from '@/shell/navigation-service';
import type { GivenEvent } from '@/shell/reporting';
import { trackGiven } from '@/shell/reporting';

export function openChallenge(challengeId: string, event: GivenEvent): void {
  trackGiven(event, { challenge_id: challengeId });
  PerformanceTraces.startTracing(ChallengeTraces.CHALLENGE);
  NavigationService.navigate({ name: 'ChallengePage', params: { challengeId } });
}
