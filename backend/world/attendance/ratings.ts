import { findPartner } from '../catalogue/partners';
import { findSummary, reviewsOf } from '../catalogue/reviews';
import type { Partner } from '../catalogue/types';
import { now, startOfDay, today } from '../clock';
import { DAY } from '../local-time';
import { type Member, markSeen } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { Rating, SummaryVote, World } from '../world';
import type { Visit } from './types';
import { findVisit, freshVisitOf, visitsOf } from './visits';

const MAX_REVIEW_LENGTH = 300;
const MAX_TAGS = 30;
const MAX_ID_LENGTH = 100;

export interface PartnerRating {
  count: number;
  /** 0 without any rating. */
  average: number;
  /** The number of ratings with one star, two stars … five. */
  histogram: number[];
}

/** A partner's rating: the built-in ratings and those of members. */
export function ratingOf(world: World, partner: Partner): PartnerRating {
  const ours = world.ratings.filter(({ partnerId }) => partnerId === partner.id);
  const histogram = partner.histogram.map(
    (count, index) => count + ours.filter(({ score }) => score === index + 1).length,
  );
  const count = histogram.reduce((sum, each) => sum + each, 0);
  const stars = histogram.reduce((sum, each, index) => sum + each * (index + 1), 0);
  return { count, average: count && Math.round((stars / count) * 100) / 100, histogram };
}

interface WrittenReview {
  id: string;
  score: number;
  text: string;
  at: number;
}

/** The built-in reviews and those of members, newest first. */
export function partnerReviews(world: World, partner: Partner): WrittenReview[] {
  const ours = world.ratings.flatMap(({ id, partnerId, score, review, at }) =>
    partnerId === partner.id && review ? [{ id, score, text: review, at }] : [],
  );
  // The built-in reviews are dated from midnight, so that a review written today is the newest.
  const midnight = startOfDay(world, today(world));
  const theirs = reviewsOf(partner).map(({ daysAgo, ...review }) => ({
    ...review,
    at: midnight - daysAgo * DAY,
  }));
  return [...ours.reverse(), ...theirs].sort((a, b) => b.at - a.at);
}

export function isRated(world: World, visit: Visit): boolean {
  return world.ratings.some(({ visitId }) => visitId === visit.id);
}

interface RatingDraft {
  partnerId: string;
  /** The rated visit. By default the newest one to this partner without a rating. */
  visitId?: string | null;
  score: number;
  review?: string | null;
  tagIds?: string[] | null;
}

type RatingRefusal = 'no-visit' | 'already-rated' | 'bad-score' | 'too-long';

export function rateVisit(
  world: World,
  member: Member,
  draft: RatingDraft,
): Outcome<Rating, RatingRefusal> {
  const { score } = draft;
  const review = draft.review?.trim() || null;
  const tagIds = [...new Set(draft.tagIds)];
  if (!Number.isInteger(score) || score < 1 || score > 5) return refused('bad-score');
  const hasTooManyTags =
    tagIds.length > MAX_TAGS || tagIds.some(({ length }) => length > MAX_ID_LENGTH);
  if (hasTooManyTags || (review?.length ?? 0) > MAX_REVIEW_LENGTH) return refused('too-long');

  const partnerId = findPartner(draft.partnerId)?.id;
  const meant = draft.visitId
    ? [findVisit(world, member, draft.visitId) ?? []].flat()
    : visitsOf(world, member);
  const there = meant.filter((visit) => visit.partnerId === partnerId);
  const visit = there.find((each) => !isRated(world, each));
  if (!visit) return refused(there.length > 0 ? 'already-rated' : 'no-visit');

  const rating: Rating = {
    id: crypto.randomUUID(),
    memberId: member.id,
    partnerId: visit.partnerId,
    visitId: visit.id,
    score,
    review,
    tagIds,
    at: now(world),
  };
  world.ratings.push(rating);
  return done(rating);
}

const promptFor = (visit: Visit) => `rating ${visit.id}`;

/**
 * The visit for which to ask for a rating: the last one, if it is recent and was not asked about.
 */
export function visitToRate(world: World, member: Member): Visit | undefined {
  const visit = freshVisitOf(world, member);
  if (!visit) return undefined;
  return isRated(world, visit) || member.seen.includes(promptFor(visit)) ? undefined : visit;
}

export function noteRatingPrompt(world: World, member: Member, partnerId: string): void {
  const visit = visitToRate(world, member);
  if (visit?.partnerId === partnerId) markSeen(member, promptFor(visit));
}

export function summaryVoteOf(
  world: World,
  member: Member,
  summaryId: string,
): SummaryVote | undefined {
  return world.summaryVotes.find(
    (vote) => vote.memberId === member.id && vote.summaryId === summaryId,
  );
}

/** Stores whether a summary of reviews was helpful. A second vote replaces the first. */
export function voteOnSummary(
  world: World,
  member: Member,
  summaryId: string,
  isPositive: boolean,
): Outcome<SummaryVote, 'not-found'> {
  if (!findSummary(summaryId)) return refused('not-found');
  const earlier = summaryVoteOf(world, member, summaryId);
  if (earlier) return done(Object.assign(earlier, { isPositive }));
  const vote = { id: crypto.randomUUID(), memberId: member.id, summaryId, isPositive };
  world.summaryVotes.push(vote);
  return done(vote);
}

/** Stores a rating. A second one for the same visit replaces the first, so it can be sent again. */
export function rateOrRevise(
  world: World,
  member: Member,
  draft: RatingDraft,
): Outcome<Rating, RatingRefusal> {
  const rated = rateVisit(world, member, draft);
  if (rated.ok || rated.reason !== 'already-rated') return rated;
  const partnerId = findPartner(draft.partnerId)?.id;
  const visit = draft.visitId
    ? findVisit(world, member, draft.visitId)
    : visitsOf(world, member).find((each) => each.partnerId === partnerId);
  world.ratings = world.ratings.filter(({ visitId }) => visitId !== visit?.id);
  return rateVisit(world, member, draft);
}
