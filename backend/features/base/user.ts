/*
 * Resolves the signed-in member, the current plan and the dates of changes to it. The member
 * object itself is the parent of the `User` fields, and what `planOf` returns is the parent of
 * `Orders` and then of `OrderConditions`. Plan fields call `planOf` afresh with the request's
 * world, so they follow its state.
 */
import type { GatewayContext } from '../../gateways/context';
import { badInput } from '../../gateways/errors';
import type { Eligibility, Resolvers } from '../../gateways/frontdoor.generated';
import { visitsOf } from '../../world/attendance/visits';
import { dayAt } from '../../world/clock';
import { fullName, idsOf, type Member, memberSlug } from '../../world/members/member';
import { planOf, priceFor } from '../../world/members/subscription';
import { currencyIn, priceText } from '../../world/plans';
import { dateText } from './formats';

/**
 * Used both for `User.eligibility` and inside `membership`, so the two can't differ.
 */
function eligibilityOf(member: Member): Eligibility {
  return {
    eligibleItemId: idsOf(member).eligibleItemId,
    eligibilityType: member.eligibility,
    clientId: member.employerId,
    formerClientId: member.formerEmployerId,
    nesCampaignId: member.campaignId,
  };
}

function dateIn(context: GatewayContext, format?: string | null, instant?: number) {
  // Checked before the instant, so an unknown format is an error even when there is no date to
  // write.
  if (format && format !== 'yyyy-MM-dd') throw badInput('The only "format" is "yyyy-MM-dd".');
  // No pause, cancellation or downgrade gives null. The comparison is with undefined because an
  // instant of 0 would be a real date.
  if (instant === undefined) return null;
  if (format) return dayAt(context.world, instant);
  // Without a format the date is for reading: 11 March is "March 11" in American English and "11
  // March" in British.
  return dateText(context, instant, { month: 'long', day: 'numeric' });
}

export const user: Resolvers = {
  Query: {
    user: (_, __, { member }) => member,
    statistics: (_, __, { world, member, language }) => {
      // The number is given twice: raw for calculating, and as text with the separators of the
      // member's language.
      const count = visitsOf(world, member).length;
      return { checkInCount: { rawValue: count, value: count.toLocaleString(language) } };
    },
  },
  User: {
    id: ({ id }) => id,
    vantoraId: (member) => idsOf(member).vantoraId,
    slug: memberSlug,
    firstName: ({ firstName }) => firstName,
    fullName,
    email: ({ email }) => email,
    country: ({ country }) => country,
    providers: ({ providers }) => providers,
    orders: (member, _, { world }) => {
      const current = planOf(world, member);
      // A list by its schema, but it holds one order at most, the current one.
      return current ? [current] : [];
    },
    planInformation: (member, _, { world, language }) => {
      const { eligibility } = member;
      // What is known of every member, with or without a plan. Without one, this is the whole
      // answer, and the fields for price and status stay empty.
      const who = { eligibilityType: eligibility, isFamilyMember: eligibility === 'FAMILY_MEMBER' };
      const current = planOf(world, member);
      if (!current) return who;
      // The price depends on the member's eligibility as well as on the plan, so two members with
      // the same plan can see different prices.
      const price = priceFor(eligibility, current.plan);
      const currency = currencyIn(language);
      return {
        ...who,
        id: current.plan.id,
        title: current.plan.name,
        price,
        formattedPrice: priceText(price, language),
        currencyPreffix: currency.preffix,
        currencySuffix: currency.suffix,
        status: current.status,
        inTrialPeriod: current.inTrial,
      };
    },
    // A member without an employer has an empty list, not null.
    companyAssociations: ({ employerId, country }) =>
      employerId ? [{ clientId: employerId, countryId: country }] : [],
    membership: (member) => ({
      membershipId: idsOf(member).membershipId,
      eligibility: eligibilityOf(member),
    }),
    eligibility: eligibilityOf,
    hasPlan: (member, _, { world }) => planOf(world, member) !== null,
    hasAssociation: ({ employerId }) => employerId !== null,
  },
  Orders: {
    id: ({ orderId }) => orderId,
    planId: ({ planId }) => planId,
    // Hands the whole order on, because the `OrderConditions` resolvers below read its pause,
    // suspension, cancellation and downgrade.
    conditions: (order) => order,
  },
  OrderConditions: {
    status: ({ status }) => status,
    // An order that isn't suspended reports 'CREATE', otherwise the reason for the suspension.
    actionType: ({ suspension }) => suspension?.reason ?? 'CREATE',
    cancelAllowRevert: ({ cancellation }) => cancellation?.canBeUndone ?? false,
    pauseStartDate: ({ pause }, { format }, context) => dateIn(context, format, pause?.from),
    pauseEndDate: ({ pause }, { format }, context) => dateIn(context, format, pause?.until),
    cancelExecutionDate: ({ cancellation }, { format }, context) =>
      dateIn(context, format, cancellation?.at),
    downgradeExecutionDate: ({ downgrade }, { format }, context) =>
      dateIn(context, format, downgrade?.at),
  },
};
