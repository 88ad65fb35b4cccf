import { dayAt, isDay, now, today } from '../clock';
import { DAY } from '../local-time';
import type { Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import { isParticipant, phaseOf } from './challenges';

const MAX_STEPS_A_DAY = 200_000;
const KEPT_FOR = 400 * DAY;

interface StepSample {
  /** An instant in ISO 8601, or a day. */
  startDate: string;
  value: number;
}

function dayOfSample(world: World, { startDate }: StepSample): string | undefined {
  const instant = Date.parse(startDate);
  if (!(instant > now(world) - KEPT_FOR && instant < now(world) + 2 * DAY)) return undefined;
  return isDay(startDate) ? startDate : dayAt(world, instant);
}

/** The samples of one day are that whole day: they replace what was known. Answers with the days. */
export function saveSteps(
  world: World,
  member: Member,
  samples: StepSample[],
): Outcome<string[], 'bad-steps'> {
  const days = new Map<string, number>();
  for (const sample of samples) {
    const day = dayOfSample(world, sample);
    if (!day || !Number.isFinite(sample.value) || sample.value < 0) return refused('bad-steps');
    days.set(day, (days.get(day) ?? 0) + sample.value);
  }
  // Capped, not refused: a phone sends a refused day again and again, and the good ones with it.
  for (const [day, steps] of days) member.steps[day] = Math.min(MAX_STEPS_A_DAY, Math.round(steps));
  return done([...days.keys()]);
}

/** The days whose steps count in the member's running challenges, or null. */
export function stepDaysWanted(
  world: World,
  member: Member,
): { firstDay: string; lastDay: string } | null {
  const [firstDay] = world.challenges
    .filter((challenge) => challenge.metric !== 'check_ins' && isParticipant(challenge, member))
    .filter((challenge) => phaseOf(world, challenge) === 'running')
    .map((challenge) => challenge.firstDay)
    .sort();
  return firstDay ? { firstDay, lastDay: today(world) } : null;
}
