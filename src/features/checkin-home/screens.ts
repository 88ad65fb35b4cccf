import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'Attendance', component: () => import('./screen/attendance-screen') },
] satisfies ScreenEntry[];
