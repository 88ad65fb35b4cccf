/*
 * Suggests activities and takes in those that a member reports for a visit. Suggestions and the
 * full list go through the same function, so both have the same shape. A report is checked in
 * steps, first the visit, then the activity ids, before tellActivities gets it and may still
 * refuse it.
 */
import { badInput, notFound } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { findVisit, tellActivities, visitsOf } from '../../world/attendance/visits';
import { type Activity, activities, findActivity } from '../../world/catalogue/activities';
import { findPartner } from '../../world/catalogue/partners';
import type { Partner } from '../../world/catalogue/types';

const USUAL_SUGGESTIONS = 10;

const present = ({ id, name, translationKey }: Activity) => ({
  id,
  defaultValue: name,
  translationKey,
});

/**
 * Suggested activities: first those of the product, then the partner's others, then similar ones.
 */
function suggestionsAt(partner: Partner, productId: string): Activity[] {
  // An unknown product isn't an error: it adds nothing, and the partner's own activities come
  // first.
  const product = partner.products.find(({ id }) => id === productId);
  const offered = [...(product?.activities ?? []), ...partner.activities];
  const akin = activities.filter(({ category }) =>
    offered.some((each) => each.category.id === category.id),
  );
  // A Map keeps a key at the place where it was first set, so duplicates don't move an activity
  // back. Offered a, b, a and similar b, c become a, b, c.
  return [...new Map([...offered, ...akin].map((each) => [each.id, each])).values()];
}

export const visitActivities: Resolvers = {
  Query: {
    lastAttendance(_, { input }, { world, member }) {
      // Null both for an unknown visit and for one without activities. Otherwise the input is
      // returned with an id made from partner and visit.
      if (!findVisit(world, member, input.transactionalId)?.activities) return null;
      return { ...input, id: `${input.partnerId}-${input.transactionalId}` };
    },
    activitiesSuggestions(_, { partnerId, productId, limit }) {
      const partner = findPartner(partnerId);
      if (!partner) throw notFound('No such partner');
      // No limit means ten. A negative one becomes 0, because slice would otherwise count it from
      // the end of the list.
      const count = Math.max(0, limit ?? USUAL_SUGGESTIONS);
      return suggestionsAt(partner, productId).slice(0, count).map(present);
    },
    allActivitiesTags: () => activities.map(present),
  },
  Mutation: {
    submitPartnerActivities(_, { input }, { world, member }) {
      const partnerId = findPartner(input.partnerId)?.id;
      // Without an id the first visit at this partner is taken, in the order of visitsOf.
      const visit = input.transactionalId
        ? findVisit(world, member, input.transactionalId)
        : visitsOf(world, member).find((each) => each.partnerId === partnerId);
      // The second condition refuses a visit that belongs to another partner than the one named.
      if (!visit || visit.partnerId !== partnerId) throw notFound('No such visit');

      const ids = input.activities.map(({ activityId }) => activityId);
      // An empty list passes this check, so a report may consist of custom names alone.
      if (!ids.every(findActivity)) throw badInput('No such activity');
      const custom = input.customActivities.map(({ customActivity }) => customActivity);
      if (!tellActivities(world, member, visit.id, { ids, custom }).ok) {
        throw badInput('Too many activities, or too long a name');
      }
      return { userId: member.id };
    },
  },
};
