/*
 * Generates the drafts of all partners in the town: facilities from the venue lists and trades,
 * and trainers from their profiles. Venues are first put in order from the centre outwards, and
 * the place in that order then sets distance, bearing and a few rare traits. Everything else is
 * drawn from a generator seeded with the partner's name, so results repeat from run to run. That
 * generator is handed on to the helpers, so adding, removing or moving a draw changes the later
 * ones for the same partner.
 */
import { PORTRAITS, ROOMS, type Room } from '../../pictures/names';
import { type PlanId, plansFrom } from '../plans';
import { nth, type Random, seeded } from '../random';
import type { Amenity } from './amenities';
import type { Lesson } from './content/lessons';
import { trades } from './content/trades';
import { trainerProfiles, venues } from './content/venues';
import { type ClassDraft, type Draft, english, open, type ProductDraft, week } from './draft';
import type { Demand, Hours } from './types';

/** The angle between one partner and the next, which spreads them evenly around the centre. */
const GOLDEN_ANGLE = 137.508;

/**
 * Arguments are weekdays, Saturday, Sunday; a missing Sunday copies Saturday, and [] means closed.
 * The last entry has a midday break: open(7, 14, 16, 22) becomes 420–840 and 960–1320 minutes.
 */
const openingHours = [
  week(open(6, 23), open(8, 21)),
  week(open(6, 22), open(8, 20), open(9, 18)),
  week(open(6.5, 22), open(9, 18)),
  week(open(7, 22), open(9, 19), open(9, 14)),
  week(open(7, 21.5), open(9, 16), []),
  week(open(7, 14, 16, 22), open(9, 14), open(10, 14)),
];

/**
 * Month and day. The empty list is a partner that never closes for a holiday.
 */
const holidays = [['01-01', '12-25'], ['01-01', '05-01', '12-25', '12-26'], ['12-25'], []];
const extras: Amenity[] = ['wifi', 'bike_parking', 'step_free_access', 'parking', 'cafe'];
/**
 * Repeats act as weights: three in seven are quiet, three steady and one has its last spot.
 */
const demands: Demand[] = ['quiet', 'quiet', 'quiet', 'steady', 'steady', 'steady', 'last-spot'];

/** The hours at which classes begin. The longest class ends before the next one begins. */
const classStarts = [7, 9, 10.5, 12.25, 14.5, 16.5, 18, 19.5];

/** Distributes the day's hours among the classes. A class has the same hour on all days. */
function timetables(taught: Lesson[], hours: Hours[][], perDay: number, random: Random) {
  // One shift for the whole partner keeps the gaps between starts intact. With 15, the class at
  // 10.5 begins at minute 645, or 10:45.
  const shift = random.pick([0, 0, 15, 30]);
  // Shuffled once, outside the loop over days, so that all days choose from the same order.
  const starts = random.shuffle(classStarts).map((hour) => hour * 60 + shift);
  // Reserves 90 minutes within a single range, so no class runs into a midday break. A start at
  // 19:30 just fits a closing time of 21:00.
  const fits = (start: number, ranges: Hours[]) =>
    ranges.some(({ opens, closes }) => opens <= start && start + 90 <= closes);
  // Deals the chosen starts out in turn, so no two lessons share one. On a Sunday with three
  // lessons and five starts, the first lesson gets turns 0 and 3, the second 1 and 4, the third 2.
  // Starts stay in shuffled order, not by time.
  return taught.map((lesson, place) => ({
    lesson,
    timetable: hours.map((ranges, weekday) =>
      starts
        .filter((start) => fits(start, ranges))
        .slice(0, perDay)
        .filter((_, turn) => (turn + (weekday % 2)) % taught.length === place),
    ),
  }));
}

function productsOf(room: Room, hours: Hours[][], random: Random): ProductDraft[] {
  const { walkIn, classesName, lessons, capacity, plan: usualPlan } = trades[room];
  // On the highest plan there is no next one, so the id itself is returned.
  const above = (id: PlanId) => plansFrom(id)[1]?.id ?? id;
  const plan = random.chance(0.2) ? above(usualPlan) : usualPlan;
  const group = plan === 'plan-summit' ? 'premium' : 'standard';

  // Each lesson after the first two has an even chance.
  const taught = lessons.filter((_, place) => place < 2 || random.chance(0.5));
  const size = random.between(...capacity);
  const bookingDays = random.pick([7, 14, 16, 16]);
  // At least one start per lesson, or some would get none even on a long day: six lessons raise a
  // draw of 3 to 6.
  const perDay = Math.max(taught.length, random.between(3, 6));
  // Size and booking window are shared by the partner's classes, while demand is drawn for each.
  const classes = timetables(taught, hours, perDay, random).map(
    (held): ClassDraft => ({
      ...held,
      capacity: size,
      bookingDays,
      demand: random.pick(demands),
      virtual: held.lesson.activity === 'meditation',
    }),
  );
  const booked: ProductDraft = {
    name: classesName,
    plan: walkIn && random.chance(0.3) ? above(plan) : plan,
    group,
    limit: random.chance(0.25) ? { visits: random.pick([4, 6, 8]), per: 'month' } : null,
    classes,
  };
  if (!walkIn) return [booked];
  // The walk-in product has no classes field, which is how partnerFrom tells the two kinds of
  // access apart.
  return [{ name: random.pick(walkIn.names), plan, group, activities: walkIn.activities }, booked];
}

