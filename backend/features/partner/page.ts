/*
 * Answers for a partner's page, its class schedule button and its about screen, and changes the
 * member's favourites. `detailsOf` gathers the page from the neighbouring modules: coverage by a
 * plan, opening status, rating and share path. An unknown partner is an error answer on the two
 * screens and null for the button, while a favourite that can't be set throws.
 */
import type { GatewayContext } from '../../gateways/context';
import { notFound } from '../../gateways/errors';
import type {
  MutationFavoriteArgs,
  PartnerContact,
  PartnerPageDetails,
  Resolvers,
} from '../../gateways/frontdoor.generated';
import { amenityKey } from '../../world/catalogue/amenities';
import { findPartner } from '../../world/catalogue/partners';
import type { Partner } from '../../world/catalogue/types';
import { hasClasses } from '../../world/members/access';
import { findFavourite, setFavourite } from '../../world/members/favourites';
import { planToOffer } from '../../world/members/offers';
import { findPlan, type PlanId } from '../../world/plans';
import { type Position, positionOf } from '../../world/town/geo';
import { centreOf } from '../../world/world';
import { action, addressOf, partnerTypeOf, route, textsOf, translation } from '../base';
import { openingOption } from './hours';
import { partnerNotFound } from './not-found';
import { coverageOf } from './partner';
import { presentRating } from './ratings';
import { sharePathOf } from './shared-links';

const t = textsOf('partner_page');

/**
 * The keys are the values of a partner's `exclusivity`, so a new value needs an entry here.
 */
const EXCLUSIVITIES = {
  contractual: { type: 'CONTRACTUAL', label: t('exclusivity.contractual') },
  'only-here': { type: 'ONLY_AT', label: t('exclusivity.only_at') },
};

/**
 * The phone number is given twice, with spaces for reading and without them for dialling. The
 * website has to be an absolute address, because `new URL` throws on others.
 */
function contactOf({ address, phone, website }: Partner, at: Position): PartnerContact {
  // Always six decimals, with the comma encoded: 52.5 and 13.4 become `52.500000%2C13.400000`.
  const place = encodeURIComponent(`${at.latitude.toFixed(6)},${at.longitude.toFixed(6)}`);
  return {
    address: {
      fullAddress: address.full,
      mapsUrl: `https://www.google.com/maps/search/?api=1&query=${place}`,
    },
    phone: { mask: phone, number: phone.replaceAll(' ', '') },
    website: website ? { authority: new URL(website).host, link: website } : null,
  };
}

function detailsOf(context: GatewayContext, partner: Partner, planId?: PlanId): PartnerPageDetails {
  const { id, slug, name, exclusivity } = partner;
  // Computed once, so the position on the page and the one in the map link agree.
  const location = positionOf(partner.spot, centreOf(context.world));
  // Without a plan nothing counts as included, and the list of available products is empty.
  const { status, included } = coverageOf(partner, planId);
  // Picture ids come from the place in the list, starting at 0, so reordering the photos gives a
  // picture another id.
  return {
    id,
    slug,
    shareUrl: addressOf(context, sharePathOf(slug)),
    location,
    header: {
      title: name,
      type: partnerTypeOf(partner),
      logo: addressOf(context, partner.logo),
      exclusivity: exclusivity && EXCLUSIVITIES[exclusivity],
      rating: presentRating(context.world, partner),
    },
    contact: contactOf(partner, location),
    gallery: partner.photos.map((path, place) => ({
      id: `${id}-${place}`,
      uri: addressOf(context, path),
    })),
    options: {
      about: {
        title: t('options.about.title', { partnerName: name }),
        subtitle: partner.description.text,
        defaultSubtitle: t('options.about.default_title'),
      },
      openingHour: openingOption(context, partner),
      partnerProducts: {
        availability: status,
        productsAvailableIds: included.map((product) => product.id),
      },
    },
  };
}

/**
 * The first call fixes the direction and returns the resolver, so both mutations share one body
 * and differ only in `isLiked`.
 */
const liking =
  (isLiked: boolean) =>
  (_: unknown, { id, type }: MutationFavoriteArgs, { world, member }: GatewayContext) => {
    // The kind comes from the request, so this serves more than partners. `setFavourite` reports
    // an unknown target as a failed outcome, which becomes an error here.
    const outcome = setFavourite(world, member, { kind: type, id }, isLiked);
    if (!outcome.ok) throw notFound('There is nothing of this kind with this id.');
    return { userId: member.id };
  };

export const page: Resolvers = {
  Query: {
    partnerDetails: (_, { partnerId, slug, planId, exploreSelectedPlanId }, context) => {
      // The id wins if both are given; `findPartner` accepts either.
      const partner = findPartner(partnerId ?? slug ?? '');
      if (!partner) return partnerNotFound;
      const { world, member } = context;
      // Coverage is shown for the plan selected in explore, or else for `planId`. The member's own
      // plan is not looked up, so without a known plan in the request the products count as not
      // included.
      return {
        __typename: 'PartnerPage',
        favorited: Boolean(findFavourite(world, member, { kind: 'PARTNER', id: partner.id })),
        details: detailsOf(context, partner, findPlan(exploreSelectedPlanId ?? planId ?? '')?.id),
        activitiesLabel: t('activities.label'),
        planCTA: planToOffer(member, [partner.id]),
      };
    },
    classScheduleButton: (_, { input }, { world, member }) => {
      const partner = findPartner(input.partnerId ?? input.slug ?? '');
      if (!partner) return null;
      // The action is sent even if the button is hidden. Showing it takes a partner with classes
      // that isn't temporarily closed, and a member who has access to classes.
      return {
        shouldDisplayButton:
          partner.classes.length > 0 && !partner.temporarilyClosed && hasClasses(world, member),
        primaryAction: action(t('class_schedule.button.label'), { route: route('ClassSchedule') }),
      };
    },
    aboutPartner: (_, { id }) => {
      const partner = findPartner(id);
      if (!partner) return partnerNotFound;
      const { description, goodToKnow, amenities } = partner;
      const names = amenities.map((amenity) =>
        translation(amenityKey(amenity), undefined, 'partners_profile_mfe'),
      );
      // Sections without content are null, so no heading stands above nothing.
      return {
        __typename: 'AboutPartnerPage',
        title: t('about_page.title'),
        description: description.text,
        importantInformation: goodToKnow.text
          ? { label: t('about_page.important_information'), content: goodToKnow.text }
          : null,
        amenities: names.length > 0 ? { label: t('about_page.amenities'), content: names } : null,
      };
    },
  },
  Mutation: { favorite: liking(true), unfavorite: liking(false) },
};
