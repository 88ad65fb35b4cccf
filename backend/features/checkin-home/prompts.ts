/*
 * Tells the app which prompts and notices apply to the member: a payment due, a suspended order,
 * recent check-ins, a visit to rate, or having left the employer. The queries derive this from the
 * member's plan, visits and eligibility, and most answer null or false when there is nothing to
 * show. The one mutation notes a rating prompt for a partner.
 */
import type { GatewayContext } from '../../gateways/context';
import { badInput, notFound } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { noteRatingPrompt, visitToRate } from '../../world/attendance/ratings';
import type { Visit } from '../../world/attendance/types';
import { findVisit, freshVisitOf, statisticsOf } from '../../world/attendance/visits';
import { findPartner, partnerOf } from '../../world/catalogue/partners';
import type { Partner } from '../../world/catalogue/types';
import { planOf } from '../../world/members/subscription';
import { addressOf, isoTime, partnerTypeOf, textsOf, tracked } from '../base';

const fes = textsOf('fes');

/**
 * The month's visits, which the app celebrates. None if the last visit isn't recent, since a new
 * phone doesn't know what was celebrated already.
 */
const thisMonth = ({ world, member }: GatewayContext) =>
  freshVisitOf(world, member)
    ? statisticsOf(world, member).thisMonth.map(({ at }) => isoTime(at))
    : [];

/**
 * A visit that refers to a booking counts as booked; without one it is a walk-in.
 */
const attendanceTypeOf = ({ bookingId }: Visit) => (bookingId ? 'BOOKING' : 'WALKIN');

/**
 * Shared by the rating prompt and the pushed partner details, so both describe a partner with the
 * same fields. Callers add the type name themselves.
 */
const partnerToRate = (context: GatewayContext, partner: Partner) => ({
  partnerId: partner.id,
  partnerType: partnerTypeOf(partner),
  partnerName: partner.name,
  isPersonalTrainer: partner.kind === 'trainer',
  avatarUrl: addressOf(context, partner.logo),
});

/**
 * Decides for both the announcement and the request to update the mail address; everyone else gets
 * null from them.
 */
const hasLeft = ({ member }: GatewayContext) => member.eligibility === 'FORMER_EMPLOYEE_ASSOCIATE';

/**
 * `key` is looked up in the `fes` texts, while `event` is the name that gets tracked.
 */
const fesAction = (key: string, event: string) => ({
  label: fes(key),
  events: { clickstream: tracked(event, { feature: 'fes' }) },
});

export const prompts: Resolvers = {
  DecliningUsageStructure: {
    // Sends text keys such as `declining_usage.poc_v1.title`, not finished texts. The variant does
    // not change them; it only appears as the label of the events.
    partnerDetailsStructure(_, { variant }) {
      const name = 'declining_usage';
      // The fields common to the four events. Each adds its own name, as `pv` for the page view
      // and as `action` for the presses.
      const where = {
        label: variant,
        screen: name,
        feature: name,
        journey: 'engagement',
        step: 'home',
      };
      return {
        translations: {
          heading: `${name}.poc_v1.heading`,
          title: `${name}.poc_v1.title`,
          primaryButtons: `${name}.poc_v1.primary_button`,
        },
        events: {
          pageView: { ...where, pv: `PV_${name}` },
          clickLogo: { ...where, action: `${name}_logo_clicked` },
          clickDetails: { ...where, action: `${name}_details_clicked` },
          close: { ...where, action: `${name}_closed` },
        },
      };
    },
  },
  Query: {
    paymentStatus(_, __, { world, member }) {
      // A member without a plan owes nothing, so the redirect is null as well.
      const isPending = planOf(world, member)?.paymentDue ?? false;
      return { isPending, redirectUrlId: isPending ? 'pay_now' : null };
    },
    // Both conditions are needed: a suspended plan of someone who is not a family member gives
    // false here, and so does having no plan.
    familyMemberOrderSuspended: (_, __, { world, member }) => ({
      isOrderSuspended:
        member.eligibility === 'FAMILY_MEMBER' && planOf(world, member)?.status === 'SUSPENDED',
    }),
    whatsNextValidation: (_, __, context) => ({
      __typename: 'WhatsNextValidationSuccess',
      checkInsInCurrentMonth: thisMonth(context),
    }),
    whatsNextValidationV2(_, { amountOfCheckInsToReturn: amount }, context) {
      // A negative amount would make `slice` count from the end: -3 would drop the last two
      // check-ins instead of failing.
      if (amount < 0) throw badInput('"amountOfCheckInsToReturn" cannot be negative.');
      return { checkInsInCurrentMonth: thisMonth(context).slice(0, amount + 1) };
    },
    ratingsStimulus(_, __, context) {
      const visit = visitToRate(context.world, context.member);
      if (!visit) return null;
      // The partner's id comes from a stored visit, so it is looked up with `partnerOf` and no
      // check. `pushPartnerDetails` gets its id from the client and has to handle an unknown one.
      return {
        __typename: 'RatingsStimulusSuccess',
        ...partnerToRate(context, partnerOf(visit.partnerId)),
        productId: visit.productId,
        transactionalId: visit.id,
        attendanceType: attendanceTypeOf(visit),
      };
    },
    pushPartnerDetails(_, { input }, context) {
      const partner = findPartner(input.partnerId);
      if (!partner) throw notFound('There is no such partner.');
      return { __typename: 'PushPartnerDetailsSuccess', ...partnerToRate(context, partner) };
    },
    partnerCheckIn(_, { input }, { world, member }) {
      // A missing or empty id skips the search. An id for which no visit is found also gives null
      // rather than an error, and the search is made for the calling member.
      const visit = input.transactionalId && findVisit(world, member, input.transactionalId);
      return visit ? { attendanceType: attendanceTypeOf(visit) } : null;
    },
    fesAnnouncement(_, __, context) {
      if (!hasLeft(context)) return null;
      return {
        __typename: 'FesAnnouncementSuccess',
        title: fes('announcement.title'),
        description: { label: fes('announcement.description'), linkTexts: [] },
        accessibilityLabels: {
          closeWindow: fes('accessibility.close_window'),
          titleScreen: fes('announcement.accessibility.screen_title'),
        },
        action: {
          __typename: 'InvalidMethodFesAnnouncementAction',
          ...fesAction('announcement.button', 'fes_announcement_confirmed'),
        },
        events: { pageview: tracked('PV_fes_announcement', { feature: 'fes' }) },
      };
    },
    updateEmailClaim(_, __, context) {
      if (!hasLeft(context)) return null;
      // Only the main action carries a `param`; the secondary one just has its label and the event
      // for declining.
      return {
        __typename: 'UpdateEmailClaimSuccess',
        title: fes('update_email.title'),
        description: fes('update_email.description'),
        action: { ...fesAction('update_email.button', 'fes_update_email'), param: 'inform_email' },
        secondaryAction: fesAction('update_email.secondary_button', 'fes_update_email_declined'),
        events: { pageview: tracked('PV_fes_update_email', { feature: 'fes' }) },
      };
    },
    // An empty object is enough, because the resolver under `DecliningUsageStructure` fills the
    // field. With null, GraphQL would stop here and never call it.
    decliningUsageStructure: () => ({}),
  },
  Mutation: {
    registerNotification(_, { input }, { world, member }) {
      // Only the partner's id is recorded; the type is handed back to the client as it came.
      noteRatingPrompt(world, member, input.partnerId);
      return { __typename: 'RegisterNotificationSuccess', userId: member.id, type: input.type };
    },
  },
};
