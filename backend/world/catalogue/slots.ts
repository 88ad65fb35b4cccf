import {
  addDays,
  DAY,
  type Day,
  dayOf,
  HOUR,
  instantsOf,
  MINUTE,
  wallTimeAt,
  wallTimeOf,
  weekdayOf,
} from '../local-time';
import { memo } from '../memo';
import { type Random, seeded } from '../random';
import { instructors } from './content/instructors';
import { hoursOn } from './opening-hours';
import { findClass, findPartner } from './partners';
import type { Demand, GymClass, Partner, Slot } from './types';

/** Classes are published for today and this many further days. */
const DAYS_AHEAD = 15;

/**
 * Added to the time zone's offset (in quarters of an hour), so that it has three digits in a slot's
 * id.
 */
const OFFSET_ZERO = 200;

const takenOf: Record<Demand, (capacity: number, random: Random) => number> = {
  quiet: (capacity, random) => random.between(0, Math.floor(capacity / 2)),
  steady: (capacity, random) => random.between(Math.floor(capacity / 3), capacity - 2),
  'last-spot': (capacity) => capacity - 1,
  full: (capacity) => capacity,
};

function startsOn(partner: Partner, gymClass: GymClass, day: Day): number[] {
  return hoursOn(partner, day).length > 0 ? (gymClass.timetable[weekdayOf(day)] ?? []) : [];
}

function slotAt(partner: Partner, gymClass: GymClass, startsAt: number, offset: number): Slot {
  const { day, minutes } = wallTimeAt(startsAt, offset);
  const random = seeded(`slot ${gymClass.id} ${day} ${minutes}`);
  const instructor =
    partner.kind === 'facility' && random.chance(0.05)
      ? random.pick(instructors)
      : gymClass.instructor;
  return {
    id: `${gymClass.id}${startsAt / MINUTE}${OFFSET_ZERO + offset / 15}`,
    partner,
    gymClass,
    product: gymClass.product,
    startsAt,
    endsAt: startsAt + gymClass.minutes * MINUTE,
    day,
    startMinutes: minutes,
    instructor,
    isSubstitute: instructor !== gymClass.instructor,
    capacity: gymClass.capacity,
    taken: takenOf[gymClass.demand](gymClass.capacity, random),
    bookingOpensAt: startsAt - minutes * MINUTE - gymClass.bookingDays * DAY,
    bookingClosesAt: startsAt,
    freeCancellationUntil: startsAt - (partner.warnsOfLateCancel ? 12 * HOUR : 0),
  };
}

const days = memo<Slot[]>(8000);

/** The partner's classes on a day of the member's calendar, earliest first. */
export function slotsOn(partner: Partner, day: Day, timeZone: string): readonly Slot[] {
  return days(`${partner.legacyId} ${day} ${timeZone}`, () =>
    partner.classes
      .flatMap((gymClass) =>
        startsOn(partner, gymClass, day).flatMap((minutes) =>
          instantsOf(day, minutes, timeZone).map((startsAt) =>
            slotAt(partner, gymClass, startsAt, (Date.parse(day) - startsAt) / MINUTE + minutes),
          ),
        ),
      )
      .sort((a, b) => a.startsAt - b.startsAt),
  );
}

interface Span {
  now: number;
  timeZone: string;
  /** The earliest start. By default now. */
  from?: number;
  /** The latest start, not included. */
  until?: number;
}

/** The days of a span for which classes are published. */
export function daysOf({ now, timeZone, from = now, until = Infinity }: Span): Day[] {
  const today = dayOf(now, timeZone);
  const clamped = (instant: number) =>
    dayOf(Math.min(Math.max(instant, now - 2 * DAY), now + (DAYS_AHEAD + 2) * DAY), timeZone);
  if (!(from < until)) return [];
  const last = clamped(until - 1);
  const end = addDays(today, DAYS_AHEAD);
  const found: Day[] = [];
  for (let day = clamped(from); day <= last && day <= end; day = addDays(day, 1)) {
    if (day >= today) found.push(day);
  }
  return found;
}

export function startsWithin(slot: Slot, { now, from = now, until = Infinity }: Span): boolean {
  return slot.startsAt >= from && slot.startsAt < until;
}

/** The partner's published classes within a span, earliest first. */
export function slotsOf(partner: Partner, span: Span): Slot[] {
  return daysOf(span)
    .flatMap((day) => slotsOn(partner, day, span.timeZone))
    .filter((slot) => startsWithin(slot, span));
}

/**
 * A slot by its id. Also finds past slots, and those from another time zone, because the id
 * contains the zone's offset. Check with `isHeldIn` before booking.
 */
export function findSlot(id: string): Slot | undefined {
  const [, classId, minute, quarters] = /^(\d{5})([1-9]\d{7})(\d{3})$/.exec(id) ?? [];
  const gymClass = findClass(Number(classId));
  const partner = gymClass && findPartner(gymClass.partnerId);
  const offset = (Number(quarters) - OFFSET_ZERO) * 15;
  if (!gymClass || !partner || offset < -12 * 60 || offset > 14 * 60) return undefined;

  const startsAt = Number(minute) * MINUTE;
  const { day, minutes } = wallTimeAt(startsAt, offset);
  if (!startsOn(partner, gymClass, day).includes(minutes)) return undefined;
  return slotAt(partner, gymClass, startsAt, offset);
}

/** Whether the class begins at its local time in this time zone. */
export function isHeldIn(timeZone: string, { startsAt, day, startMinutes }: Slot): boolean {
  const shown = wallTimeOf(startsAt, timeZone);
  return shown.day === day && shown.minutes === startMinutes;
}
