/*
 * Covers the pages of a challenge, its leaderboard and requests, the steps of creating one, and
 * the screens about health data. Challenges are named by the ids of the back end's seed, while the
 * texts in `shows` are written out, so a change to the seed's goals or names must be made here
 * too. Pages open by link where a row has one and otherwise by parameters.
 */
import { seededChallenges } from '../../../backend/world/seed/challenges';
import { BACK, EMPLOYED, MEMBERS, type Table } from '../row';

/**
 * `checkIns` is opened in the newer and the older version with the same goal expected, and `owned`
 * belongs to the visitor `own`.
 */
const { checkIns, owned, steps, thousand } = seededChallenges;
const linkTo = (id: string) => `vantora://challenge?id=${id}`;
/**
 * Each later step is reached from this link by one more press: "dates" takes one, "goal" two. Back
 * then leads to the step before, so their `backTo` is what the previous step shows.
 */
const CREATE = 'vantora://create-challenge';
/**
 * The older page shows the same goal but asks `challengeDetails` instead of `challengeDetailsV2`.
 */
const OLDER = { challenge_details_v2: false, challenge_page_fragments_enabled: false };
/**
 * Keeps the question about health data from getting in the way where the visitor takes part in the
 * challenge or owns it.
 */
const NO_HEALTH_QUESTIONS = { enable_ask_health_permissions: false };

export const challenges = {
  ChallengePage: [
    {
      view: 'open',
      visitors: EMPLOYED,
      link: linkTo(checkIns),
      shows: 'Your goal: 12 check-ins',
      leave: BACK,
      asks: {
        needs: ['challengeDetailsV2'],
        later: ['joinInChallenge', 'createChallengeURAEligibility'],
      },
    },
    {
      view: 'taking part',
      visitors: ['sub', 'fam'],
      flags: NO_HEALTH_QUESTIONS,
      link: linkTo(steps),
      shows: { id: 'own-ranking' },
      leave: BACK,
    },
    {
      view: 'older',
      visitors: ['sub', 'mem'],
      flags: OLDER,
      link: linkTo(checkIns),
      shows: 'Your goal: 12 check-ins',
      leave: BACK,
      asks: { needs: ['challengeDetails'] },
    },
    {
      view: 'owned',
      visitors: ['own'],
      flags: NO_HEALTH_QUESTIONS,
      link: linkTo(owned),
      shows: 'Join requests waiting',
      leave: BACK,
      asks: {
        adds: ['challengeLeaderboard', 'challengePerformance'],
        later: ['listChallengeRequests', 'exportLeaderboard'],
      },
    },
  ],
  ChallengeListComplete: [
    {
      visitors: EMPLOYED,
      link: 'vantora://challenge-list-complete',
      shows: /Twelve in thirty/,
      leave: BACK,
      asks: { needs: ['eligibleChallenges'] },
    },
  ],
  ChallengeJoinRequests: [
    {
      visitors: ['own'],
      link: `vantora://list-challenge-join-requests?id=${owned}`,
      flags: NO_HEALTH_QUESTIONS,
      shows: 'Approve',
      leave: BACK,
      backTo: 'Platform 9 pacers',
      asks: {
        needs: ['listChallengeRequests'],
        later: ['AcceptJoinRequest', 'DeleteJoinRequest'],
      },
    },
  ],
  LeaderboardDetails: [
    {
      visitors: EMPLOYED,
      // The count in `shows` is that of the seeded challenge, not of this parameter.
      params: () => ({ challengeId: thousand }),
      shows: '1,000 participants',
      leave: BACK,
      asks: { needs: ['challengeUserRankingComplete'] },
    },
  ],
  CreateChallenge: [
    {
      visitors: ['sub', 'mem'],
      link: CREATE,
      shows: /Personal goal/,
      leave: BACK,
      backTo: { id: 'profile-check-in-count' },
      asks: {
        needs: ['individualChallengePolicies'],
        later: ['createChallenge'],
      },
    },
    {
      view: 'without a profile',
      visitors: ['nut'],
      link: CREATE,
      shows: /Personal goal/,
      leave: BACK,
    },
    {
      view: 'dates',
      visitors: ['own'],
      link: CREATE,
      presses: [/Personal goal/],
      shows: /^First day/,
      leave: BACK,
      backTo: /Personal goal/,
    },
    {
      view: 'goal',
      visitors: ['own'],
      link: CREATE,
      presses: [/Personal goal/, 'Next'],
      shows: { id: 'total-goal' },
      leave: BACK,
      backTo: /^First day/,
    },
  ],
  CreateChallengeSuccess: [
    {
      visitors: ['own'],
      // Opened for a challenge that already exists, so nothing is created and the row can run
      // again. Closing leads to that challenge's page, hence `backTo`.
      params: () => ({ challengeId: owned }),
      shows: 'Your challenge is ready',
      flags: NO_HEALTH_QUESTIONS,
      leave: /^Close/,
      backTo: 'Platform 9 pacers',
    },
  ],
  DeleteChallenge: [
    {
      visitors: ['own'],
      // The button that deletes is only looked for, never pressed, so the owned challenge stays
      // for the other rows.
      params: () => ({ challengeId: owned }),
      shows: 'Yes, delete it',
      leave: /^Close/,
      asks: { later: ['deleteChallenge'] },
    },
  ],
  JoinChallengeConfirmation: [
    {
      visitors: EMPLOYED,
      // The date is passed as finished text. "OK" serves both as the sign that the screen is there
      // and as the way out.
      params: () => ({ shortStartDate: 'March 3', metric: 'steps', status: 'active' }),
      shows: 'OK',
      leave: 'OK',
    },
  ],
  HealthPermission: [
    { visitors: MEMBERS, params: () => ({}), shows: { id: 'kestova-logo' }, leave: /^Close/ },
  ],
  DownloadGoogleFit: [
    {
      visitors: MEMBERS,
      params: () => ({ metric: 'steps' }),
      shows: { id: 'downloadContainer' },
      leave: /^Close/,
    },
  ],
  LoginGoogleFit: [
    {
      visitors: MEMBERS,
      params: () => ({ metric: 'steps' }),
      shows: { id: 'loginGoogleFitContainer' },
      leave: /^Close/,
    },
  ],
} satisfies Partial<Table>;
