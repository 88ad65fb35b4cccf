/*
 * Runs `searchTown` on the real catalogue at one fixed moment and compares names, order and
 * distances. The helpers fill in the setting, so a case states only its criteria. Many cases use a
 * small radius to keep the expected lists short, which ties them to the distances of the named
 * partners.
 */
import { HOUR } from '../local-time';
import { DEFAULT_CENTRE, positionOf } from '../town/geo';
import { partnerOf } from './partners';
import { type Search, searchTown } from './search';

/**
 * 09:10 on a Tuesday in Madrid, so the next classes on the half hour begin at 9.5.
 */
const now = Date.parse('2026-06-09T09:10:00+02:00');
const find = (search: Search, centre = DEFAULT_CENTRE) =>
  searchTown({ centre, now, timeZone: 'Europe/Madrid' }, search);
/**
 * Reads only the facilities, which is why a search for trainers alone gives an empty list below.
 */
const names = (search: Search, centre = DEFAULT_CENTRE) =>
  find(search, centre).facilities.map(({ partner }) => partner.name);
/**
 * They stand 40, 120 and 200 m from the centre, so a radius of 250 finds exactly these.
 */
const nearest = ['Ironworks Gym', 'Linden Yoga Loft', 'Harbour Baths'];

it.each<[string, Search, string[]]>([
  ['a radius', { radius: 250 }, nearest],
  ['a limit', { limit: 2 }, nearest.slice(0, 2)],
  ['a name without its accents', { text: 'LOYLY' }, ['Löyly House']],
  ['accents that the name lacks', { text: 'Írònworks' }, ['Ironworks Gym']],
  ['beginnings of words in any order', { text: 'box orourke' }, ['O’Rourke’s Boxing Club']],
  ['a word for an activity', { text: 'spinning', radius: 480 }, ['Broom Wagon']],
  ['a plan', { planId: 'plan-stride', radius: 250 }, ['Ironworks Gym']],
  ['any of some activities', { activities: ['Yoga', 'pool'], radius: 250 }, nearest.slice(1)],
  ['the hour', { openAt: now - 6 * HOUR }, ['Ironworks Gym']],
  ['exclusive partners', { exclusiveOnly: true, radius: 250 }, ['Linden Yoga Loft']],
  ['another kind', { kinds: ['trainer'] }, []],
  ['signs that are no words', { text: '.*' }, []],
])('honours %s', (_, search, expected) => {
  expect(names(search)).toEqual(expected);
});

it('measures from the place that is searched, nearest first', () => {
  // The spot is turned into a position and back by the search, so the distance is compared
  // approximately.
  const near = positionOf(partnerOf('willow-house').spot, DEFAULT_CENTRE);
  const metres = find({ near }).facilities.map((hit) => hit.metres);
  expect(names({ near })[0]).toBe('Willow House');
  expect(metres[0]).toBeCloseTo(0);
  // Sorts a copy, because `sort` works in place and would otherwise compare the array with itself.
  expect(metres).toEqual([...metres].sort((a, b) => a - b));
});

it('honours map bounds that the date line runs through', () => {
  const centre = { latitude: 0, longitude: 180 };
  // West is greater than east here, as the box crosses 180°. At the equator 0.0018° is about 200
  // m, just enough for the third partner.
  const bounds = { north: 0.0018, south: -0.0018, west: 179.9982, east: -179.9982 };
  expect(names({ bounds }, centre)).toEqual(nearest);
});

it('widens to other plans only when the member’s has nothing', () => {
  const sauna: Search = { activities: ['sauna'], radius: 100 };
  expect(find({ ...sauna, planId: 'plan-summit' }).widened).toBe(false);
  // Nothing within 100 m is included in this plan, so a second pass without a plan supplies the
  // result.
  expect(find({ ...sauna, planId: 'plan-peak' })).toMatchObject({
    widened: true,
    facilities: [{ partner: { slug: 'ironworks-gym' }, minimumPlanId: 'plan-summit' }],
  });
  // The second pass is empty too, and then `widened` stays false.
  expect(find({ text: 'zzz', planId: 'plan-peak' })).toMatchObject({
    widened: false,
    facilities: [],
  });
});

it('finds trainers, and apps wherever the member is', () => {
  const { trainers, apps } = find({ text: 'yoga' });
  expect(trainers.map(({ partner }) => partner.name)).toEqual(['Arjun Mehta']);
  expect(apps.map(({ name }) => name)).toEqual(['Matside']);
  // Place and radius don't filter apps, but the plan does: 5 of the 14 remain.
  const farAway = find({
    planId: 'plan-stride',
    near: { latitude: 0, longitude: 0 },
    radius: 5000,
  });
  expect(farAway.facilities).toEqual([]);
  expect(farAway.apps).toHaveLength(5);
});

it('finds classes by day, hours and kind, and none that have begun', () => {
  const classes = (search: Search) =>
    find({ radius: 250, ...search }).classes.map(
      ({ slot }) => `${slot.gymClass.name} ${slot.startMinutes / 60}`,
    );
  // `from` lies before `now`, and the search raises it to `now`, so classes of the early morning
  // stay out.
  const today = {
    from: Date.parse('2026-06-09T00:00+02:00'),
    until: Date.parse('2026-06-10T00:00+02:00'),
  };

  expect(classes({ text: 'vinyasa', classes: today })).toEqual(['Vinyasa Flow 18']);
  expect(classes({ classes: { ...today, virtual: true } })).toEqual(['Guided Meditation 13']);
  // 600 to 630 is 10:00 up to, but not including, 10:30.
  expect(classes({ classes: { ...today, hours: { opens: 600, closes: 630 } } })).toEqual([
    'Express Circuit 10',
    'Gentle Hatha 10',
  ]);
  // Partners come by distance and only then classes by time, so 10 may precede 9.5.
  expect(classes({ classes: { perPartner: 1 } })).toEqual([
    'Core and Mobility 9.5',
    'Gentle Hatha 10',
    'Aqua Fit 9.5',
  ]);
  // Classes are published for today and 15 more days, here up to 24 June.
  expect(classes({ classes: { from: Date.parse('2026-06-25T00:00+02:00') } })).toEqual([]);
  // `NaN` fails the comparison `from < until`, which leaves no days to search.
  expect(classes({ classes: { from: Number.NaN } })).toEqual([]);
});
