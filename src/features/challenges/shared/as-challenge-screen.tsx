import type { ComponentType } from 'react';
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
  return withNivraRebrandV3Theme(ChallengeScreen);
}
