/*
 * Builds the row of day cards in the profile's class schedule. Bookings from today on become large
 * cards, and those of the next seven days that have no such card are filled with small ones that
 * lead to exploring that day. Both kinds carry their day alongside until they are sorted together.
 * If nothing is booked, the first card becomes an invitation to find a class.
 */
import type { GatewayContext } from '../../gateways/context';
import { siteTexts } from '../../site/texts';
import { bookingStatus, bookingsOf } from '../../world/attendance/booking-status';
import type { Booking, BookingStatus } from '../../world/attendance/types';
import { findClass, partnerOf } from '../../world/catalogue/partners';
import { dayAt, startOfDay, today } from '../../world/clock';
import { addDays, type Day, instantOf } from '../../world/local-time';
import { planOf } from '../../world/members/subscription';
import { dateText, hourText, isoTime } from '../base';
import { type Shown, t, whenPressed, whenSeen } from './shared';

const DAYS_SHOWN = 7;
/**
 * In minutes after midnight. The middle of the day stands for the whole day when its date is
 * written out.
 */
const NOON = 12 * 60;

/**
 * Doubles as the filter: a booking whose status is missing here gets no card. The words become
 * part of the card's type, as in "ReservedClassScheduleCard".
 */
const KINDS: Partial<Record<BookingStatus, string>> = {
  RESERVED: 'Reserved',
  PENDING: 'Pending',
  COMPLETED: 'Completed',
  NO_SHOW: 'NoShow',
};

type Card = Shown<'ProfileDayCard'>;

/** The box holds three letters of the weekday, and in Portugal the short form is the whole name. */
const dateBox = (context: GatewayContext, at: number) => ({
  day: dateText(context, at, { day: 'numeric' }).replace(/\D/g, ''),
  dayOfWeek: dateText(context, at, { weekday: 'short' }).slice(0, 3),
  month: dateText(context, at, { month: 'short' }),
});

/**
 * Returns a list of one card or none, so that the caller can drop bookings with `flatMap`.
 */
function bookedCard(context: GatewayContext, booking: Booking): Card[] {
  const status = bookingStatus(context.world, booking);
  const kind = KINDS[status];
  const gymClass = findClass(booking.classId);
  // The class may no longer be found, and a card without it would have no name to show.
  if (!kind || !gymClass) return [];
  return [
    {
      type: `${kind}ClassScheduleCard`,
      small: false,
      date: dateBox(context, booking.startsAt),
      details: {
        name: gymClass.name,
        place: partnerOf(booking.partnerId).name,
        time: hourText(context, booking.startsAt),
      },
      uniqueAttendanceIdentifier: booking.id,
      events: whenPressed('profile_schedule_class_selected', { class_id: gymClass.id, status }),
    },
  ];
}

/**
 * The range to explore runs from the start of the day to just before the next day starts. Taking
 * the start of the next day instead of adding 24 hours keeps this right when the clocks change.
 */
function freeCard(context: GatewayContext, day: Day): Card {
  const { world } = context;
  return {
    type: 'DefaultClassScheduleCard',
    small: true,
    date: dateBox(context, instantOf(day, NOON, world.timeZone)),
    exploreRedirect: {
      startDate: isoTime(startOfDay(world, day)),
      endDate: isoTime(startOfDay(world, addDays(day, 1)) - 1),
    },
    events: whenPressed('profile_schedule_day_selected', { date: day }),
  };
}

/** The next seven days, and later days with a booking. */
export async function scheduleSection(
  context: GatewayContext,
): Promise<Shown<'ProfileClassScheduleResult'> | null> {
  const { world, member, language } = context;
  // Without a plan the section has no data at all, not an empty schedule.
  if (!planOf(world, member)) return null;
  const first = today(world);
  // Compares days, not instants, so a class from earlier today still shows.
  const booked = bookingsOf(world, member)
    .filter(({ startsAt }) => dayAt(world, startsAt) >= first)
    .flatMap((booking) =>
      bookedCard(context, booking).map((card) => ({ day: dayAt(world, booking.startsAt), card })),
    );
  // Counts today as the first of the seven. A booking that got no card does not occupy its day, so
  // that day still gets a free one.
  const free = Array.from({ length: DAYS_SHOWN }, (_, ahead) => addDays(first, ahead))
    .filter((day) => !booked.some((entry) => entry.day === day))
    .map((day) => ({ day, card: freeCard(context, day) }));

  const words = await siteTexts(language, 'profile');
  const invitation = {
    small: false,
    details: { name: words('free.name'), place: words('free.place'), time: words('free.time') },
    link: { label: t('section.class_schedule.find_class') },
  };
  // The sum is 0 only for the first card when nothing is booked, which is today's. `invitation` is
  // spread last so that its `small: false` replaces the card's `true`. Cards of the same day keep
  // their order, because sorting is stable.
  return {
    __typename: 'ClassScheduleSuccess',
    cards: [...booked, ...free]
      .sort((a, b) => a.day.localeCompare(b.day))
      .map(({ card }, index) => (booked.length + index === 0 ? { ...card, ...invitation } : card)),
    events: whenSeen('PV_profile_schedule', { booked_classes: booked.length }),
  };
}
