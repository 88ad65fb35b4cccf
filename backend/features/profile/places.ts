/*
 * Builds the profile's sections for favourite partners, recent visits and activated apps. Each one
 * reads the member's records, looks up names and logos, and adds the tracking events for seeing
 * the section and pressing its items. Favourites and apps become null when they are empty and the
 * member has no employer, while recent visits always give an answer, if need be with an empty
 * list.
 */
import type { GatewayContext } from '../../gateways/context';
import { activityNames, catalogueTexts } from '../../site/texts';
import { findBooking } from '../../world/attendance/booking-status';
import { isRated } from '../../world/attendance/ratings';
import type { Visit } from '../../world/attendance/types';
import { visitsOf } from '../../world/attendance/visits';
import { findClass, findProduct, partnerOf } from '../../world/catalogue/partners';
import { activatedApps } from '../../world/members/activations';
import { favouritesOf } from '../../world/members/favourites';
import { planOf } from '../../world/members/subscription';
import { addressOf, dateText, partnerTypeOf } from '../base';
import { type Shown, t, whenPressed, whenSeen } from './shared';

/**
 * Also bounds the work, since each visit shown needs its own look-ups.
 */
const VISITS_SHOWN = 3;

/**
 * Whether to show a section. An empty one invites to explore, which only members of a company can.
 */
const isWorthShowing = ({ member }: GatewayContext, items: unknown[]) =>
  items.length > 0 || member.employerId !== null;

export function favoritesSection(context: GatewayContext): Shown<'ProfileFavoritesResult'> | null {
  // Only favourites of the kind PARTNER belong here, because each id is looked up as a partner's
  // below.
  const liked = favouritesOf(context.world, context.member, 'PARTNER');
  if (!isWorthShowing(context, liked)) return null;
  return {
    __typename: 'ListFavoritesSuccess',
    favorites: liked.map(({ id }) => {
      // The favourite supplies just the id; name, logo and type come from the partner as it is in
      // the catalogue now.
      const partner = partnerOf(id);
      return {
        partnerId: id,
        name: partner.name,
        logo: addressOf(context, partner.logo),
        variant: partnerTypeOf(partner) === 'PERSONAL_TRAINER' ? 'CIRCLE' : 'SQUARE',
        events: whenPressed('profile_favorites_partner_selected', { facility_id: id }),
      };
    }),
    events: whenSeen('PV_profile_favorites', { facility_id: liked.map(({ id }) => id) }),
  };
}

/**
 * Joins a visit with its partner, product and, if it was booked, its booking and class. It is
 * async only because the product names in the app's language have to be loaded.
 */
async function recentActivity(
  context: GatewayContext,
  visit: Visit,
): Promise<Shown<'ProfileRecentActivity'>> {
  const { world, member } = context;
  const partner = partnerOf(visit.partnerId);
  const partnerType = partnerTypeOf(partner);
  // A visit without a booking id is a walk-in. `booking` and `gymClass` then stay undefined, and
  // the later steps choose their values by that.
  const booking = visit.bookingId ? findBooking(world, member, visit.bookingId) : undefined;
  const gymClass = booking && findClass(booking.classId);
  const product = findProduct(visit.productId);
  const { productName } = await catalogueTexts(context.language);
  // Picks the text that describes the visit: a virtual class gives "live_class", another class
  // "class", and a visit without a class "walk_in".
  const kind = gymClass ? (gymClass.virtual ? 'live_class' : 'class') : 'walk_in';
  const about = { facility_id: partner.id };
  // Rating takes a current plan and a visit that is not rated yet. Otherwise `ratingLink` is null.
  const canRate = planOf(world, member) && !isRated(world, visit);
  // The subtitle prefers the class's name, then the product's, and stays undefined if neither is
  // found.
  return {
    id: visit.id,
    transactionalId: visit.id,
    type: {
      attendanceType: booking ? 'BOOKING' : 'WALKIN',
      iconType: gymClass?.virtual ? 'ONLINE' : 'IN_PERSON',
      description: t(`section.recents.kind.${kind}`),
    },
    avatarUrl: addressOf(context, partner.logo),
    partnerId: partner.id,
    partnerType,
    isPersonalTrainer: partnerType === 'PERSONAL_TRAINER',
    productId: visit.productId,
    title: partner.name,
    subtitle: gymClass?.name ?? (product && productName(product)),
    datetime: dateText(context, visit.at, {
      day: 'numeric',
      month: 'long',
      hour: 'numeric',
      minute: '2-digit',
    }),
    events: whenPressed('profile_recents_partner_selected', about),
    ratingLink: canRate
      ? {
          label: t('section.recents.rate'),
          events: whenPressed('profile_recents_rating_selected', about),
        }
      : null,
  };
}

export async function recentsSection(
  context: GatewayContext,
): Promise<Shown<'ProfileRecentActivitiesResult'>> {
  // Cut before the details are looked up, so the tracking event names the partners of just the
  // visits shown.
  const visits = visitsOf(context.world, context.member).slice(0, VISITS_SHOWN);
  // `Promise.all` keeps the order of the visits, whichever finishes first. If one of them fails,
  // the whole section fails.
  return {
    __typename: 'RecentActivitiesSuccess',
    items: await Promise.all(visits.map((visit) => recentActivity(context, visit))),
    events: whenSeen('PV_profile_recents', { facility_id: visits.map((one) => one.partnerId) }),
  };
}

export async function appsSection(
  context: GatewayContext,
): Promise<Shown<'ProfileActivatedApps'> | null> {
  const apps = activatedApps(context.world, context.member);
  if (!isWorthShowing(context, apps)) return null;
  const nameOf = await activityNames(context.language);
  // Built for everyone but sent only to members with an employer, the same condition that lets an
  // empty section appear.
  const action = {
    label: t('section.activated_apps.explore'),
    events: whenPressed('profile_explore_apps_selected'),
  };
  // The text for the empty state is sent even when there are apps. Only an app's first activity
  // becomes its category; an app without activities has none.
  return {
    title: t('section.activated_apps.title'),
    description: t('section.activated_apps.empty_state'),
    items: apps.map(({ id, name, slug, logo, activities: [main] }) => ({
      id,
      name,
      slug,
      logoUrl: addressOf(context, logo),
      mainCategory: main && nameOf(main),
      events: whenPressed('profile_app_selected', { app_id: id }),
    })),
    action: context.member.employerId ? action : null,
    events: whenSeen('PV_profile_activated_apps', { app_id: apps.map(({ id }) => id) }),
  };
}
