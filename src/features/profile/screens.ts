import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'Profile', component: () => import('./screen/profile-screen') },
  { name: 'BadgesList', component: () => import('./badges/list/badges-list-screen') },
  { name: 'BadgeDetails', component: () => import('./badges/details/badge-details-screen') },
] satisfies ScreenEntry[];
