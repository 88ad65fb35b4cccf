import { daysFromTo, today } from '../clock';
import { addDays } from '../local-time';
import { uuidOf } from '../random';
import type { World } from '../world';

/**
 * A challenge that repeats is followed by a round of the same length, so that a world of any age
 * has some to join. The rounds that nobody was there to see are skipped.
 */
export function openNextRounds(world: World): void {
  const day = today(world);
  for (const ended of world.challenges.filter(({ repeats, lastDay }) => repeats && lastDay < day)) {
    const length = daysFromTo(ended.firstDay, ended.lastDay) + 1;
    const shift = Math.floor(daysFromTo(ended.firstDay, day) / length) * length;
    const firstDay = addDays(ended.firstDay, shift);
    world.challenges.push({
      ...structuredClone(ended),
      id: uuidOf(`${ended.id}/${firstDay}`),
      firstDay,
      lastDay: addDays(ended.lastDay, shift),
      participants: [],
      requests: [],
    });
    ended.repeats = false;
  }
}
