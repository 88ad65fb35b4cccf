/*
 * Answers three queries about scores: a short ranking around the member, the full ranking in
 * pages, and the spread of check-ins. Each goes through `openBoard`, which checks access, computes
 * and numbers the leaderboard, and returns it with a function that presents a row. The board is
 * computed anew for each query and nothing is kept between them.
 */
import type { GatewayContext } from '../../gateways/context';
import { badInput, forbidden, notFound } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { isRecord } from '../../json';
import { pictures } from '../../pictures/names';
import { maySeeScores, openChallenge } from '../../world/challenges/challenges';
import { leaderboard, type Standing, scoreBands, standingOf } from '../../world/challenges/scores';
import { addressOf } from '../base';
import { fail, figuresOf, metricName, t } from './words';

const PODIUM = 3;
const AROUND_MEMBER = 3;
const PAGE_SIZE = { usual: 10, most: 200 };

/**
 * Throws when access fails, so callers can use the result unchecked. A challenge the member is not
 * eligible for reads as not found here, unlike on the details page.
 */
function openBoard(context: GatewayContext, challengeId: string) {
  const { world, member } = context;
  const found = openChallenge(world, member, challengeId);
  if (!found.ok) throw notFound('There is no such challenge.');
  const challenge = found.value;
  if (!maySeeScores(challenge, member)) throw forbidden('Only participants see these scores.');

  const figures = figuresOf(context);
  // Each row gets a rank of its own, also with an equal score, because the app detects gaps by the
  // ranks.
  const board = leaderboard(world, challenge).map((row, index) => ({ ...row, rank: index + 1 }));
  // Expects the ranks assigned above: 1 to 3 make a podium row, the rest a default one.
  const present = ({ person, score, rank, goalAchieved }: Standing) =>
    ({
      __typename:
        rank <= PODIUM
          ? 'PodiumChallengeUserRankingPosition'
          : 'DefaultChallengeUserRankingPosition',
      avatarImageUrl: addressOf(context, pictures.portrait(person.portrait)),
      position: String(rank),
      score: figures(score),
      userName: person.name,
      isCurrentUser: person.id === member.id,
      label: t('challenge_page.leaderboard.user_score', {
        metric: metricName(challenge.metric, score),
      }),
      goalAchieved,
    }) as const;
  return { challenge, board, present };
}

export const rankings: Resolvers = {
  Query: {
    challengeUserRanking(_, { challengeId }, context) {
      const { board, present } = openBoard(context, challengeId);
      const place = board.findIndex(({ person }) => person.id === context.member.id);
      // Shows one row above the member and one below, without repeating the podium or running past
      // the end. In a board of 20, index 9 gives 8, so ranks 9 to 11 follow the podium; the last
      // index, 19, is held at 17, giving ranks 18 to 20. A member on the podium, or missing with
      // index -1, falls back to 3, which shows ranks 4 to 6.
      const from = Math.max(PODIUM, Math.min(place - 1, board.length - AROUND_MEMBER));
      const rows = [...board.slice(0, PODIUM), ...board.slice(from, from + AROUND_MEMBER)];
      // The number between is that of the rows left out after the podium: 5 when `from` is 8. A
      // board of two rows gives 0 and no button for the rest.
      return {
        rankings: rows.map(present),
        betweenRankingsParticipants: String(from - PODIUM),
        showSeeAllParticipants: rows.length < board.length,
      };
    },

    challengeUserRankingComplete(_, { input: { challengeId, page, perPage } }, context) {
      // A missing size becomes 10 and a larger one than 200 is cut to 200. The answer returns the
      // size really used, which clients need to compute further pages.
      const pageSize = Math.min(perPage ?? PAGE_SIZE.usual, PAGE_SIZE.most);
      if (page < 1 || pageSize < 1) throw badInput('Pages count from 1 and are not empty.');
      const { board, present } = openBoard(context, challengeId);
      // Page 3 of 25 rows at size 10 takes indexes 20 to 29 and gets the last five. A page past
      // the end is empty rather than an error.
      return {
        __typename: 'ChallengeUserRankingCompleteSuccess',
        pagination: {
          currentPage: page,
          pageSize,
          totalCount: board.length,
          totalPages: Math.ceil(board.length / pageSize),
        },
        rankings: board.slice((page - 1) * pageSize, page * pageSize).map(present),
      };
    },

    challengeUserPerformance(_, { challengeId, settings }, context) {
      const { challenge, board } = openBoard(context, challengeId);
      if (challenge.metric !== 'check_ins') return fail('not-check-ins');
      // Missing settings give `Number(false)`, which is 0, and an unreadable value gives NaN,
      // which `||` also turns into 0.
      const start = Number(isRecord(settings) && settings.performanceStartPosition) || 0;
      const userScore = standingOf(board, context.member)?.score ?? 0;
      // The bands are read below with the score as index, so one more than the top score is
      // requested: 13 for a top score of 12, to make index 12 available. This relies on the board
      // starting with the highest score.
      const bands = scoreBands(board, (board[0]?.score ?? 0) + 1);
      const percentile = bands[userScore]?.percentile ?? 0;
      // The start position trims only the chart; the member's percentile is taken from the full
      // bands. Scores that nobody has are left out, and a percentile of 0 gives no message.
      return {
        __typename: 'ChallengeUserPerformanceSuccess',
        showEmptyState: userScore === 0,
        chartData: {
          userScore,
          items: bands.filter(({ score, count }) => count && score >= start),
        },
        insightMessage: percentile
          ? t('challenge_page.performance.checkins.insight', { percentile })
          : null,
      };
    },
  },
};
