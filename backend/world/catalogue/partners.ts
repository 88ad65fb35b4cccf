/*
 * Builds the partners from three sources of drafts and answers lookups by id, slug, product or
 * class. The exported functions all read the one `catalogue`, so they hand out the same objects,
 * and the search relies on that when it compares classes and products by identity.
 */
import type { Room } from '../../pictures/names';
import { lazy } from '../memo';
import { namedPartners } from './content/named-partners';
import { partnerFrom } from './draft';
import { neighbourhoodPartners, personalTrainers } from './neighbourhood';
import type { GymClass, Partner, Product } from './types';

const catalogue = lazy(() => {
  const coversUsed = new Map<Room, number>();
  // The index runs through all three sources, so a draft added to an earlier one shifts the index
  // of those after it.
  const all = [...namedPartners, ...neighbourhoodPartners(), ...personalTrainers()].map(
    (draft, index) => {
      // Only drafts with a gallery use up a cover. Three drafts of one room, the second without a
      // gallery, get 0, 1 and 1.
      const cover = coversUsed.get(draft.room) ?? 0;
      if (draft.gallery) coversUsed.set(draft.room, cover + 1);
      return partnerFrom(draft, index, cover);
    },
  );
  // A map keeps the last entry of a repeated key, so a shared id would hide the earlier partner.
  return {
    all,
    facilities: all.filter(({ kind }) => kind === 'facility'),
    trainers: all.filter(({ kind }) => kind === 'trainer'),
    byName: new Map(all.flatMap((each) => [each.id, each.slug].map((name) => [name, each]))),
    products: new Map(all.flatMap(({ products }) => products.map((each) => [each.id, each]))),
    classes: new Map(all.flatMap(({ classes }) => classes.map((each) => [each.id, each]))),
  };
});

/** All partners: places and trainers. */
export const allPartners = (): readonly Partner[] => catalogue().all;
export const facilities = (): readonly Partner[] => catalogue().facilities;
export const trainers = (): readonly Partner[] => catalogue().trainers;

export function findPartner(idOrSlug: string): Partner | undefined {
  return catalogue().byName.get(idOrSlug);
}

/** A partner that is known to exist, by its id or slug. */
export function partnerOf(idOrSlug: string): Partner {
  const partner = findPartner(idOrSlug);
  if (!partner) throw new Error(`The town has no partner "${idOrSlug}".`);
  return partner;
}

export function findProduct(id: string): Product | undefined {
  return catalogue().products.get(id);
}

/**
 * An id that is `NaN`, as `findSlot` passes for malformed text, finds nothing.
 */
export function findClass(id: number): GymClass | undefined {
  return catalogue().classes.get(id);
}
