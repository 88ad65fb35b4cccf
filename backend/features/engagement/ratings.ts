/*
 * Offers tags that suit a score and passes a member's rating on to rateOrRevise. A score out of
 * range is thrown as bad input, while a refused rating is returned as an error result with its
 * reason.
 */
import { badInput } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { rateOrRevise } from '../../world/attendance/ratings';

/**
 * A score of 4 or 5 gets the positive tags, 1 to 3 the negative ones.
 */
const GOOD_FROM = 4;

/**
 * The order sets the priority. "other" is in both lists, which is why the ids start with the
 * sentiment.
 */
const TAGS = {
  positive: {
    friendly_staff: 'Friendly staff',
    great_instructor: 'Great instructor',
    clean: 'Clean',
    good_equipment: 'Good equipment',
    atmosphere: 'Great atmosphere',
    easy_check_in: 'Easy check-in',
    other: 'Other',
  },
  negative: {
    staff: 'Staff',
    instructor: 'Instructor',
    cleanliness: 'Cleanliness',
    equipment: 'Equipment',
    crowded: 'Too crowded',
    check_in: 'Check-in',
    other: 'Other',
  },
};

export const ratings: Resolvers = {
  Query: {
    ratingTags(_, { score, attendanceType }) {
      if (score < 1 || score > 5) throw badInput('A score is 1 to 5');
      const sentiment = score >= GOOD_FROM ? 'positive' : 'negative';
      // Without an attendance type an instructor is assumed.
      const hadInstructor = !/walk/i.test(attendanceType ?? '');
      // Priorities are given before the filter, so leaving out the instructor makes a gap: 0, 2, 3
      // and so on. The ending fits both "positive-great_instructor" and "negative-instructor".
      return Object.entries(TAGS[sentiment])
        .map(([name, defaultValue], priority) => ({
          id: `${sentiment}-${name}`,
          defaultValue,
          priority,
          sentiment,
          translationKey: `ratings.tags.${name}`,
        }))
        .filter(({ id }) => hadInstructor || !id.endsWith('instructor'));
    },
  },
  Mutation: {
    ratePartner(_, { input: { transactionalId, tags, ...input } }, { world, member }) {
      const rated = rateOrRevise(world, member, {
        ...input,
        visitId: transactionalId,
        tagIds: tags,
      });
      return rated.ok
        ? { __typename: 'RatePartnerSuccess', userId: member.id, userName: member.firstName }
        : { __typename: 'RatePartnerError', reason: rated.reason };
    },
  },
};
