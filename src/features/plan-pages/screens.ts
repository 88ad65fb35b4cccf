/*
 * Lists the plan screens for the navigation. Each entry ties a route name to a component that is
 * imported on demand, the stacks it belongs to, and the team and journey responsible for it.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import type { ScreenEntry } from '@/navigation/screens/entry';

/**
 * `satisfies` checks the entries against ScreenEntry without widening the list to that type.
 */
export const screens = [
  {
    name: 'FindAPlan',
    // The import sits in a function, so the screen's module is loaded when that function is called
    // and not when this list is read.
    component: () => import('./pages/plan-management-screen'),
    stacks: ['member', 'ineligible'],
    initialParams: { planId: '' },
    teamOwner: OWNERS.Activation,
    journey: JOURNEYS.PlanManagement,
  },
  {
    name: 'PurchaseDetails',
    component: () => import('./pages/purchase-details-screen'),
    stacks: ['everybody'],
    teamOwner: OWNERS.Activation,
    journey: JOURNEYS.PurchaseDetails,
  },
  {
    name: 'PlansCoverage',
    component: () => import('./pages/plans-coverage-screen'),
    stacks: ['everybody'],
    teamOwner: OWNERS.Activation,
    journey: JOURNEYS.PlansCoverage,
  },
  {
    name: 'KestovaPlusRecommendation',
    component: () => import('./pages/kestova-plus-recommendation-screen'),
    stacks: ['member'],
    teamOwner: OWNERS.Activation,
    journey: JOURNEYS.KestovaPlusRecommendation,
  },
  {
    name: 'PlanRecommendation',
    component: () => import('./recommendation/plan-recommendation-screen'),
    stacks: ['member'],
    options: { animation: 'slide_from_bottom' },
    teamOwner: OWNERS.Activation,
    journey: JOURNEYS.UserOfferRecommendation,
  },
] satisfies ScreenEntry[];
