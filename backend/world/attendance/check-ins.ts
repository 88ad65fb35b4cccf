/*
 * Decides whether a member may check in at a partner, with or without a booking, and keeps the
 * resulting records in `world.checkIns`. `walkIn` and `checkInBooking` take the same path: find
 * the product, hand back a check-in that already exists, collect the first reason to refuse, and
 * only then let `begin` add a record. A record holds moments, not a status, so the code asks
 * `checkInStatus` whenever it needs one.
 */
import { isOpenAt } from '../catalogue/opening-hours';
import { findClass, findPartner, findProduct, partnerOf } from '../catalogue/partners';
import type { Partner, Product, Slot } from '../catalogue/types';
import { now } from '../clock';
import { MINUTE, wallTimeOf } from '../local-time';
import { type AccessRefusal, whyNoAccess } from '../members/access';
import type { Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import { isPosition, metresBetween, type Position, positionOf } from '../town/geo';
import { centreOf, type World } from '../world';
import { bookingStatus, checkInFor, findBooking } from './booking-status';
import { requirementsOf } from './forms';
import { reachedLimit } from './limits';
import { isOffPeakOnly, isPeakTime } from './peak-hours';
import type { Booking, CheckIn } from './types';
import { checkInStatus, checkInsOf, findCheckIn } from './visits';

export const CHECK_IN_METRES = 500;
/**
 * At least the half hour between two classes at Ironworks Gym, so that a check-in is always
 * possible there.
 */
export const CHECK_IN_OPENS_BEFORE = 30 * MINUTE;
/**
 * Counted from the start of the check-in, not from its confirmation.
 */
const CHECK_IN_RUNS_OUT_AFTER = 20 * MINUTE;

/** The moments at which it changes what members can do about a class. */
export const turnsOf = (slot: Slot): number[] => [
  slot.bookingOpensAt,
  slot.bookingClosesAt,
  slot.freeCancellationUntil,
  slot.startsAt - CHECK_IN_OPENS_BEFORE,
  slot.startsAt,
  slot.endsAt,
];

/** The position that the device reports. */
export interface Whereabouts {
  latitude?: number | null;
  longitude?: number | null;
  isMocked?: boolean | null;
}

export type PositionRefusal = 'no-position' | 'bad-position' | 'mocked-position' | 'too-far';

/**
 * A partner's spot becomes a position only together with the world's centre, so distances must be
 * measured through this function.
 */
export function metresTo(world: World, partner: Partner, from: Position): number {
  return metresBetween(from, positionOf(partner.spot, centreOf(world)));
}

function whyNotThere(
  world: World,
  partner: Partner,
  { latitude, longitude, isMocked }: Whereabouts,
): PositionRefusal | null {
  // Testing the type rejects null and undefined but lets 0 through, which is a valid coordinate.
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return 'no-position';
  if (!isPosition({ latitude, longitude })) return 'bad-position';
  if (isMocked) return 'mocked-position';
  // Exactly 500 metres is still near enough, the same bound that `withinReach` uses for its list.
  return metresTo(world, partner, { latitude, longitude }) > CHECK_IN_METRES ? 'too-far' : null;
}

/**
 * Adds the record without any checks, so callers must have ruled out refusals and duplicates
 * first. Passing undefined for `deskSeconds` selects the member's own setting, while 0 makes
 * `confirmsAt` equal to `at`.
 */
function begin(
  world: World,
  member: Member,
  place: Pick<CheckIn, 'partnerId' | 'productId' | 'bookingId'>,
  deskSeconds = member.streamSeconds.checkin,
): CheckIn {
  const at = now(world);
  const checkIn: CheckIn = {
    id: crypto.randomUUID(),
    memberId: member.id,
    ...place,
    at,
    confirmsAt: at + deskSeconds * 1000,
    expiresAt: at + CHECK_IN_RUNS_OUT_AFTER,
    cancelledAt: null,
    activities: null,
  };
  world.checkIns.push(checkIn);
  return checkIn;
}

export type WalkInRefusal =
  AccessRefusal | 'needs-booking' | 'closed' | 'peak-hours' | 'limit-reached' | 'form-needed';

/** Why `walkIn` would refuse a member who is at the partner's door. */
export function whyNoWalkIn(world: World, member: Member, product: Product): WalkInRefusal | null {
  const partner = partnerOf(product.partnerId);
  // Only the first reason that applies is reported, so the order of these tests decides what the
  // member is told.
  if (product.access !== 'walk-in') return 'needs-booking';
  const noAccess = whyNoAccess(world, member, product);
  if (noAccess) return noAccess;
  if (!isOpenAt(partner, wallTimeOf(now(world), world.timeZone))) return 'closed';
  if (isOffPeakOnly(world, member, product) && isPeakTime(world)) return 'peak-hours';
  // The new check-in isn't counted yet: with 3 visits allowed, 2 used leaves 1 and passes, and 3
  // used leaves 0 and is refused.
  if (reachedLimit(world, member, product)) return 'limit-reached';
  return requirementsOf(world, member, partner) === 'REQUIREMENTS_NEEDED' ? 'form-needed' : null;
}

/**
 * Only a pending check-in counts. Once it is confirmed, another walk-in to the same product goes
 * through all the rules again.
 */
export function waitingWalkIn(world: World, member: Member, product: Product): CheckIn | undefined {
  return checkInsOf(world, member).find(
    (checkIn) =>
      checkIn.productId === product.id &&
      checkIn.bookingId === null &&
      checkInStatus(world, checkIn) === 'PENDING',
  );
}

/**
 * Checks in without a booking. While the desk has not answered, a second call returns the same
 * check-in.
 */
export function walkIn(
  world: World,
  member: Member,
  request: Whereabouts & { partnerId: string; productId: string },
): Outcome<CheckIn, 'not-found' | WalkInRefusal | PositionRefusal> {
  const partner = findPartner(request.partnerId);
  const product = findProduct(request.productId);
  // An unknown product has no `partnerId` to match, so this also covers it, along with a product
  // of another partner.
  if (!partner || product?.partnerId !== partner.id) return refused('not-found');
  // Comes before the rules, or a repeated call could be refused because the partner has closed in
  // the meantime.
  const waiting = waitingWalkIn(world, member, product);
  if (waiting) return done(waiting);
  const reason = whyNoWalkIn(world, member, product) ?? whyNotThere(world, partner, request);
  if (reason) return refused(reason);
  return done(
    begin(world, member, { partnerId: partner.id, productId: product.id, bookingId: null }),
  );
}

/** Whether the member must be at the partner to check in, which is not so for a live stream. */
export function needsPosition(booking: Booking): boolean {
  // A class that can't be found counts as one that takes place at the partner, so a position is
  // required.
  return !findClass(booking.classId)?.virtual;
}

/**
 * The opening moment is included: a class at 18:00 can be checked into from 17:30. No end is set
 * here; it comes when the booking's status is no longer `RESERVED`.
 */
export function isCheckInOpen(world: World, booking: Booking): boolean {
  return (
    bookingStatus(world, booking) === 'RESERVED' &&
    now(world) >= booking.startsAt - CHECK_IN_OPENS_BEFORE
  );
}

export type BookedRefusal = AccessRefusal | 'not-approved' | 'over' | 'too-early' | 'form-needed';

function whyNotToClass(
  world: World,
  member: Member,
  booking: Booking,
  product: Product,
): BookedRefusal | null {
  const status = bookingStatus(world, booking);
  if (status === 'PENDING') return 'not-approved';
  // Must precede the next test, because `isCheckInOpen` is also false for a booking that isn't
  // reserved and would turn this reason into `too-early`.
  if (status !== 'RESERVED') return 'over';
  if (!isCheckInOpen(world, booking)) return 'too-early';
  const needsForm =
    requirementsOf(world, member, partnerOf(product.partnerId)) === 'REQUIREMENTS_NEEDED';
  // A lack of access outranks a missing form, although the form is looked up first.
  return whyNoAccess(world, member, product) ?? (needsForm ? 'form-needed' : null);
}

/**
 * Checks in for a booking, whose limits were checked when it was made. A second call returns the
 * same check-in.
 */
export function checkInBooking(
  world: World,
  member: Member,
  request: Whereabouts & { bookingId: string },
): Outcome<CheckIn, 'not-found' | BookedRefusal | PositionRefusal> {
  const booking = findBooking(world, member, request.bookingId);
  const product = booking && findProduct(booking.productId);
  if (!booking || !product) return refused('not-found');
  // Looked up before the rules, so a repeated request succeeds even if its position is now missing
  // or too far away.
  const earlier = checkInFor(world, booking);
  if (earlier) return done(earlier);
  const { partnerId } = product;
  // The position matters only when no other rule refuses, and for a live stream it isn't looked
  // at, so it may be absent.
  const reason =
    whyNotToClass(world, member, booking, product) ??
    (needsPosition(booking) ? whyNotThere(world, partnerOf(partnerId), request) : null);
  if (reason) return refused(reason);
  const place = { partnerId, productId: product.id, bookingId: booking.id };
  // A live stream has no desk that has to confirm.
  return done(begin(world, member, place, needsPosition(booking) ? undefined : 0));
}

/** Cancels a check-in by its id or its booking's. The booking itself stays. */
export function cancelCheckIn(
  world: World,
  member: Member,
  id: string,
): Outcome<CheckIn, 'not-found' | 'confirmed' | 'expired'> {
  const checkIn = findCheckIn(world, member, id);
  if (!checkIn) return refused('not-found');
  const status = checkInStatus(world, checkIn);
  if (status === 'CONFIRMED') return refused('confirmed');
  if (status === 'EXPIRED') return refused('expired');
  // Keeps the moment of the first cancellation if the check-in is cancelled again.
  checkIn.cancelledAt ??= now(world);
  return done(checkIn);
}

/**
 * Rounds up, so 61,200 ms gives 62 and the result reaches 0 only at the expiry itself, after which
 * it stays there.
 */
export function secondsUntilExpiry(world: World, checkIn: CheckIn): number {
  return Math.max(0, Math.ceil((checkIn.expiresAt - now(world)) / 1000));
}
