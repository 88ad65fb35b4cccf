import { daysFromTo, today } from '../clock';
import { addDays } from '../local-time';
import { uuidOf } from '../random';
import type { World } from '../world';

/**
 * Starts a new round of each repeating challenge that has ended, so that there are always some to
 * join. Rounds that would have ended by now are skipped.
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
