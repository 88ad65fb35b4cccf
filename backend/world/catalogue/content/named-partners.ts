/*
 * Describes a fixed set of partners as drafts, with their place, texts, opening hours and
 * products. A product either names activities or lists classes, and a class joins a shared lesson
 * with a timetable and a capacity. Many facts stand both in the texts and in the data, and have to
 * change together: Cadence Studio writes of twenty-four bikes, two rides a week and bookings it
 * confirms itself, which match its capacity of 24, its limit and approvesBookings. In the same
 * way, the health form at Harbour Baths goes with needsRegistration.
 */
import { landmarkStreets } from '../../town/layout';
import { type Draft, english, open, week } from '../draft';
import { lessons } from './lessons';

/**
 * Makes a timetable with the same start times for each day, given in hours and passed on as
 * minutes after midnight. Fractions stand for parts of an hour, not for minutes: 20.5 is 20:30 and
 * becomes 1230, and 18.25 is 18:15 and becomes 1095. Halves and quarters come out as whole
 * minutes, whereas a decimal such as 7.1 may not, because of rounding. The hours aren't compared
 * with the partner's opening hours here, so keep each class within them by hand.
 */
const daily = (...hours: number[]) => week(hours.map((hour) => hour * 60));
/**
 * Gives 24 starts a day, one in each hour, at the given number of minutes past it. With 30 they
 * run from 30 to 23 * 60 + 30 = 1410. Keep the number from 0 to 59, since 60 would put the last
 * start at 1440, which is already the next midnight. Ironworks Gym combines 0 and 30 to have a
 * class start every half hour. Both of its lessons take 25 minutes, which leaves five between
 * them, and the last one ends at 1435, just before the day is over.
 */
const hourly = (past: number) => week(Array.from({ length: 24 }, (_, hour) => hour * 60 + past));

