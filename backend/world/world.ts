import timeZoneAt from '@photostructure/tz-lookup';
import type { Booking, CheckIn, Checkout, FilledForm } from './attendance/types';
import type { Challenge } from './challenges/types';
import { isTimeZone } from './local-time';
import type { Member } from './members/member';
import type { Invitation } from './members/types';
import { DEFAULT_CENTRE, isPosition, type Position } from './town/geo';

/**
 * The stored data, as plain JSON. The rules change it without waiting in between, so of two
 * simultaneous requests the second sees all changes of the first. Times are milliseconds since
 * 1970, days are `yyyy-MM-dd` in the town's time zone.
 */
export interface World {
  offsetMinutes: number;
  /** Null until a request contains a position. */
  centre: Position | null;
  /** That of the town's place or, until it has one, of the device that asks. */
  timeZone: string;
  members: Member[];
  invitations: Invitation[];
  bookings: Booking[];
  checkouts: Checkout[];
  checkIns: CheckIn[];
  forms: FilledForm[];
  ratings: Rating[];
  summaryVotes: SummaryVote[];
  favourites: Favourite[];
  activations: Activation[];
  challenges: Challenge[];
}

export interface Rating {
  id: string;
  memberId: string;
  partnerId: string;
  visitId: string;
  score: number;
  review: string | null;
  tagIds: string[];
  at: number;
}

export interface SummaryVote {
  id: string;
  memberId: string;
  summaryId: string;
  isPositive: boolean;
}

export interface Favourite {
  memberId: string;
  kind: 'PARTNER' | 'CLASS' | 'APP';
  id: string;
  at: number;
}

export interface Activation {
  memberId: string;
  appId: string;
  at: number;
}

export function emptyWorld(timeZone: string): World {
  return {
    offsetMinutes: 0,
    centre: null,
    timeZone,
    members: [],
    invitations: [],
    bookings: [],
    checkouts: [],
    checkIns: [],
    forms: [],
    ratings: [],
    summaryVotes: [],
    favourites: [],
    activations: [],
    challenges: [],
  };
}

export function centreOf(world: World): Position {
  return world.centre ?? DEFAULT_CENTRE;
}

/** What follows from the place where the town stands. */
export function townAt({ latitude, longitude }: Position): Pick<World, 'centre' | 'timeZone'> {
  return { centre: { latitude, longitude }, timeZone: timeZoneAt(latitude, longitude) };
}

/** Most members stand near the gyms, so a town without a place goes by the clock of their device. */
export function noteTimeZone(world: World, timeZone: string): void {
  if (!world.centre && isTimeZone(timeZone)) world.timeZone = timeZone;
}

/** Moves the town to the first position that a request contains. It stays there. */
export function placeTown(world: World, position: Position): void {
  if (world.centre || !isPosition(position)) return;
  Object.assign(world, townAt(position));
}
