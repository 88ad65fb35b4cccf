/*
 * Chooses the way out of the health-data flow. Without a start date, or if the member is still to
 * be asked to join, it goes back; otherwise the confirmation replaces the current screen.
 */
import type { RouteParams, ScreenProps } from '@/navigation/routes';
import { JOIN_CHALLENGE_CONFIRMATION_TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';

/** Leaves the health-data screens. After joining a challenge, the confirmation follows. */
export function leaveHealthFlow(
  navigation: Pick<
    ScreenProps<'HealthPermission'>['navigation'],
    'replace' | 'goBack' | 'isFocused'
  >,
  { allowedFeatures, metric, shortStartDate, status }: RouteParams['HealthPermission'],
) {
  // A dialog may end after the member has moved on, and going back would then close the wrong
  // screen.
  if (!navigation.isFocused()) return;
  if (!shortStartDate || allowedFeatures?.askToJoinCTA) return navigation.goBack();
  PerformanceTraces.startTracing(JOIN_CHALLENGE_CONFIRMATION_TRACES.JOIN_CHALLENGE_CONFIRMATION);
  navigation.replace('JoinChallengeConfirmation', { metric, shortStartDate, status });
}
