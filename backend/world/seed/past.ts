/*
 * Fills a new world with history: check-ins, steps, awards, favourites and activated apps, written
 * into the world and the member objects passed in. Visits and steps draw from generators seeded
 * with the member's id and count their days back from the world's today, so the pattern stays
 * while the dates move along. A habit decides how much past a member gets, and `hauntsOf` decides
 * where the visits took place.
 */
import type { CheckIn } from '../attendance/types';
import { findApp } from '../catalogue/apps';
import { facilities, partnerOf } from '../catalogue/partners';
import type { Product } from '../catalogue/types';
import { now, today } from '../clock';
import { addDays, DAY, instantOf } from '../local-time';
import type { Member } from '../members/member';
import { planIncludes } from '../plans';
import { nth, seeded, uuidOf } from '../random';
import type { World } from '../world';
import { type SeededName, seededNames } from './members';

interface Habit {
  visits: number;
  lastDaysAgo: number;
  stepsADay?: number;
}

// The members' visits in the past. There is none in the last day, so no prompt about one opens at
// the start. Nora's next visit is her fiftieth and earns a badge.
const habits: Partial<Record<SeededName, Habit>> = {
  sub: { visits: 49, lastDaysAgo: 3, stepsADay: 9600 },
  nut: { visits: 6, lastDaysAgo: 2 },
  old: { visits: 27, lastDaysAgo: 12 },
  fam: { visits: 11, lastDaysAgo: 4, stepsADay: 7200 },
  own: { visits: 34, lastDaysAgo: 2, stepsADay: 10_400 },
  pau: { visits: 14, lastDaysAgo: 11 },
  sus: { visits: 8, lastDaysAgo: 13 },
};

const DAYS_OF_STEPS = 28;

/** Products that the member can use without a booking. Ironworks Gym comes first. */
function hauntsOf({ subscription }: Member): Product[] {
  // Each partner gives at most one product, the first that fits, and `?? []` makes `flatMap` drop
  // a partner without one. Without a subscription the list is empty and `pastVisits` has nothing
  // to choose from, so only members with a plan should have a habit.
  return facilities()
    .filter((partner) => !partner.needsRegistration && !partner.temporarilyClosed)
    .flatMap(
      ({ products }) =>
        products.find(
          ({ access, group, minimumPlanId }) =>
            access === 'walk-in' &&
            group === 'standard' &&
            subscription &&
            planIncludes(subscription.planId, minimumPlanId),
        ) ?? [],
    )
    .slice(0, 5);
}

function pastVisits(world: World, member: Member, habit: Habit): CheckIn[] {
  const random = seeded(`visits ${member.id}`);
  const haunts = hauntsOf(member);
  // Indexes into the haunts, of which there are at most five. The first of them gets three of the
  // first eight visits. Longer habits count past the end of this list and rely on `nth` to accept
  // that.
  const round = [0, 1, 2, 0, 3, 1, 0, 4];
  let daysAgo = habit.lastDaysAgo;
  return Array.from({ length: habit.visits }, (_, n) => {
    const product = nth(haunts, nth(round, n));
    const day = addDays(today(world), -daysAgo);
    const at = instantOf(day, random.between(17 * 60, 19 * 60), world.timeZone);
    // Raised after the day is taken, so visit 0 falls exactly on `lastDaysAgo` and the list runs
    // from newest to oldest.
    daysAgo += random.between(2, 6);
    return {
      id: uuidOf(`visit ${member.id} ${n}`),
      memberId: member.id,
      partnerId: product.partnerId,
      productId: product.id,
      bookingId: null,
      at,
      confirmsAt: at,
      expiresAt: at,
      cancelledAt: null,
      activities: { ids: product.activities.slice(0, 1).map(({ id }) => id), custom: [] },
    };
  });
}

/**
 * Covers yesterday back to 28 days ago and leaves today out. The factor is 0.6 when `next()` gives
 * 0 and nears 1.4 towards 1, so 9600 steps a day spread from 5760 to 13,440.
 */
function pastSteps(world: World, member: Member, stepsADay: number): Member['steps'] {
  const random = seeded(`steps ${member.id}`);
  return Object.fromEntries(
    Array.from({ length: DAYS_OF_STEPS }, (_, n) => [
      addDays(today(world), -1 - n),
      Math.round(stepsADay * (0.6 + random.next() * 0.8)),
    ]),
  );
}

export function seedPast(world: World, members: Record<SeededName, Member>): void {
  const daysAgo = (days: number) => now(world) - days * DAY;
  for (const name of seededNames) {
    const habit = habits[name];
    if (!habit) continue;
    world.checkIns.push(...pastVisits(world, members[name], habit));
    if (habit.stepsADay) members[name].steps = pastSteps(world, members[name], habit.stepsADay);
  }

  const { sub, nut } = members;
  sub.awards = [
    { stem: 'kestova_anniversary', at: daysAgo(31) },
    { stem: 'challenge.2025_september_weekly.50k_points', at: Date.parse('2025-09-14T12:00Z') },
    { stem: 'summer_start_2025', at: Date.parse('2025-06-21T12:00Z') },
  ];
  const liked = [
    ...hauntsOf(sub)
      .slice(1, 3)
      .map(({ partnerId }) => partnerId),
    partnerOf('cadence-studio').id,
  ];
  // The oldest comes first: three partners were liked 90, 70 and 50 days ago.
  world.favourites = liked.map((id, n) => ({
    memberId: sub.id,
    kind: 'PARTNER',
    id,
    at: daysAgo(90 - n * 20),
  }));
  const activated = { stillpond: sub, 'pantry-notes': nut };
  world.activations = Object.entries(activated).flatMap(([slug, { id }]) => {
    const app = findApp(slug);
    return app ? [{ memberId: id, appId: app.id, at: daysAgo(45) }] : [];
  });
}
