/*
 * Stores each member's liked partners, classes and apps in `world.favourites`. `setFavourite`
 * first turns the given name into the catalogue's own id, then compares and stores only that id,
 * so a thing is kept once per member and kind. `findFavourite` does no such conversion and needs
 * the stored id.
 */
import { findApp } from '../catalogue/apps';
import { findClass, findPartner } from '../catalogue/partners';
import { now } from '../clock';
import { done, type Outcome, refused } from '../outcome';
import type { Favourite, World } from '../world';
import type { Member } from './member';

type Thing = Pick<Favourite, 'kind' | 'id'>;

const ownIdOf: Record<Favourite['kind'], (name: string) => string | undefined> = {
  PARTNER: (name) => findPartner(name)?.id,
  // Class ids are numbers in the catalogue but strings in a favourite, hence the conversion both
  // ways.
  CLASS: (name) => findClass(Number(name))?.id.toString(),
  APP: (name) => findApp(name)?.id,
};

/** The member's favourites of a kind, newest first. */
export function favouritesOf(world: World, member: Member, kind: Favourite['kind']): Favourite[] {
  return world.favourites
    .filter((each) => each.memberId === member.id && each.kind === kind)
    .reverse();
}

export function findFavourite(
  world: World,
  member: Member,
  { kind, id }: Thing,
): Favourite | undefined {
  return favouritesOf(world, member, kind).find((favourite) => favourite.id === id);
}

export function setFavourite(
  world: World,
  member: Member,
  thing: Thing,
  isLiked: boolean,
): Outcome<null, 'not-found'> {
  const { kind } = thing;
  const id = ownIdOf[kind](thing.id);
  if (!id) return refused('not-found');
  const earlier = findFavourite(world, member, { kind, id });
  // Taking back what was never liked succeeds and changes nothing: `earlier` is undefined then and
  // equals no entry.
  if (!isLiked) world.favourites = world.favourites.filter((other) => other !== earlier);
  else if (!earlier) world.favourites.push({ memberId: member.id, kind, id, at: now(world) });
  return done(null);
}
