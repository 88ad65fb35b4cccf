/*
 * Answers the schedule of one partner: the filters on offer, whether a class is coming up, and the
 * list of classes. For the list, the time range picks the slots, the other filters thin them out,
 * and each slot left becomes an item with a tag, its spots and its hours. What is the same for the
 * whole list, such as the distance and the activity names, is worked out once and added last.
 * Building an item also reports the slot's turning times to the request's context, so it is not a
 * pure conversion.
 */
import type { GatewayContext } from '../../gateways/context';
import { notFound } from '../../gateways/errors';
import type { ExploreClassScheduleItem, Resolvers } from '../../gateways/frontdoor.generated';
import { activityNames } from '../../site/texts';
import { bookingStatus } from '../../world/attendance/booking-status';
import { bookingFor, spotsLeft } from '../../world/attendance/bookings';
import { metresTo, turnsOf } from '../../world/attendance/check-ins';
import { namesOf } from '../../world/catalogue/activity-names';
import { findPartner } from '../../world/catalogue/partners';
import { slotsOf } from '../../world/catalogue/slots';
import type { Slot } from '../../world/catalogue/types';
import { now, startOfDay, today } from '../../world/clock';
import { DAY } from '../../world/local-time';
import { planOf } from '../../world/members/subscription';
import { findPlan, type PlanId, planIncludes, plansFrom } from '../../world/plans';
import { isoTime } from '../base';
import { filterDefinitions, searchOf } from '../explore';
import { hoursText } from './slot-view';

/**
 * The order matters, since the same list gives both the definitions and the default order sent to
 * the app.
 */
const FILTERS = ['plans', 'time', 'activities', 'virtual', 'restriction_group'] as const;

const windowOf = (slot: Slot) => ({
  opensAt: isoTime(slot.bookingOpensAt),
  closesAt: isoTime(slot.bookingClosesAt),
});

/**
 * Throws when the id finds nothing, so callers can use the result without a check of their own.
 */
function partnerOrFail(id: string) {
  const partner = findPartner(id);
  if (!partner) throw notFound('There is no such partner.');
  return partner;
}

/**
 * A slot must pass all three tests, and a filter left unset passes each slot. An unset virtual
 * filter falls back to the slot's own value, which then equals itself. Activities match on any of
 * their names in lower case, so a search for 'yoga' finds an activity named 'Yoga'.
 */
function matches({ activities = [], classes }: ReturnType<typeof searchOf>, slot: Slot) {
  const { activity, virtual } = slot.gymClass;
  const names = namesOf(activity).map((name) => name.toLowerCase());
  return (
    (activities.length === 0 || activities.some((name) => names.includes(name.toLowerCase()))) &&
    (classes.virtual ?? virtual) === virtual &&
    (classes.groups?.includes(slot.product.group) ?? true)
  );
}

const tag = (slug: string, primaryColor: string, parameter?: string) => ({
  translationKey: `tags.${slug}`,
  slug,
  primaryColor,
  parameter,
});

/** The tag of a class in the schedule: the most important fact about it. */
function tagOf({ world, member }: GatewayContext, slot: Slot, planId?: PlanId) {
  // The first fact that applies wins. The member's own booking is looked at before anything else,
  // so a booked class keeps its tag even when it is full or closed.
  const booking = bookingFor(world, member, slot);
  const status = booking && bookingStatus(world, booking);
  if (status === 'PENDING') return tag('pending', 'informative');
  if (status === 'RESERVED' || status === 'COMPLETED') return tag('booked', 'success');
  if (now(world) >= slot.bookingClosesAt) return null;
  const { minimumPlanId } = slot.product;
  // Having no plan counts like having too small a one: the tag then names the lowest plan that
  // includes the class.
  if (!planId || !planIncludes(planId, minimumPlanId)) {
    return tag('from_plan', 'informative', findPlan(minimumPlanId)?.name);
  }
  // Tested before the spots, so a class without free spots is not tagged as full until its booking
  // opens.
  if (now(world) < slot.bookingOpensAt) return tag('not_open_yet', 'neutral');
  return spotsLeft(world, slot) === 0 ? tag('full', 'attention') : null;
}

