/*
 * Lists the profile screens with their stacks, owners and journeys. Each component is behind an
 * import function, so its module loads when that function is called and not with this list. Both
 * badge screens spread the same base entry.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import type { ScreenEntry } from '@/navigation/screens/entry';

const badges = {
  stacks: ['everybody'],
  teamOwner: OWNERS.Badges,
  journey: JOURNEYS.Badges,
} as const;

export const screens = [
  {
    name: 'Profile',
    component: () => import('./screen/profile-screen'),
    stacks: ['tabs', 'member', 'ineligible'],
    teamOwner: OWNERS.Retention,
    journey: JOURNEYS.Retention,
  },
  {
    name: 'BadgesList',
    component: () => import('./badges/list/badges-list-screen'),
    ...badges,
    options: { animationTypeForReplace: 'pop' },
  },
  {
    name: 'BadgeDetails',
    component: () => import('./badges/details/badge-details-screen'),
    ...badges,
  },
] satisfies ScreenEntry[];
