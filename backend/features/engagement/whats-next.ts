/*
 * Recommends apps and partners from the lists of untried ones. appsFor and partnersFor turn their
 * candidates into items, and present makes a result of up to six of them, or undefined if there
 * are none. The first query returns both kinds and a best choice, with NOTHING in the gaps; the
 * second returns one kind or null.
 */
import type { GatewayContext } from '../../gateways/context';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { untriedApps, untriedPartners } from '../../world/members/recommendations';
import { action, addressOf, label, textsOf, tracked } from '../base';

const t = textsOf('stickiness_experiments');
const SHOWN = 6;

const NOTHING = {
  __typename: 'WhatsNextError',
  errorMessage: label('Nothing to recommend'),
  type: 'NO_RESULTS',
} as const;

/**
 * The first item's name goes into the tag, the message and the button, so the order of the list
 * decides what is promoted. An empty list gives undefined, which lets callers choose a substitute
 * with "??".
 */
function present<Item extends { name: string }>(entity: 'app' | 'partner', all: Item[]) {
  const items = all.slice(0, SHOWN);
  const name = items[0]?.name;
  if (!name) return undefined;
  return {
    __typename: 'WhatsNextResult' as const,
    items,
    infoTitle: t('whats_next.recommendation.info_title'),
    infoTag: t('whats_next.recommendation.info_tag', { name }),
    title: t(`whats_next.recommendation.${entity}.title`),
    message: t(`whats_next.recommendation.${entity}.message`, { name }),
    action: action(t('whats_next.recommendation.action', { name })),
    event: tracked('PV_whats_next_recommendation', {
      journey: 'stickiness',
      feature: 'ready_to_try',
      entity_type: entity,
    }),
  };
}

const appsFor = (context: GatewayContext) =>
  present(
    'app',
    untriedApps(context.world, context.member).map(({ slug, name, logo }) => ({
      __typename: 'WhatsNextRecommendationAppItem' as const,
      slug,
      name,
      imageUrl: addressOf(context, logo),
    })),
  );

/**
 * Partners to recommend. Without a radius the distance doesn't matter; without a position it is
 * measured from the town's centre.
 */
function partnersFor(context: GatewayContext, location: unknown, kilometres: unknown) {
  // The settings aren't typed, so the position is checked here: anything but an array that starts
  // with two numbers counts as no position.
  const [latitude, longitude]: unknown[] = Array.isArray(location) ? location : [];
  const isPlaced = typeof latitude === 'number' && typeof longitude === 'number';
  // Kilometres are multiplied by 1000, so 2.5 becomes 2500. A radius that is missing, zero,
  // negative or not a number fails the comparison and becomes undefined.
  const partners = untriedPartners(context.world, context.member, {
    near: isPlaced ? { latitude, longitude } : undefined,
    radius: Number(kilometres) > 0 ? Number(kilometres) * 1000 : undefined,
  });
  return present(
    'partner',
    partners.map(({ id, name, logo }) => ({
      __typename: 'WhatsNextRecommendationPartnerItem' as const,
      id,
      name,
      imageUrl: addressOf(context, logo),
    })),
  );
}

export const whatsNext: Resolvers = {
  Query: {
    whatsNextRecommendation(_, { settings }, context) {
      // Missing settings become an empty map, so the lookups below give undefined instead of
      // failing.
      const asked = new Map(Object.entries(settings ?? {}));
      const apps = appsFor(context);
      const facilities = partnersFor(
        context,
        asked.get('deviceLocation'),
        asked.get('whatsNextRecommendationRadius'),
      );
      // Partners come first if the settings have a device location at all, even an unusable one,
      // and apps step in if no partner is found. Without that entry the best choice is made from
      // the apps alone.
      const best = asked.has('deviceLocation') ? (facilities ?? apps) : apps;
      return { ...(best ?? NOTHING), apps: apps ?? NOTHING, facilities: facilities ?? NOTHING };
    },
    // An entity that begins with "app" in any case means apps, and anything else means partners.
    whatsNextRecommendationV2: (_, { entity, radius, deviceLocation }, context) =>
      (/^app/i.test(entity) ? appsFor(context) : partnersFor(context, deviceLocation, radius)) ??
      null,
  },
};
