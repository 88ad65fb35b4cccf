/*
 * Lists the feedback and web screens with the stacks they belong to, their owner and their
 * journey. Each `component` is a function around `import()`, so a screen's module is requested
 * only when that function is called.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { FIXED_SCREEN_OPTIONS, SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

const feedback = {
  options: SLIDE_UP_SCREEN_OPTIONS,
  teamOwner: OWNERS.Platform,
  journey: JOURNEYS.Feedback,
} as const;

/**
 * Entered three times under one name, because the options differ by stack while the rest is
 * shared.
 */
const page = {
  name: 'Webview',
  component: () => import('./web-view/web-view-screen'),
  teamOwner: OWNERS.Platform,
  journey: JOURNEYS.Default,
} as const;

export const screens = [
  {
    name: 'Feedback',
    component: () => import('./feedback/feedback-screen'),
    stacks: ['start', 'everybody'],
    ...feedback,
  },
  {
    name: 'FeedbackModal',
    component: () => import('./feedback/feedback-modal-screen'),
    stacks: ['everybody'],
    ...feedback,
  },
  { ...page, stacks: ['everybody', 'PreSignInLogin'], options: SLIDE_UP_SCREEN_OPTIONS },
  { ...page, stacks: ['Walkthrough'], options: FIXED_SCREEN_OPTIONS },
  { ...page, stacks: ['Auth'] },
] satisfies ScreenEntry[];
