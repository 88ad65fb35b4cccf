/*
 * Presents a partner's opening hours in three forms: the status at this moment, the seven days
 * from today, and the regular week together with its busy hours. Times are minutes since local
 * midnight and stay so until they are formatted. `openingOption` also reports when its answer
 * stops being true, for which it converts local time to an instant.
 */
import type { GatewayContext } from '../../gateways/context';
import type {
  PartnerOpeningOption,
  Resolvers,
  ResolversTypes,
} from '../../gateways/frontdoor.generated';
import { hoursOn, openingAt } from '../../world/catalogue/opening-hours';
import { findPartner } from '../../world/catalogue/partners';
import type { Partner } from '../../world/catalogue/types';
import { now, today } from '../../world/clock';
import {
  addDays,
  clockText,
  type Day,
  HOUR,
  instantOf,
  MINUTE,
  wallTimeOf,
  weekdayOf,
} from '../../world/local-time';
import { dateText, hourText, textsOf } from '../base';
import { partnerNotFound } from './not-found';

const t = textsOf('partner_page');

const LAST_MINUTE = 24 * 60 - 1;
/**
 * Any Monday would do: with `weekFrom` it gives a week from Monday to Sunday, of which only the
 * weekdays are used.
 */
const A_MONDAY = '2024-01-01';

/**
 * Counts from 0 to 6, so the first day is included.
 */
const weekFrom = (first: Day) => Array.from({ length: 7 }, (_, days) => addDays(first, days));

/** Opening hours are local times, so they are formatted in UTC, which doesn't shift them. */
const onTheWall = (language: string) => ({ language, world: { timeZone: 'UTC' } });

/**
 * `Date.parse` reads a plain date as midnight in UTC. Formatting in a zone west of it would name
 * the day before.
 */
const dayName = (language: string, day: Day) =>
  dateText(onTheWall(language), Date.parse(day), { weekday: 'long' });

/**
 * English for every reader, because the result is a key and not a text to show: `2024-01-01` gives
 * `monday`.
 */
const dayKey = (day: Day) => dayName('en', day).toLowerCase();

/**
 * A time of the day. The end of the day is written as 23:59, because "12:00 AM to 12:00 AM" looks
 * like closed.
 */
const timeText = (language: string, minutes: number) =>
  hourText(onTheWall(language), Math.min(minutes, LAST_MINUTE) * MINUTE);

export function openingOption(
  { world, language, changesAt }: GatewayContext,
  partner: Partner,
): PartnerOpeningOption {
  const opening = openingAt(partner, wallTimeOf(now(world), world.timeZone));
  const status = (key: string, params?: Record<string, string>) =>
    t(`options.opening_hours.status.${key}`, params);
  // Called by the two states whose subtitle names a time. The minutes are local to the town, so
  // its time zone is needed to find the instant.
  const holdsUntil = (day: Day, minutes: number) =>
    changesAt(instantOf(day, minutes, world.timeZone));
  const open = { type: 'OPEN', title: status('open.title') };

  // There is no default case, so under strict checks the compiler points here when a new state is
  // added.
  switch (opening.state) {
    case 'always-open':
      return { ...open, subtitle: t('opening_hours_page.24_hours') };
    case 'open': {
      const { closes } = opening.hours;
      // Passes the real closing time, without the cap of `timeText`: a closing at 1440 is shown as
      // 23:59 but reported as 1440.
      holdsUntil(today(world), closes);
      const nextCloseHour = timeText(language, closes);
      return { ...open, subtitle: status('open.next_close_hour', { nextCloseHour }) };
    }
    case 'closed': {
      const nextOpenHour = timeText(language, opening.hours.opens);
      const nextOpenDay = dayName(language, opening.day);
      holdsUntil(opening.day, opening.hours.opens);
      // An opening later today needs only the hour; one on another day also names the weekday.
      return {
        type: 'CLOSED',
        title: status('closed.title'),
        subtitle:
          opening.inDays === 0
            ? status('closed.next_open_hour', { nextOpenHour })
            : status('closed.next_open_date', { nextOpenDay, nextOpenHour }),
      };
    }
    case 'temporarily-closed':
      return {
        type: 'TEMPORARILY_CLOSED',
        title: status('temporarily_closed.title'),
        subtitle: status('temporarily_closed.subtitle'),
      };
  }
}

function openingDay(
  language: string,
  partner: Partner,
  day: Day,
): Awaited<ResolversTypes['PartnerOpeningDay']> {
  const weekday = t(`opening_hours_page.${dayKey(day)}`);
  // A day can have several ranges, for instance with a break at noon: 420 to 720 and 960 to 1320
  // become 7:00 to 12:00 and 16:00 to 22:00.
  const range = hoursOn(partner, day).map(({ opens, closes }) => ({
    openHour: timeText(language, opens),
    closeHour: timeText(language, closes),
  }));
  // No range at all means closed on that day.
  if (range.length > 0) {
    return { weekday, role: 'OPEN', schedule: { __typename: 'OpeningHoursRange', range } };
  }
  const label = t('opening_hours_page.closed');
  return { weekday, role: 'CLOSED', schedule: { __typename: 'OpeningHourStatus', label } };
}

export const hours: Resolvers = {
  Query: {
    partnerOpeningHours: (_, { id }, { world, language }) => {
      const partner = findPartner(id);
      // The error is returned as one of the possible answers, not thrown.
      if (!partner) return partnerNotFound;
      return {
        __typename: 'PartnerOpeningHours',
        title: t('opening_hours_page.title'),
        content: weekFrom(today(world)).map((day) => openingDay(language, partner, day)),
        disclaimer: t('opening_hours_page.disclaimer'),
      };
    },
  },
  Partner: {
    // Reads the regular week directly, where the page of opening hours asks `hoursOn` for each
    // date. The plain hours come from `clockText`, so only the formatted ones are capped at 23:59.
    openingHours: (partner, _, { language }) =>
      weekFrom(A_MONDAY).map((day) => ({
        dayOfWeek: dayKey(day),
        formattedDayOfWeek: dayName(language, day),
        hoursRange: (partner.hours[weekdayOf(day)] ?? []).map(({ opens, closes }) => ({
          openHour: clockText(opens),
          formattedOpenHour: timeText(language, opens),
          closeHour: clockText(closes),
          formattedCloseHour: timeText(language, closes),
        })),
      })),
    // The maximum is taken over the whole week, which gives the days a common scale. The place in
    // a day's list is the hour: the entry at 17 is shown as 5 PM to an English reader. Without
    // busy hours there is no breakdown.
    peakHours: ({ busyHours }, _, { language }) =>
      busyHours && {
        highestAttendance: Math.max(...busyHours.flat()),
        breakdown: weekFrom(A_MONDAY).map((day) => ({
          dayOfWeek: weekdayOf(day),
          formattedDayOfWeek: dayName(language, day),
          hours: (busyHours[weekdayOf(day)] ?? []).map((attendanceCount, hour) => ({
            hour,
            formattedHour: dateText(onTheWall(language), hour * HOUR, { hour: 'numeric' }),
            attendanceCount,
          })),
        })),
      },
  },
};
