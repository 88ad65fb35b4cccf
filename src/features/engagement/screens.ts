import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'Ratings', component: () => import('./ratings/ratings-screen') },
] satisfies ScreenEntry[];
