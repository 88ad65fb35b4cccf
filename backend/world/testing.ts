import { findByHandle, type Member } from './members/member';
import type { Outcome } from './outcome';
import type { SeededName } from './seed/members';
import { seedWorld } from './seed/seed';
import type { World } from './world';

/** The seed on a Tuesday at 9:10, with a clock that moves only when it is told to. */
export function stillWorld() {
  jest.useFakeTimers({ now: new Date('2026-06-09T09:10:00+02:00') });
  const world = seedWorld('Europe/Madrid');
  return {
    world,
    who: (name: SeededName): Member => must(findByHandle(world, name)),
    wait: (ms: number) => jest.setSystemTime(Date.now() + ms),
    /** The reason why a rule refuses, having made sure that it changed nothing. */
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
