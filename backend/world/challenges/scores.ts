import { visitsOf } from '../attendance/visits';
import { dayAt, daysFromTo, today } from '../clock';
import { addDays } from '../local-time';
import { findMember, type Member } from '../members/member';
import { seeded } from '../random';
import type { World } from '../world';
import { participantsOf } from './people';
import type { Challenge, Person } from './types';

interface Effort {
  steps: number;
  checkIns: number;
}

interface DayScore extends Effort {
  day: string;
  score: number;
}

export interface Standing {
  person: Person;
  score: number;
  /** Begins with 1. Equal scores have the same rank. */
  rank: number;
  /** Whether the participant has reached the goal, which only solo challenges have for each. */
  goalAchieved: boolean;
}

function daysSoFar(world: World, { firstDay, lastDay }: Challenge): string[] {
  const count = Math.min(daysFromTo(firstDay, lastDay), daysFromTo(firstDay, today(world))) + 1;
  return Array.from({ length: Math.max(0, count) }, (_, n) => addDays(firstDay, n));
}

function worth({ metric, multipliers }: Challenge, { steps, checkIns }: Effort): number {
  if (metric === 'steps') return steps;
  if (metric === 'check_ins') return checkIns;
  return Math.round(steps * multipliers.step + checkIns * multipliers.checkIn);
}

function memberEffort(world: World, challenge: Challenge, member: Member): (day: string) => Effort {
  const visitDays = visitsOf(world, member)
    .filter(({ partnerId }) => challenge.partnerId === null || partnerId === challenge.partnerId)
    .map(({ at }) => dayAt(world, at));
  return (day) => ({
    steps: member.steps[day] ?? 0,
    checkIns: visitDays.filter((other) => other === day).length,
  });
}

/**
 * Returns a function that gives a made-up participant's effort for each day. Call it for all days
 * from the first on, so that past days always have the same values.
 */
function neighbourEffort(challenge: Challenge, id: string): () => Effort {
  const random = seeded(`${challenge.id}/${id}`);
  const keenness = (random.next() + random.next()) / 2;
  return () => ({
    steps: Math.round((1500 + keenness * 12_000) * (0.6 + random.next() * 0.8)),
    checkIns: random.next() < keenness * 0.7 ? 1 : 0,
  });
}

function scoresOn(
  world: World,
  challenge: Challenge,
  personId: string,
  days: string[],
): DayScore[] {
  const member = findMember(world, personId);
  const effortOn = member
    ? memberEffort(world, challenge, member)
    : neighbourEffort(challenge, personId);
  return days.map((day) => {
    const effort = effortOn(day);
    return { day, ...effort, score: worth(challenge, effort) };
  });
}

const total = (scored: { score: number }[]) => scored.reduce((sum, { score }) => sum + score, 0);

/** The participants, best first. */
export function leaderboard(world: World, challenge: Challenge): Standing[] {
  const days = daysSoFar(world, challenge);
  const scored = participantsOf(world, challenge)
    .map((person) => ({ person, score: total(scoresOn(world, challenge, person.id, days)) }))
    .sort((a, b) => b.score - a.score);
  let rank = 0;
  return scored.map(({ person, score }, index) => {
    if (score !== scored[index - 1]?.score) rank = index + 1;
    return {
      person,
      score,
      rank,
      goalAchieved: challenge.type === 'solo' && score >= challenge.goal,
    };
  });
}

export function standingOf(board: Standing[], member: Member): Standing | undefined {
  return board.find(({ person }) => person.id === member.id);
}

export function groupScore(board: Standing[]): number {
  return total(board);
}

/**
 * The progress towards the goal: the member's in a solo challenge, the group's otherwise. Null
 * without a goal.
 */
export function progressOf(challenge: Challenge, board: Standing[], member: Member) {
  const { type, goal } = challenge;
  if (goal === 0) return null;
  const score = type === 'solo' ? (standingOf(board, member)?.score ?? 0) : groupScore(board);
  return { score, goal, percentage: Math.min(100, Math.floor((score / goal) * 100)) };
}

interface ScoreBand {
  /** The lowest score of this range. */
  score: number;
  count: number;
  /** The percentage of participants in this range. */
  percentage: number;
  /** The percentage of participants below this range. */
  percentile: number;
}

/** The distribution of the scores, lowest range first. */
export function scoreBands(board: Standing[], atMost = 10): ScoreBand[] {
  const best = board[0]?.score;
  if (best === undefined) return [];
  const width = Math.ceil((best + 1) / atMost);
  const share = (count: number) => Math.round((count / board.length) * 100);
  const below = (limit: number) => board.filter(({ score }) => score < limit).length;
  return Array.from({ length: Math.floor(best / width) + 1 }, (_, n) => {
    const score = n * width;
    const count = below(score + width) - below(score);
    return { score, count, percentage: share(count), percentile: share(below(score)) };
  });
}
