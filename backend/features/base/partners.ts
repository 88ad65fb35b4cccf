/*
 * Resolves partners, products and attendance classes from the world's own objects. Most fields are
 * passed on unchanged; logos need the request's origin to become full addresses, and product names
 * need its language.
 */
import type { PartnerType, Resolvers } from '../../gateways/frontdoor.generated';
import { catalogueTexts } from '../../site/texts';
import type { Partner } from '../../world/catalogue/types';
import { addressOf, isoTime } from './formats';

export function partnerTypeOf({ kind }: Partner): PartnerType {
  // Any kind other than 'trainer' counts as a facility.
  return kind === 'trainer' ? 'PERSONAL_TRAINER' : 'FACILITY';
}

export const partners: Resolvers = {
  Partner: {
    id: ({ id }) => id,
    slug: ({ slug }) => slug,
    name: ({ name }) => name,
    title: ({ name }) => name,
    type: partnerTypeOf,
    isPersonalTrainer: ({ kind }) => kind === 'trainer',
    logo: ({ logo }, _, context) => addressOf(context, logo),
    address: ({ address }) => address.full,
  },
  Product: {
    id: ({ id }) => id,
    name: async (product, _, { language }) => (await catalogueTexts(language)).productName(product),
  },
  AttendanceClass: {
    id: ({ gymClass }) => String(gymClass.id),
    // The id of this one occurrence, which a booking asks for. `id` above is that of the class, so
    // all its occurrences share it.
    slotId: ({ id }) => id,
    name: ({ gymClass }) => gymClass.name,
    occurDate: ({ startsAt }) => isoTime(startsAt),
    duration: ({ gymClass }) => gymClass.minutes,
    instructor: ({ instructor }) => instructor,
  },
};
