import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'AppsList', component: () => import('./list/apps-list-screen') },
  { name: 'AppPage', component: () => import('./page/app-page-screen') },
  { name: 'AppGallery', component: () => import('./gallery/app-gallery-screen') },
  { name: 'AboutApp', component: () => import('./about/about-app-screen') },
] satisfies ScreenEntry[];
