import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'ChangePlansFeedback', component: () => import('./change-plans/change-plans-screen') },
  { name: 'DecliningUsage', component: () => import('./declining-usage/declining-usage-screen') },
  { name: 'PausedPlanFeedbackModal', component: () => import('./paused-plan/paused-plan-screen') },
  { name: 'Ratings', component: () => import('./ratings/ratings-screen') },
  { name: 'WhatsNext', component: () => import('./whats-next/older/whats-next-screen') },
  { name: 'WhatsNextV2', component: () => import('./whats-next/newer/whats-next-screen') },
] satisfies ScreenEntry[];
