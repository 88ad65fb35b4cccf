import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'PartnerPage', component: () => import('./page/partner-page-screen') },
  {
    name: 'PartnerProductRestrictions',
    component: () => import('./product-restrictions/product-restrictions-screen'),
  },
  { name: 'PartnerRatings', component: () => import('./ratings/ratings-screen') },
  { name: 'AboutPartner', component: () => import('./about/about-screen') },
  { name: 'PartnerGallery', component: () => import('./gallery/gallery-screen') },
  { name: 'PartnerOpeningHours', component: () => import('./opening-hours/opening-hours-screen') },
] satisfies ScreenEntry[];
