/*
 * Builds a world in a fixed order: members first, because the past and the challenges are made for
 * them.
 */
import { partnerOf } from '../catalogue/partners';
import { now } from '../clock';
import { emptyWorld, type World } from '../world';
import { seedChallenges } from './challenges';
import { seedMembers } from './members';
import { seedPast } from './past';

/** Creates the world, with a past that ends at this moment. */
export function seedWorld(
  timeZone = Intl.DateTimeFormat().resolvedOptions().timeZone,
  offsetMinutes = 0,
): World {
  const world = { ...emptyWorld(timeZone), offsetMinutes };
  const members = seedMembers(now(world));
  // These are the same objects as in `members`, so the steps and awards that `seedPast` sets
  // appear here too.
  world.members = Object.values(members);
  seedPast(world, members);
  world.challenges = seedChallenges(world, members, partnerOf('ironworks-gym').id);
  return world;
}
