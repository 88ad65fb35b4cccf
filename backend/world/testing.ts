import { partnerOf } from './catalogue/partners';
import { slotsOn } from './catalogue/slots';
import { today } from './clock';
import { addDays, clockText } from './local-time';
import { findByHandle, type Member } from './members/member';
import type { Outcome } from './outcome';
import type { SeededName } from './seed/members';
import { seedWorld } from './seed/seed';
import { positionOf } from './town/geo';
import { centreOf, type World } from './world';

/** The built-in world on a Tuesday at 9:10. Its clock moves only when a test moves it. */
export function stillWorld() {
  jest.useFakeTimers({ now: new Date('2026-06-09T09:10:00+02:00') });
  const world = seedWorld('Europe/Madrid');
  return {
    world,
    who: (name: SeededName): Member => must(findByHandle(world, name)),
    wait: (ms: number) => jest.setSystemTime(Date.now() + ms),
    /** The partner's class at a time such as "09:30". */
    slot: (slug: string, time: string, inDays = 0) =>
      must(
        slotsOn(partnerOf(slug), addDays(today(world), inDays), world.timeZone).find(
          ({ startMinutes }) => clockText(startMinutes) === time,
        ),
      ),
    /** The arguments of a check-in without a booking, at this distance from the partner. */
    door: (slug: string, productName: string, metres = 0) => {
      const { id, spot, products } = partnerOf(slug);
      return {
        partnerId: id,
        productId: must(products.find(({ name }) => name === productName)).id,
        ...positionOf({ x: spot.x + metres, y: spot.y }, centreOf(world)),
      };
    },
    /** The reason for a refusal, after checking that nothing was changed. */
    refusal: (attempt: () => Outcome<unknown, string>) => {
      const before = JSON.stringify(world);
      const outcome = attempt();
      if (outcome.ok) return 'not refused';
      expect(JSON.stringify(world)).toBe(before);
      return outcome.reason;
    },
  };
}

export function must<T>(value: T | null | undefined): T {
  if (value === null || value === undefined) throw new Error('Expected to find something.');
  return value;
}

export function got<T>(outcome: Outcome<T, string>): T {
  if (!outcome.ok) throw new Error(`Refused: ${outcome.reason}`);
  return outcome.value;
}

export function afterRestart(world: World): World {
  return JSON.parse(JSON.stringify(world));
}
