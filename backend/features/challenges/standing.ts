/*
 * Works out a participant's own part of the details page: score and rank, the group's score and
 * the progress toward the goal. All of them are drawn from one leaderboard, so the figures agree
 * with each other.
 */
import type { GatewayContext } from '../../gateways/context';
import { phaseOf } from '../../world/challenges/challenges';
import { groupScore, leaderboard, progressOf, standingOf } from '../../world/challenges/scores';
import type { Challenge } from '../../world/challenges/types';
import { figuresOf, metricName, t } from './words';

/** The participant's points and rank in a challenge that has begun. */
export function standingFields(context: GatewayContext, challenge: Challenge) {
  const { world, member } = context;
  const phase = phaseOf(world, challenge);
  // With no fields returned, the details page simply lacks the standing until the start.
  if (phase === 'upcoming') return {};
  const figures = figuresOf(context);
  const board = leaderboard(world, challenge);
  // A member without a row on the board counts as score 0 with no rank.
  const { score = 0, rank } = standingOf(board, member) ?? {};
  const progress = progressOf(challenge, board, member);
  // Applies only while check-ins can still be made. After the end, a score of 0 is shown in the
  // widgets like any other.
  const showEmptyState = challenge.metric === 'check_ins' && phase === 'running' && score === 0;
  const widgets = [
    {
      type: 'USER_SCORE',
      value: score,
      icon: 'UserFilledStar',
      iconColor: 'vibin',
      iconBgColor: 'neutral',
    },
    {
      type: 'CHALLENGE_SCORE',
      value: groupScore(board),
      icon: 'FamilyMember',
      iconColor: 'hope',
      iconBgColor: 'success',
    },
  ];

  // When there is no progress, the notice is null and the empty value is passed on as it is. The
  // metric's name follows the goal, not the score: 1 of 5 takes the plural.
  return {
    userData: {
      score,
      ranking: rank,
      notice: progress?.percentage === 100 ? { icon: 'CheckedFull', variant: 'success' } : null,
    },
    userDataWidgets: { list: showEmptyState ? [] : widgets, showEmptyState },
    progress: progress && {
      percentage: progress.percentage,
      progressTitle: t(`challenge_page.progress.title.${challenge.type}`),
      progressAchieved: t('challenge_page.progress.achieved', {
        score: figures(progress.score),
        goal: figures(progress.goal),
        metric: metricName(challenge.metric, progress.goal),
      }),
      percentageComplete: t('challenge_page.progress.percentage', {
        percentage: progress.percentage,
      }),
    },
  };
}
