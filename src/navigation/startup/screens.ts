/*
 * Lists the two version warnings for the start stack; each is loaded on demand through its import,
 * and both take their stack, owner and journey from one shared object.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { FIXED_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '../screens/entry';

const deprecation = {
  stacks: ['start'],
  teamOwner: OWNERS.Platform,
  journey: JOURNEYS.AppDeprecation,
} as const;

export const screens = [
  {
    name: 'DeprecateAppVersion',
    component: () => import('./deprecate-app-version'),
    ...deprecation,
  },
  {
    name: 'DeprecateOSVersion',
    component: () => import('./deprecate-os-version'),
    ...deprecation,
    options: FIXED_SCREEN_OPTIONS,
  },
] satisfies ScreenEntry[];