/**
 * The activities are left out of the type because their names depend on texts loaded per language,
 * which the resolver adds.
 */
function itemOf(
  context: GatewayContext,
  slot: Slot,
  planId?: PlanId,
): Omit<ExploreClassScheduleItem, 'activities'> {
  const { world } = context;
  const { gymClass, product } = slot;
  // The tag, the spots and the disabled flag all depend on the clock, so the context must hear
  // when this slot's state turns.
  context.changesAt(...turnsOf(slot));
  // Once booking has closed, a tag can only come from the member's own booking. The disabled flag
  // below relies on that, so a new tag for closed classes would leave them enabled until they end.
  const featureTag = tagOf(context, slot, planId);
  // The closing moment itself already counts as closed, as it does in tagOf. Spots are then null,
  // which keeps a closed class apart from a full one with 0.
  const isClosed = now(world) >= slot.bookingClosesAt;
  return {
    id: slot.id,
    classId: gymClass.id,
    name: gymClass.name,
    productPlans: plansFrom(product.minimumPlanId).map(({ id }) => id),
    duration: gymClass.minutes,
    date: isoTime(slot.startsAt),
    virtual: gymClass.virtual,
    instructors: [{ name: slot.instructor, isSubstitute: slot.isSubstitute }],
    restrictionGroup: product.group,
    availableSpots: isClosed ? null : spotsLeft(world, slot),
    bookingWindow: windowOf(slot),
    attendance: gymClass.virtual ? 'attendance.live_stream' : 'attendance.in_person',
    // A booked class stays open, because the member can check in while it runs.
    isDisabled: isClosed && !(featureTag && now(world) < slot.endsAt),
    formattedHour: hoursText(context, slot),
    featureTag,
  };
}

export const schedule: Resolvers = {
  Query: {
    exploreClassScheduleFilters(_, __, context) {
      const definitions = filterDefinitions(context);
      return {
        filters: FILTERS.map((key) => definitions[key]),
        order: [{ key: 'default', value: [...FILTERS] }],
      };
    },
    exploreHasClassSchedule(_, { partnerId }, { world }) {
      const span = { now: now(world), timeZone: world.timeZone };
      // Only the first slot matters here. If there is none, the answer is false and the window
      // stays undefined.
      const [next] = slotsOf(partnerOrFail(partnerId), span);
      return { hasBookableClasses: Boolean(next), bookingWindow: next && windowOf(next) };
    },
    async exploreClassSchedule(_, { partnerId, filters, deviceLocation }, context) {
      const { world, member } = context;
      const partner = partnerOrFail(partnerId);
      const search = searchOf(world, filters);
      // Without a range the list covers today. The end defaults from the start, so a search that
      // gives only a start of Friday 18:00 runs until Saturday 18:00.
      const { from = startOfDay(world, today(world)), until = from + DAY } = search.classes;
      // A plan picked in the search goes before the member's own, so the tags show what that plan
      // would include.
      const planId = search.planId ?? planOf(world, member)?.planId;
      const [latitude, longitude] = deviceLocation?.coordinates ?? [];
      // Compared with undefined because 0 is a valid coordinate. An unknown position gives a
      // distance of null, not 0.
      const distance =
        latitude === undefined || longitude === undefined
          ? null
          : metresTo(world, partner, { latitude, longitude });
      // Awaited once before the slots are mapped, which lets the mapping itself stay synchronous.
      const nameOf = await activityNames(context.language);
      const span = { now: now(world), timeZone: world.timeZone, from, until };
      const items = slotsOf(partner, span)
        .filter((slot) => matches(search, slot))
        .map((slot) => ({
          ...itemOf(context, slot, planId),
          distance,
          activities: [{ ...slot.gymClass.activity, name: nameOf(slot.gymClass.activity) }],
        }));
      return { metadata: { searchId: crypto.randomUUID() }, schedule: { partner, items } };
    },
  },
};
