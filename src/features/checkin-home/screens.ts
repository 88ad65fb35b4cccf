import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import type { ScreenEntry } from '@/navigation/screens/entry';

export const screens = [
  {
    name: 'Attendance',
    // "eager" puts the tab into the file of the signed-in app, because most members see it first.
    component: () => import(/* webpackMode: "eager" */ './screen/attendance-screen'),
    stacks: ['tabs'],
    teamOwner: OWNERS.CheckInBooking,
    journey: JOURNEYS.Home,
  },
] satisfies ScreenEntry[];
