/*
 * Picks partners, doors and classes from the back end's own catalogue, so that rows need not
 * repeat its ids and names. A lookup that finds nothing fitting throws, which stops the row at its
 * cause.
 */
import { partnerOf } from '../../backend/world/catalogue/partners';
import { slotsOf } from '../../backend/world/catalogue/slots';
import type { Scene } from './row';

export const HOUR = 3_600_000;

export const gym = partnerOf('ironworks-gym');
/** This partner warns before a late cancellation. */
export const studio = partnerOf('linden-yoga-loft');
export const GYM = `vantora://partners/${gym.slug}`;

export function doorOf(slug: string, { backend }: Scene) {
  const { id, name, logo, products } = partnerOf(slug);
  const product = products.find(({ access }) => access === 'walk-in');
  if (!product) throw new Error(`Nobody walks in at "${slug}"`);
  return { id, name, logo: backend.origin + logo, product: { id: product.id, name: product.name } };
}

/** A class with a free spot that begins at least this many hours from now. */
export async function classIn(hours: number, { backend, now }: Scene, partner = gym) {
  const { timeZone } = await backend.world();
  // With `hours` at 2 the search begins 7,200,000 ms after the scene's now, not the real one.
  const slots = slotsOf(partner, { now, timeZone, from: now + hours * HOUR });
  const slot = slots.find(({ taken, capacity }) => taken < capacity);
  if (!slot) throw new Error(`There is no class at "${partner.slug}"`);
  return slot;
}

/**
 * Takes the changes first and the scene later, so a row can use the result as its `arrange`.
 */
export const changeMember =
  (changes: Record<string, unknown>) =>
  ({ backend, visitor }: Scene) =>
    visitor !== 'nobody' && backend.member(visitor, changes);
