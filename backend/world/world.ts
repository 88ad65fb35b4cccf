import type { Booking, CheckIn, Checkout, FilledForm } from './attendance/types';
import type { Challenge } from './challenges/types';
import { isTimeZone } from './local-time';
import type { Member } from './members/member';
import type { Invitation } from './members/types';
import { DEFAULT_CENTRE, isPosition, type Position } from './town/geo';

/**
 * All that is stored: plain data that JSON keeps whole. The rules change it in place and never
 * wait in between, so of two requests at once the second sees all that the first did.
 * Instants are milliseconds since 1970, days are `yyyy-MM-dd` in the town's time zone.
 */
export interface World {
  offsetMinutes: number;
  /** Null until a request brings a position. */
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

/** The town comes to the first position that it hears of, and stays there. */
export function placeTown(world: World, position: Position): void {
  if (world.centre || !isPosition(position)) return;
  world.centre = { latitude: position.latitude, longitude: position.longitude };
}

/**
 * The town takes over the time zone of the first device, and stays in it: days, and with them the
 * limits on visits, must not move with what a later request says.
 */
export function learnTimeZone(world: World, timeZone: string): void {
  if (world.knowsTimeZone || !isTimeZone(timeZone)) return;
  world.timeZone = timeZone;
  world.knowsTimeZone = true;
}
