/*
 * Lists the engagement screens with their names, loaders, options and owners. The entries spread
 * one of two presets, a slide-up notice or a transparent prompt, and `prompt` itself builds on
 * `notice`. Fields written after a spread replace those of the preset, so the order inside an
 * entry matters.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

const notice = {
  stacks: ['subscriber'],
  options: SLIDE_UP_SCREEN_OPTIONS,
  teamOwner: OWNERS.Retention,
  journey: JOURNEYS.Retention,
} as const;

/** Transparent, so that the screen below stays visible. The sheet in it slides up by itself. */
const prompt = {
  ...notice,
  options: { gestureEnabled: false, presentation: 'transparentModal', animation: 'fade' },
} as const;

/**
 * `satisfies` checks the entries against `ScreenEntry` while the list keeps its own inferred type.
 */
export const screens = [
  {
    name: 'ChangePlansFeedback',
    // The import runs when this function is called, so building the list does not load the
    // screen's code.
    component: () => import('./change-plans/change-plans-screen'),
    ...notice,
    teamOwner: OWNERS.Enjoyment,
    journey: JOURNEYS.Membership,
  },
  {
    name: 'PausedPlanFeedbackModal',
    component: () => import('./paused-plan/paused-plan-screen'),
    ...notice,
  },
  {
    name: 'DecliningUsage',
    component: () => import('./declining-usage/declining-usage-screen'),
    ...prompt,
  },
  {
    name: 'Ratings',
    // The owner and journey below replace the Retention values that `prompt` carries over from
    // `notice`. The dotted paths reach into the `partnerDetails` object of the route params.
    component: () => import('./ratings/ratings-screen'),
    ...prompt,
    teamOwner: OWNERS.PartnerContent,
    journey: JOURNEYS.Ratings,
    routeParamsToSetAsContextOnError: [
      'partnerDetails.isPersonalTrainer',
      'partnerDetails.partnerId',
      'partnerDetails.productId',
    ],
  },
  {
    name: 'WhatsNext',
    component: () => import('./whats-next/older/whats-next-screen'),
    ...prompt,
  },
  {
    name: 'WhatsNextV2',
    component: () => import('./whats-next/newer/whats-next-screen'),
    ...prompt,
  },
] satisfies ScreenEntry[];
