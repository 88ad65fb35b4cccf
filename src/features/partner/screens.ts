/*
 * Lists the partner screens for the navigation, each with its name, a loader and the route
 * parameters to attach to an error. The shared owner, journey and stacks are spread into each
 * entry.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import type { ScreenEntry } from '@/navigation/screens/entry';

/**
 * The const assertion keeps 'everybody' a literal instead of widening it to string.
 */
const partner = {
  stacks: ['everybody'],
  teamOwner: OWNERS.PartnerContent,
  journey: JOURNEYS.Partner,
} as const;

/**
 * Using satisfies checks the entries against ScreenEntry and still keeps their exact types.
 */
export const screens = [
  {
    name: 'PartnerPage',
    // The import sits inside a function, so the module is not loaded until the screen is asked
    // for.
    component: () => import('./page/partner-page-screen'),
    ...partner,
    routeParamsToSetAsContextOnError: ['partnerId', 'slug', 'origin', 'plan.id', 'selectedPlanId'],
  },
  {
    name: 'PartnerProductRestrictions',
    component: () => import('./product-restrictions/product-restrictions-screen'),
    ...partner,
    routeParamsToSetAsContextOnError: ['partnerId', 'selectedPlanId'],
  },
  {
    name: 'PartnerRatings',
    component: () => import('./ratings/ratings-screen'),
    ...partner,
    routeParamsToSetAsContextOnError: ['partnerId'],
  },
  {
    name: 'AboutPartner',
    component: () => import('./about/about-screen'),
    ...partner,
    routeParamsToSetAsContextOnError: ['partnerId', 'type', 'plan.id'],
  },
  {
    name: 'PartnerGallery',
    // This route carries a whole partner object, hence the dotted paths instead of partnerId.
    component: () => import('./gallery/gallery-screen'),
    ...partner,
    routeParamsToSetAsContextOnError: ['partner.id', 'partner.type'],
  },
  {
    name: 'PartnerOpeningHours',
    component: () => import('./opening-hours/opening-hours-screen'),
    ...partner,
    routeParamsToSetAsContextOnError: ['partnerId', 'partnerName', 'type', 'plan.id'],
  },
] satisfies ScreenEntry[];
