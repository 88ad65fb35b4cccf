import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  {
    name: 'Attendance',
    // Most members' first screen comes in the signed-in app's own file, and runs when it is asked for.
    component: () => import(/* webpackMode: "eager" */ './screen/attendance-screen'),
  },
] satisfies ScreenEntry[];
