import type { ComponentType } from 'react';
import { JOURNEYS, OWNERS, withErrorBoundary } from '@/components/error-boundary';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { useTranslation } from '@/shell/i18n';

/** With those of the headers and the loading button, so that no screen waits for texts halfway. */
const NAMESPACES = [
  'challenge',
  'challenge_info',
  'profile',
  'settings',
  'attendance',
  'booking',
  'explore_ux',
] as const;

export function asChallengeScreen<Props extends object>(Screen: ComponentType<Props>) {
  function ChallengeScreen(props: Props) {
    useTranslation(NAMESPACES);
    return <Screen {...props} />;
  }
  return withErrorBoundary(withNivraRebrandV3Theme(ChallengeScreen), {
    teamOwner: OWNERS.Engagement,
    journey: JOURNEYS.Challenge,
  });
}
