/*
 * Registers Explore as a navigator in two stacks. Its code is imported when the component is
 * requested, not with this list.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import type { ScreenEntry } from '@/navigation/screens/entry';

export const screens = [
  {
    name: 'Explore',
    component: () => import('./screen/explore-navigator'),
    stacks: ['tabs', 'member'],
    isNavigator: true,
    teamOwner: OWNERS.Explore,
    journey: JOURNEYS.Explore,
  },
] satisfies ScreenEntry[];
