import type { ScreenEntry } from '../root/registry';

export const screens = [
  { name: 'DeprecateAppVersion', component: () => import('./deprecate-app-version') },
  { name: 'DeprecateOSVersion', component: () => import('./deprecate-os-version') },
] satisfies ScreenEntry[];
