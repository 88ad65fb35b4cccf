import { dayAt, now, today } from '../clock';
import { DAY } from '../local-time';
import type { Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import type { CheckIn, CheckInStatus, Visit } from './types';

const MAX_ACTIVITIES = 30;
const MAX_ACTIVITY_LENGTH = 100;

export function checkInStatus(world: World, checkIn: CheckIn): CheckInStatus {
  const { at, cancelledAt, confirmsAt, expiresAt } = checkIn;
  if (cancelledAt !== null) return 'CANCELED';
  // Never before the check-in's own start, so that setting the clock back doesn't reopen old
  // visits.
  if (Math.max(now(world), at) < Math.min(confirmsAt, expiresAt)) return 'PENDING';
  return confirmsAt <= expiresAt ? 'CONFIRMED' : 'EXPIRED';
}

/** All of the member's check-ins, newest first. */
export function checkInsOf(world: World, member: Member): CheckIn[] {
  return world.checkIns
    .filter(({ memberId }) => memberId === member.id)
    .reverse()
    .sort((a, b) => b.at - a.at);
}

/** Whether the check-in is confirmed or pending. */
export function isLive(world: World, checkIn: CheckIn): boolean {
  const status = checkInStatus(world, checkIn);
  return status === 'PENDING' || status === 'CONFIRMED';
}

/** A check-in of this member by its id, or the newest one of a booking. */
export function findCheckIn(world: World, member: Member, id: string): CheckIn | undefined {
  return checkInsOf(world, member).find((checkIn) => checkIn.id === id || checkIn.bookingId === id);
}

/** Newest first. */
export function visitsOf(world: World, member: Member): Visit[] {
  return checkInsOf(world, member).filter(
    (checkIn) => checkInStatus(world, checkIn) === 'CONFIRMED',
  );
}

/** The member's last visit if it was within a day; later it is too old to mention. */
export function freshVisitOf(world: World, member: Member): Visit | undefined {
  const [visit] = visitsOf(world, member);
  return visit && visit.at <= now(world) && visit.at >= now(world) - DAY ? visit : undefined;
}

export function findVisit(world: World, member: Member, id: string): Visit | undefined {
  const checkIn = findCheckIn(world, member, id);
  return checkIn && checkInStatus(world, checkIn) === 'CONFIRMED' ? checkIn : undefined;
}

export interface Statistics {
  checkInCount: number;
  /** The visits of this month, the first one first. */
  thisMonth: Visit[];
}

export function statisticsOf(world: World, member: Member): Statistics {
  const visits = visitsOf(world, member);
  const month = today(world).slice(0, 7);
  return {
    checkInCount: visits.length,
    thisMonth: visits.filter(({ at }) => dayAt(world, at).startsWith(month)).reverse(),
  };
}

/** Stores what the member did. A second answer replaces the first. */
export function tellActivities(
  world: World,
  member: Member,
  visitId: string,
  answer: { ids: string[]; custom: string[] },
): Outcome<Visit, 'not-found' | 'bad-activities'> {
  const visit = findVisit(world, member, visitId);
  if (!visit) return refused('not-found');
  const tidy = (names: string[]) => [...new Set(names.map((name) => name.trim()).filter(Boolean))];
  const activities = { ids: tidy(answer.ids), custom: tidy(answer.custom) };
  const all = [...activities.ids, ...activities.custom];
  if (all.length > MAX_ACTIVITIES || all.some(({ length }) => length > MAX_ACTIVITY_LENGTH)) {
    return refused('bad-activities');
  }
  visit.activities = activities;
  return done(visit);
}
