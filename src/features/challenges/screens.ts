/*
 * Registers the challenge screens for navigation. They share stack, owner and journey through
 * `page`, and those spread from `message` also slide up.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

const page = {
  stacks: ['everybody'],
  teamOwner: OWNERS.Engagement,
  journey: JOURNEYS.Challenge,
} as const;

const message = { ...page, options: SLIDE_UP_SCREEN_OPTIONS } as const;

/**
 * Each component is a function around `import()`, so a screen's module loads when that function is
 * called and not when this list is read. Names have to match those used elsewhere, as in the check
 * for `ChallengeJoinRequests` in `goBack`.
 */
export const screens = [
  { name: 'ChallengePage', component: () => import('./page/challenge-page-screen'), ...page },
  {
    name: 'ChallengeListComplete',
    component: () => import('./list/challenge-list-screen'),
    ...page,
  },
  { name: 'LeaderboardDetails', component: () => import('./leaderboard/details-screen'), ...page },
  {
    name: 'ChallengeJoinRequests',
    component: () => import('./join-requests/join-requests-screen'),
    ...page,
  },
  { name: 'CreateChallenge', component: () => import('./create/create-challenge-screen'), ...page },
  {
    name: 'CreateChallengeSuccess',
    component: () => import('./create/success-screen'),
    ...message,
  },
  {
    name: 'DeleteChallenge',
    component: () => import('./manage/delete-challenge-screen'),
    ...message,
  },
  {
    name: 'JoinChallengeConfirmation',
    component: () => import('./join/confirmation-screen'),
    ...message,
  },
] satisfies ScreenEntry[];
