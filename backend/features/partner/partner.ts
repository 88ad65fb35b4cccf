/*
 * Finds a partner and resolves its fields: texts with a translation, tags, products, activities
 * and what the member's plan covers. `isHeldIn` decides whether a plan includes a product; both
 * `coverageOf` and the product list build on it, so they can't disagree. `restrictionsOf` adds how
 * often a product may be used.
 */
import type { PartnerProductRestriction, Resolvers } from '../../gateways/frontdoor.generated';
import { catalogueTexts } from '../../site/texts';
import { allowanceOf } from '../../world/attendance/limits';
import { findPartner } from '../../world/catalogue/partners';
import { tagsOf } from '../../world/catalogue/tags';
import type { Partner, Product, Written } from '../../world/catalogue/types';
import { planOf } from '../../world/members/subscription';
import { findPlan, type PlanId, planIncludes } from '../../world/plans';

const PERIODS = { day: 'DAILY', week: 'WEEKLY', month: 'MONTHLY' };
/**
 * Null means that the group's allowance is not reported as a restriction.
 */
const ALLOWANCE_TYPES = { standard: null, premium: 'COMPANY_PREMIUM', private: 'COMPANY_PRIVATE' };

const isHeldIn = (planId: PlanId | undefined, { minimumPlanId }: Product) =>
  planId !== undefined && planIncludes(planId, minimumPlanId);

/**
 * The check for zero comes first, so a partner without products is not included, rather than fully
 * included because 0 equals 0. Two of three products give `PARTIALLY_INCLUDED`.
 */
export function coverageOf({ products }: Partner, planId: PlanId | undefined) {
  const included = products.filter((product) => isHeldIn(planId, product));
  if (included.length === 0) return { status: 'NOT_INCLUDED', included };
  const isWhole = included.length === products.length;
  return { status: isWhole ? 'FULLY_INCLUDED' : 'PARTIALLY_INCLUDED', included };
}

/**
 * How often the product can be used with the plan `planId`: the member's own, or the one that would
 * include it.
 */
function restrictionsOf({ limit, group }: Product, planId: PlanId): PartnerProductRestriction[] {
  // Two limits can apply at once: the product's own, and the plan's allowance for its group.
  const kinds = [
    { type: 'PARTNER', rule: limit },
    { type: ALLOWANCE_TYPES[group], rule: allowanceOf(planId, group) },
  ];
  // Drops an entry that lacks a type or a rule. A standard product limited to 2 visits per week
  // yields just `PARTNER` with `WEEKLY` and 2.
  return kinds.flatMap(({ type, rule }) =>
    type && rule ? [{ type, limit: { type: PERIODS[rule.per], value: rule.visits } }] : [],
  );
}

function translated({ language, text, translations }: Written, reader: string) {
  // Only the language counts, not the region: `de-AT` looks for `de`.
  const wanted = new Intl.Locale(reader).language;
  // English is the fallback: a German text without a French translation reaches a French reader
  // with the English one, if there is one.
  const languageCode = wanted in translations ? wanted : 'en';
  // Who reads the language of the original gets no translation.
  const value = wanted === language ? undefined : translations[languageCode];
  return {
    original: { languageCode: language, value: text },
    translations: value ? [{ languageCode, value }] : [],
  };
}

export const partner: Resolvers = {
  Query: {
    partner: (_, { filters }) => findPartner(filters.id ?? filters.slug ?? '') ?? null,
  },
  Partner: {
    description: ({ description }, _, { language }) => translated(description, language),
    importantInformation: ({ goodToKnow }, _, { language }) => translated(goodToKnow, language),
    about: ({ description, goodToKnow }) => ({
      description: description.text,
      goodToKnow: goodToKnow.text,
    }),
    tags: (partner) => tagsOf(partner).map(({ name, ...tag }) => ({ ...tag, defaultValue: name })),
    // Uses the member's own plan, unlike the partner's page, which takes the plan from the
    // request.
    userPlanAvailability: (partner, _, { world, member }) => ({
      status: coverageOf(partner, planOf(world, member)?.planId).status,
      availableFrom: findPlan(partner.minimumPlanId),
    }),
    products: async ({ products }, _, { world, member, language }) => {
      const { productName } = await catalogueTexts(language);
      const planId = planOf(world, member)?.planId;
      return products.map((product) => {
        const available = isHeldIn(planId, product);
        // If the member's plan lacks the product, the limits are those under its minimum plan, so
        // they show what an upgrade would give.
        return {
          id: product.id,
          name: productName(product),
          available,
          availableFrom: findPlan(product.minimumPlanId),
          restrictions: restrictionsOf(product, (available && planId) || product.minimumPlanId),
        };
      });
    },
    // If several products contain the activity, the first one is named; if none does, the product
    // id stays undefined.
    activities: ({ activities, products }) =>
      activities.map(({ id, name, translationKey, category }) => ({
        id,
        productId: products.find((each) => each.activities.some((own) => own.id === id))?.id,
        translationKey,
        defaultValue: name,
        category: { ...category, defaultValue: category.name },
      })),
  },
};
