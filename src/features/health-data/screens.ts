/*
 * Lists the health data screens as navigation entries that share one set of options. The names
 * must stay equal to those passed to `navigate`, such as 'LoginGoogleFit'.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

const message = {
  stacks: ['everybody'],
  options: SLIDE_UP_SCREEN_OPTIONS,
  teamOwner: OWNERS.Engagement,
  journey: JOURNEYS.Challenge,
} as const;

export const screens = [
  {
    name: 'HealthPermission',
    // The import runs only when `component` is called.
    component: () => import('./permission/health-permission-screen'),
    ...message,
  },
  {
    name: 'DownloadGoogleFit',
    component: () => import('./google-fit/download-google-fit-screen'),
    ...message,
  },
  {
    name: 'LoginGoogleFit',
    component: () => import('./google-fit/login-google-fit-screen'),
    ...message,
  },
] satisfies ScreenEntry[];
