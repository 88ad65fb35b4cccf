/*
 * Shows a partner's ratings, written reviews and review summary, and records whether a member
 * found the summary helpful. `presentRating` is shared with the partner's page, so both show the
 * same figures.
 */
import { badInput, notFound } from '../../gateways/errors';
import type { PartnerRating, Resolvers } from '../../gateways/frontdoor.generated';
import {
  partnerReviews,
  ratingOf,
  summaryVoteOf,
  voteOnSummary,
} from '../../world/attendance/ratings';
import { findPartner } from '../../world/catalogue/partners';
import { summaryOf } from '../../world/catalogue/reviews';
import type { Partner } from '../../world/catalogue/types';
import type { World } from '../../world/world';
import { isoTime } from '../base';

export function presentRating(world: World, partner: Partner): PartnerRating | null {
  const { count, average, histogram } = ratingOf(world, partner);
  // Null tells "not rated yet" apart from a low average.
  if (count === 0) return null;
  // The first place holds score 1: a histogram of 1, 0, 2 means one rating of 1, none of 2 and two
  // of 3.
  return {
    count,
    average,
    histogram: histogram.map((given, place) => ({ score: place + 1, count: given })),
  };
}

export const ratings: Resolvers = {
  Query: {
    partnerReviews: (_, { filters, page, perPage }, { world }) => {
      // Negative numbers would make `slice` count from the end: page 1 with a size of -1 would
      // return all reviews but the last.
      if (page < 1 || perPage < 1) throw badInput('Pages and their size count from 1.');
      const partner = findPartner(filters.partnerId ?? '');
      // Page 2 with a size of 10 takes places 10 to 19. An unknown partner and a page past the end
      // both give an empty list.
      return (partner ? partnerReviews(world, partner) : [])
        .slice((page - 1) * perPage, page * perPage)
        .map(({ id, at, text, score }) => ({ id, createdAt: isoTime(at), review: text, score }));
    },
  },
  Mutation: {
    giveFeedbackOnPartnerReviewsSummary: (_, { input }, { world, member }) => {
      // The vote is saved here, before the input is echoed as the answer.
      const outcome = voteOnSummary(world, member, input.summaryId, input.isPositive);
      if (!outcome.ok) throw notFound('There is no such summary.');
      return { ...input, userId: member.id };
    },
  },
  Partner: {
    rating: (partner, _, { world }) => presentRating(world, partner),
    reviews: (partner, _, { world, member }) => {
      // A partner without a summary has none in the answer. The feedback is this member's own
      // vote, not a total.
      const summary = summaryOf(partner);
      return {
        reviewsSummary: summary && {
          id: summary.id,
          summary: summary.text,
          language: summary.language,
          userFeedback: summaryVoteOf(world, member, summary.id),
        },
      };
    },
  },
};
