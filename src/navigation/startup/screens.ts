import type { ScreenEntry } from '../main/registry';

export const screens = [
  { name: 'DeprecateAppVersion', component: () => import('./deprecate-app-version') },
  { name: 'DeprecateOSVersion', component: () => import('./deprecate-os-version') },
] satisfies ScreenEntry[];
