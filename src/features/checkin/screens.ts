import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'CheckInSteps', component: () => import('./steps/check-in-steps-screen') },
  { name: 'CheckInRequirements', component: () => import('./requirements/requirements-screen') },
  {
    name: 'CheckInRequirementsFeedback',
    component: () => import('./requirements/requirements-feedback-screen'),
  },
  { name: 'CheckInActivities', component: () => import('./activities/activities-screen') },
  { name: 'CheckInUsage', component: () => import('./usage/usage-screen') },
] satisfies ScreenEntry[];
