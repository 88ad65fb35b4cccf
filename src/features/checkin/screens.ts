/*
 * Lists the check-in screens for the navigation, each with its stack, owner, journey and options.
 * The components sit behind dynamic imports, so a screen's module is loaded when its `component`
 * function is called.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { FIXED_SCREEN_OPTIONS, SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

/**
 * Shared by all entries. A field written after the spread replaces the one from here:
 * `CheckInActivities` has another owner but keeps the CheckIn journey, so an override must stay
 * below `...checkIn`.
 */
const checkIn = {
  stacks: ['subscriber'],
  teamOwner: OWNERS.CheckInBooking,
  journey: JOURNEYS.CheckIn,
} as const;

export const screens = [
  {
    name: 'CheckInSteps',
    component: () => import('./steps/check-in-steps-screen'),
    ...checkIn,
    options: SLIDE_UP_SCREEN_OPTIONS,
  },
  {
    name: 'CheckInRequirements',
    component: () => import('./requirements/requirements-screen'),
    ...checkIn,
    options: FIXED_SCREEN_OPTIONS,
  },
  {
    name: 'CheckInRequirementsFeedback',
    component: () => import('./requirements/requirements-feedback-screen'),
    ...checkIn,
    options: FIXED_SCREEN_OPTIONS,
    journey: JOURNEYS.CheckInRequirements,
  },
  {
    name: 'CheckInActivities',
    component: () => import('./activities/activities-screen'),
    ...checkIn,
    teamOwner: OWNERS.Enjoyment,
  },
  {
    name: 'CheckInUsage',
    component: () => import('./usage/usage-screen'),
    ...checkIn,
    journey: JOURNEYS.CheckInUsages,
  },
] satisfies ScreenEntry[];
