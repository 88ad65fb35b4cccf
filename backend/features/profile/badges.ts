/*
 * Shows the member's badges as a list, as a section of the profile and one by one with details.
 * All three build on `present`, so a badge has the same title and picture everywhere. Titles and
 * descriptions leave here as text keys made from the badge's stem, not as finished words.
 */
import type { GatewayContext } from '../../gateways/context';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { pictures } from '../../pictures/names';
import { dayAt } from '../../world/clock';
import { type Badge, badgesOf, findBadge } from '../../world/members/badges';
import { addressOf, dateText } from '../base';
import { limitIn } from './shared';

/**
 * A stem of "badge.first" gives the title key "badge.first.title".
 */
const present = (context: GatewayContext, { id, stem, motif }: Badge) => ({
  id,
  title: `${stem}.title`,
  imageUrl: addressOf(context, pictures.badge(motif)),
});

const earnedBadges = (context: GatewayContext) =>
  badgesOf(context.world, context.member).map((badge) => present(context, badge));

export const badges: Resolvers = {
  Query: {
    badgesList: (_, __, context) => ({
      __typename: 'BadgesListSuccess',
      badges: earnedBadges(context),
    }),
    badgeDetails(_, { badgeId }, context) {
      // The search gets the member too, and an id without a result is answered with a typed
      // failure instead of an error.
      const badge = findBadge(context.world, context.member, badgeId);
      if (!badge) return { __typename: 'BadgeDetailsFail', exception: 'BADGE_NOT_FOUND' };
      // The year is the first four characters of the day on which the badge was earned:
      // "2024-05-17" gives "2024".
      return {
        __typename: 'BadgeDetails',
        ...present(context, badge),
        description: `${badge.stem}.description`,
        yearEarnedAt: dayAt(context.world, badge.earnedAt).slice(0, 4),
        createdAt: dateText(context, badge.earnedAt, { dateStyle: 'long' }),
      };
    },
  },
  BadgesProfilePerformance: {
    // Without a valid `maxBadgesSize` the limit is Infinity, and `slice` then keeps the whole
    // list.
    sectionData: (_, { badgesSettings }, context) => ({
      isAvailable: true,
      badges: earnedBadges(context).slice(0, limitIn(badgesSettings, 'maxBadgesSize')),
    }),
  },
};
