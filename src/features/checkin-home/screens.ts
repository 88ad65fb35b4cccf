import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import type { ScreenEntry } from '@/navigation/screens/entry';

export const screens = [
  {
    name: 'Attendance',
    // Most members' first screen comes in the signed-in app's own file, and runs when it is asked for.
    component: () => import(/* webpackMode: "eager" */ './screen/attendance-screen'),
    stacks: ['tabs'],
    teamOwner: OWNERS.CheckInBooking,
    journey: JOURNEYS.Home,
  },
] satisfies ScreenEntry[];
