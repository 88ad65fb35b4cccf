import { dayAt, isDay, now, today } from '../clock';
import { DAY } from '../local-time';
import type { Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import { isParticipant, phaseOf } from './challenges';

const MAX_STEPS_A_DAY = 200_000;
const KEPT_FOR = 400 * DAY;

interface StepSample {
  /** A time in ISO 8601, or a day. */
  startDate: string;
  value: number;
}

function dayOfSample(world: World, { startDate }: StepSample): string | undefined {
  const instant = Date.parse(startDate);
  if (!(instant > now(world) - KEPT_FOR && instant < now(world) + 2 * DAY)) return undefined;
  return isDay(startDate) ? startDate : dayAt(world, instant);
}

/** Stores steps. They replace the known ones of the same days. Returns these days. */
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
  // A number that is too high is reduced and not refused, because the phone would send the refused
  // day again and again, together with valid ones.
  for (const [day, steps] of days) member.steps[day] = Math.min(MAX_STEPS_A_DAY, Math.round(steps));
  return done([...days.keys()]);
}

/** The days for which the member's running challenges need steps, or null. */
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
