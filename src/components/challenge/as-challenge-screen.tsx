import type { ComponentType } from 'react';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { useTranslation } from '@/shell/i18n';

/** All namespaces that the screens, their headers and buttons use, so that none loads later. */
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
