/*
 * Wraps a screen in an error boundary labelled with the Retention team and journey, and puts the
 * theme around both.
 */
import type { ComponentType } from 'react';
import { JOURNEYS, OWNERS, withErrorBoundary } from '@/components/error-boundary';
import { withNivraRebrandV3Theme } from '@/components/wrappers';

export function asPromptScreen<Props extends object>(Screen: ComponentType<Props>) {
  return withNivraRebrandV3Theme(
    withErrorBoundary(Screen, { teamOwner: OWNERS.Retention, journey: JOURNEYS.Retention }),
  );
}
