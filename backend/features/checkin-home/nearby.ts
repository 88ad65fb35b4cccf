/*
 * Lists the partners within reach of a position, with their walk-in products and whether the
 * member's plan covers them. When nobody is near, the answer carries a message with a button
 * instead.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { catalogueTexts } from '../../site/texts';
import { withinReach } from '../../world/attendance/today';
import { planOf } from '../../world/members/subscription';
import { planIncludes } from '../../world/plans';
import { action, addressOf, distanceText } from '../base';
import { t } from './texts';

/**
 * Built once at load, which works because these texts are made without a member's language.
 */
const nobodyNear = {
  type: 'NO_PARTNER_NEARBY',
  title: t('walkin.feedback.no_partner_nearby.title'),
  description: t('walkin.feedback.no_partner_nearby.description'),
  button: action(t('walkin.feedback.no_partner_nearby.button.title')),
};

export const nearby: Resolvers = {
  Query: {
    async attendanceCheckinWalkin(_, { latitude, longitude }, context) {
      // Product names need the member's language, so the texts are loaded once before the partners
      // are mapped.
      const { productName } = await catalogueTexts(context.language);
      // Partners of a paused or suspended plan are listed too; a press on one explains the state.
      const plan = planOf(context.world, context.member);
      const partners = withinReach(context.world, { latitude, longitude }).map(
        ({ partner, metres }) => {
          // Products outside the plan stay in the list as disabled, and without a plan all of them
          // are. A partner with no walk-in product is still listed, with no products and
          // `isInUserPlan` false, because `some` is false for an empty list.
          const products = partner.products
            .filter(({ access }) => access === 'walk-in')
            .map((product) => ({
              id: product.id,
              name: productName(product),
              enabled: plan !== null && planIncludes(plan.planId, product.minimumPlanId),
            }));
          return {
            id: partner.id,
            name: partner.name,
            address: partner.address.full,
            isInUserPlan: products.some(({ enabled }) => enabled),
            logo: addressOf(context, partner.logo),
            distance: distanceText(context, metres),
            walkInProducts: { products },
            cardButton: action(t('walkin.card.button.title'), { type: 'button' }),
          };
        },
      );
      return { partners, feedbackAttendanceCheckinWalkin: partners.length ? null : nobodyNear };
    },
  },
};
