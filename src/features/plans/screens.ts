import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'FindAPlan', component: () => import('./pages/plan-management-screen') },
  { name: 'PurchaseDetails', component: () => import('./pages/purchase-details-screen') },
  { name: 'PlansCoverage', component: () => import('./pages/plans-coverage-screen') },
  {
    name: 'KestovaPlusRecommendation',
    component: () => import('./pages/kestova-plus-recommendation-screen'),
  },
  {
    name: 'PlanRecommendation',
    component: () => import('./recommendation/sheet/plan-recommendation-screen'),
  },
] satisfies ScreenEntry[];