/** Partners that the README, links and tests use. They have no holidays and are open every day. */
export const namedPartners: Draft[] = [
  {
    name: 'Ironworks Gym',
    room: 'weights',
    at: landmarkStreets['Foundry Lane'],
    logo: 'dumbbell',
    gallery: ['treadmill', 'functional', 'weights', 'spa'],
    description: english(
      'Two floors of free weights, racks and cardio under the glass roof of the old foundry. The doors never close, a coach is always on the floor, and a short class starts every half hour, so there is no wrong time to come. Upstairs, the recovery zone has a sauna, a cold plunge and quiet loungers.',
    ),
    goodToKnow: english(
      'Between 22:00 and 06:00, use the side door and type your check-in code into the keypad. Bring a towel and a padlock.',
    ),
    amenities: ['showers', 'lockers', 'drinking_water', 'wifi', 'sauna', 'step_free_access'],
    hours: week(open(0, 24)),
    countsVisitors: true,
    entryCode: 'numeric',
    histogram: [3, 5, 14, 58, 232],
    products: [
      {
        name: 'Gym floor',
        plan: 'plan-stride',
        activities: ['weight_training', 'running', 'rowing'],
      },
      { name: 'Recovery zone', plan: 'plan-summit', group: 'premium', activities: ['sauna'] },
      {
        name: 'Group classes',
        plan: 'plan-stride',
        classes: [
          { lesson: lessons.express, timetable: hourly(0), capacity: 20 },
          { lesson: lessons.core, timetable: hourly(30), capacity: 16 },
        ],
      },
    ],
  },
  {
    name: 'Linden Yoga Loft',
    room: 'yoga',
    at: landmarkStreets['Linden Row'],
    logo: 'lotus',
    gallery: ['yoga', 'yoga', 'pilates', 'yoga', 'spa', 'yoga', 'yoga'],
    description: {
      language: 'es',
      text: 'Un ático luminoso a la altura de las copas de los tilos. Damos clase en grupos pequeños, nos aprendemos tu nombre y siempre hay té después de la práctica. Entre clases, la sala queda abierta para que practiques a tu ritmo.',
      translations: {
        en: 'A bright loft, level with the tops of the linden trees. We teach in small groups, we learn your name, and there is always tea after practice. Between classes, the room stays open for you to practise at your own pace.',
        de: 'Ein helles Dachgeschoss auf Höhe der Lindenkronen. Wir unterrichten in kleinen Gruppen, merken uns deinen Namen, und nach der Stunde gibt es immer Tee. Zwischen den Kursen bleibt der Raum offen, damit du in deinem Tempo üben kannst.',
        pt: 'Um sótão luminoso, na altura das copas das tílias. Damos aula em grupos pequenos, aprendemos seu nome e sempre há chá depois da prática. Entre as aulas, a sala fica aberta para você praticar no seu ritmo.',
      },
    },
    goodToKnow: {
      language: 'es',
      text: 'Estamos en el cuarto piso y no hay ascensor. La puerta se cierra al empezar la clase.',
      translations: {
        en: 'We are on the fourth floor and there is no lift. The door closes when class begins.',
        de: 'Wir sind im vierten Stock, einen Aufzug gibt es nicht. Zu Kursbeginn schließt die Tür.',
        pt: 'Estamos no quarto andar e não há elevador. A porta fecha quando a aula começa.',
      },
    },
    amenities: ['mats', 'changing_rooms', 'showers', 'towels', 'bike_parking'],
    hours: week(open(6.5, 22)),
    countsVisitors: false,
    exclusivity: 'contractual',
    entryCode: 'qr',
    warnsOfLateCancel: true,
    histogram: [0, 1, 3, 15, 149],
    products: [
      { name: 'Open practice', plan: 'plan-flow', activities: ['yoga'] },
      {
        name: 'Yoga classes',
        plan: 'plan-flow',
        classes: [
          { lesson: lessons.vinyasa, timetable: daily(7, 18), capacity: 14 },
          { lesson: lessons.hatha, timetable: daily(10, 16), capacity: 14 },
          { lesson: lessons.meditation, timetable: daily(13), capacity: 40, virtual: true },
          { lesson: lessons.yin, timetable: daily(20.5), capacity: 12 },
        ],
      },
    ],
  },
  {
    name: 'Harbour Baths',
    room: 'pool',
    at: landmarkStreets['Harbour Street'],
    logo: 'waves',
    gallery: ['pool', 'spa'],
    description: english(
      'Dock workers learned to swim here in 1908, and the green tiles and iron gallery are still theirs. The water is newer: six 25-metre lanes at 28 °C, two of them always kept free for lengths.',
    ),
    goodToKnow: english(
      'Our lifeguards need a short health form from you before your first swim. Caps are compulsory. Last entry is 45 minutes before closing.',
    ),
    amenities: ['showers', 'lockers', 'hair_dryers', 'cafe', 'step_free_access'],
    hours: week(open(6, 22), open(7, 20)),
    countsVisitors: true,
    entryCode: 'rotating-barcode',
    needsRegistration: true,
    histogram: [2, 3, 9, 38, 74],
    products: [
      { name: 'Lane swimming', plan: 'plan-flow', activities: ['swimming'] },
      {
        name: 'Pool classes',
        plan: 'plan-flow',
        classes: [
          { lesson: lessons.aqua, timetable: daily(9.5, 17), capacity: 18 },
          { lesson: lessons.stroke, timetable: daily(12.5, 19), capacity: 8 },
        ],
      },
    ],
  },
  {
    name: 'Cadence Studio',
    room: 'cycling',
    at: { metres: 900, bearing: 40 },
    logo: 'bike',
    gallery: ['cycling', 'cycling', 'functional'],
    description: english(
      'Twenty-four bikes, one very good sound system and instructors who build every ride around their own playlist. Evening rides fill up days ahead; mornings and lunchtimes usually have a bike to spare.',
    ),
    goodToKnow: english(
      'We confirm each booking ourselves, usually within minutes. So that everybody gets a turn, you can ride twice a week.',
    ),
    amenities: ['showers', 'towels', 'equipment_hire', 'air_conditioning', 'hair_dryers'],
    hours: week(open(6.5, 21.5)),
    countsVisitors: false,
    approvesBookings: true,
    histogram: [1, 2, 4, 21, 66],
    products: [
      {
        name: 'Rides',
        plan: 'plan-flow',
        limit: { visits: 2, per: 'week' },
        classes: [
          { lesson: lessons.endurance, timetable: daily(7, 10), capacity: 24 },
          { lesson: lessons.sprint, timetable: daily(12.5, 20.5), capacity: 24 },
          { lesson: lessons.climb, timetable: daily(17), capacity: 24, demand: 'last-spot' },
          { lesson: lessons.rhythm, timetable: daily(18.25, 19.25), capacity: 24, demand: 'full' },
        ],
      },
    ],
  },
  {
    name: 'Willow House',
    room: 'spa',
    at: landmarkStreets['Willow Crescent'],
    logo: 'leaf',
    gallery: ['spa', 'pool', 'yoga', 'spa', 'pilates'],
    description: english(
      'A merchant’s villa turned day spa, with a salt-water pool in the orangery, three saunas and a walled garden to cool down in. Phones stay in the lockers, and nobody will hurry you.',
    ),
    goodToKnow: english(
      'For guests of 18 and over. Robe, slippers and towels are waiting for you.',
    ),
    amenities: ['sauna', 'towels', 'showers', 'lockers', 'cafe', 'parking', 'hair_dryers'],
    hours: week(open(9, 22)),
    countsVisitors: true,
    exclusivity: 'only-here',
    histogram: [0, 0, 2, 7, 52],
    products: [
      { name: 'Day spa', plan: 'plan-summit', group: 'premium', activities: ['sauna', 'swimming'] },
      {
        name: 'Rituals',
        plan: 'plan-summit',
        group: 'premium',
        limit: { visits: 4, per: 'month' },
        classes: [
          { lesson: lessons.ritual, timetable: daily(11, 19), capacity: 10 },
          { lesson: lessons.breath, timetable: daily(17.5), capacity: 12 },
        ],
      },
    ],
  },
  {
    name: 'Mill Street Strength',
    room: 'weights',
    at: landmarkStreets['Mill Street'],
    logo: 'exercise',
    gallery: null,
    description: english('A small lifting club with four platforms, run by its members.'),
    goodToKnow: english(
      'We are closed while the floor is relaid, and will be back as soon as it has set.',
    ),
    amenities: [],
    hours: week(open(7, 21), open(9, 15)),
    countsVisitors: false,
    temporarilyClosed: true,
    histogram: [0, 0, 0, 0, 0],
    products: [{ name: 'Open gym', plan: 'plan-stride', activities: ['powerlifting'] }],
  },
];
