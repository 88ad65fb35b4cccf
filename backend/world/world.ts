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
  timeZone: string;
  /** False until a device has told its time zone, which the town then keeps. */
  knowsTimeZone: boolean;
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
    knowsTimeZone: false,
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

/** Moves the town to the first position that a request contains. It stays there. */
export function placeTown(world: World, position: Position): void {
  if (world.centre || !isPosition(position)) return;
  world.centre = { latitude: position.latitude, longitude: position.longitude };
}

/**
 * Sets the town's time zone to that of the first device. It stays the same, because days, and the
 * limits that depend on them, must not change with later requests.
 */
export function learnTimeZone(world: World, timeZone: string): void {
  if (world.knowsTimeZone || !isTimeZone(timeZone)) return;
  world.timeZone = timeZone;
  world.knowsTimeZone = true;
}
