import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'Explore', component: () => import('./screen/explore-navigator') },
] satisfies ScreenEntry[];
