import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'HealthPermission', component: () => import('./permission/health-permission-screen') },
  { name: 'DownloadGoogleFit', component: () => import('./google-fit/download-google-fit-screen') },
  { name: 'LoginGoogleFit', component: () => import('./google-fit/login-google-fit-screen') },
] satisfies ScreenEntry[];
