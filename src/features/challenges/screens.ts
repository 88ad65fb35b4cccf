import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'ChallengePage', component: () => import('./page/challenge-page-screen') },
  { name: 'ChallengeListComplete', component: () => import('./list/challenge-list-screen') },
  { name: 'JoinChallengeConfirmation', component: () => import('./join/confirmation-screen') },
  { name: 'LeaderboardDetails', component: () => import('./leaderboard/details-screen') },
  {
    name: 'ChallengeJoinRequests',
    component: () => import('./join-requests/join-requests-screen'),
  },
  { name: 'DeleteChallenge', component: () => import('./manage/delete-challenge-screen') },
  { name: 'CreateChallenge', component: () => import('./create/create-challenge-screen') },
  { name: 'CreateChallengeSuccess', component: () => import('./create/success-screen') },
] satisfies ScreenEntry[];