/**
 * Returns counts from the lowest score to the highest. `count` is a scale rather than the exact
 * total: 100 gives [0, 0, 2, 10, 70] without grumbles and [5, 7, 18, 40, 70] with the most. Zero
 * gives all zeros, as some new partners have.
 */
function histogramOf(count: number, random: Random): number[] {
  // Squaring favours small values, so most partners have few poor scores; 0.5 becomes 0.25.
  const grumbles = random.next() ** 2;
  return [0.05 * grumbles, 0.07 * grumbles, 0.02 + 0.16 * grumbles, 0.1 + 0.3 * grumbles, 0.7].map(
    (share) => Math.round(share * count),
  );
}

/**
 * `place` must run from 0 to below `count`. Distance grows from 290 metres towards 4190; halfway
 * out it is about 1930.
 */
function facility(room: Room, name: string, story: string, place: number, count: number): Draft {
  // Renaming a partner redraws all its random details.
  const random = seeded(`partner ${name}`);
  const trade = trades[room];
  const hours = random.pick(openingHours);
  const isNew = place % 13 === 4;
  // Asking for more rooms than the trade lists is harmless, as slice stops at the end.
  const others = random.shuffle(trade.otherRooms).slice(0, random.between(0, 2));
  const amenities = [...trade.amenities, ...random.shuffle(extras).slice(0, random.between(1, 3))];
  return {
    name,
    room,
    at: { metres: 290 + 3900 * (place / count) ** 1.25, bearing: place * GOLDEN_ANGLE },
    logo: random.pick(trade.logos),
    gallery: place % 17 === 11 ? [] : [room, ...others, room],
    description: english(`${story} ${random.pick(trade.offers)}`),
    goodToKnow: english(random.pick(trade.houseRules)),
    amenities: [...new Set<Amenity>(['changing_rooms', 'showers', 'lockers', ...amenities])],
    hours,
    holidays: random.pick(holidays),
    countsVisitors: trade.walkIn !== null,
    exclusivity: place % 11 === 2 ? nth(['contractual', 'only-here'] as const, place) : null,
    isNew,
    entryCode: random.pick([null, null, 'numeric', 'qr'] as const),
    warnsOfLateCancel: !trade.walkIn && random.chance(0.4),
    histogram: histogramOf(isNew ? random.pick([0, 0, 4, 8]) : random.between(25, 420), random),
    products: productsOf(room, hours, random),
  };
}

const isRoom = (name: string): name is Room => name in ROOMS;

/**
 * Partners all over the town. Each kind of room is spread evenly, so that every kind is within
 * walking distance.
 */
export function neighbourhoodPartners(): Draft[] {
  const random = seeded('neighbourhood');
  // Each venue falls in its own slice of 0 to 1 within its room: with four venues, the first lies
  // below 0.25. Sorting by that value mixes the kinds at every distance.
  return Object.keys(venues)
    .filter(isRoom)
    .flatMap((room) =>
      Object.entries(venues[room]).map(([name, story], turn, all) => ({
        room,
        name,
        story,
        outwards: (turn + random.next()) / all.length,
      })),
    )
    .sort((a, b) => a.outwards - b.outwards)
    .map(({ room, name, story }, place, all) => facility(room, name, story, place, all.length));
}

export function personalTrainers(): Draft[] {
  return trainerProfiles.map(([name, room, story], place) => {
    const random = seeded(`trainer ${name}`);
    // Only the activity and the advice on preparing are taken from the room's first lesson.
    const { activity, howToPrepare } = nth(trades[room].lessons, 0);
    const hours = week(open(7, 21), open(9, 16));
    const lesson: Lesson = {
      name: 'One-to-one session',
      activity,
      minutes: 60,
      description: `An hour with ${name}, planned around your goals. The first one begins with a talk about where you are now.`,
      howToPrepare,
    };
    // Portraits are handed out from the last number downwards, so there must be at least as many
    // as trainers. With a single lesson, timetables gives it every chosen start, up to four a day.
    // The instructor set here replaces the one partnerFrom would assign from the staff.
    return {
      name,
      kind: 'trainer',
      room,
      at: { metres: 560 + place * 310, bearing: 75 + place * GOLDEN_ANGLE },
      logo: PORTRAITS - 1 - place,
      gallery: [room],
      description: english(story),
      goodToKnow: english(
        'Ring the studio bell five minutes before we start. All equipment is here.',
      ),
      amenities: ['changing_rooms', 'showers', 'drinking_water'],
      hours,
      countsVisitors: false,
      histogram: histogramOf(random.between(12, 60), random),
      products: [
        {
          name: 'Personal training',
          plan: place % 3 === 2 ? 'plan-summit' : 'plan-peak',
          group: 'private',
          activities: ['personal_training'],
          classes: timetables([lesson], hours, 4, random).map((held) => ({
            ...held,
            capacity: 1,
            instructor: name,
          })),
        },
      ],
    };
  });
}
