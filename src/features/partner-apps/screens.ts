/*
 * Registers the screens of the feature for navigation, each with its stacks, owner and journey;
 * components are imported on demand.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { FIXED_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

/**
 * Defaults that each entry spreads in.
 */
const app = {
  stacks: ['everybody'],
  teamOwner: OWNERS.PartnerContent,
  journey: JOURNEYS.AppPartner,
} as const;

export const screens = [
  {
    name: 'AppsList',
    // The stacks and journey below must follow the spread, or the defaults would overwrite them.
    component: () => import('./list/apps-list-screen'),
    ...app,
    stacks: ['apps-exclusive-member'],
    options: FIXED_SCREEN_OPTIONS,
    journey: JOURNEYS.Home,
  },
  {
    name: 'AppPage',
    // Dotted paths such as 'plan.id' reach into nested route parameters.
    component: () => import('./page/app-page-screen'),
    ...app,
    routeParamsToSetAsContextOnError: ['slug', 'origin', 'plan.id'],
  },
  { name: 'AppGallery', component: () => import('./gallery/app-gallery-screen'), ...app },
  {
    name: 'AboutApp',
    component: () => import('./about/about-app-screen'),
    ...app,
    routeParamsToSetAsContextOnError: ['data.app.id'],
  },
] satisfies ScreenEntry[];
