/*
 * Checks the generated partners against the town, their timetables, opening hours and reviews. A
 * few partners are pinned to exact values by slug, and the tests for search and slots look up some
 * of the same ones. Checks over the full catalogue gather the offenders in a list and expect it to
 * be empty, so a failure prints the culprits. The partners are shared objects, so a case that
 * needs other holidays spreads a copy.
 */
import { wallTimeAt } from '../local-time';
import { metresApart } from '../town/geo';
import { layout, metresTo, RIVER_WIDTH, riverAt } from '../town/layout';
import { apps } from './apps';
import { neverCloses, openingAt } from './opening-hours';
import { allPartners, facilities, partnerOf, trainers } from './partners';
import { findSummary, reviewsOf, summaryOf } from './reviews';

/**
 * Returns the second and later occurrences, so an empty result means that all items differ: `[a,
 * b, a]` gives `[a]`.
 */
const doubled = <T>(items: T[]) => items.filter((item, place) => items.indexOf(item) !== place);

it.each([
  ['ironworks-gym', 40, 'Foundry Lane', 5, { minimumPlanId: 'plan-stride', entryCode: 'numeric' }],
  ['linden-yoga-loft', 120, 'Linden Row', 8, { minimumPlanId: 'plan-flow', entryCode: 'qr' }],
  ['harbour-baths', 200, 'Harbour Street', 3, { needsRegistration: true }],
  ['cadence-studio', 900, '', 4, { approvesBookings: true }],
  ['willow-house', 1500, 'Willow Crescent', 6, { minimumPlanId: 'plan-summit' }],
  ['mill-street-strength', 2000, 'Mill Street', 0, { temporarilyClosed: true, classes: [] }],
])('%s stands %d m from the centre', (slug, metres, street, photos, traits) => {
  const partner = partnerOf(slug);
  expect(metresApart(partner.spot, { x: 0, y: 0 })).toBeCloseTo(metres);
  expect(partner.address.street).toContain(street);
  expect(partner.photos).toHaveLength(photos);
  expect(partner).toMatchObject(traits);
});

it('has partners, trainers and apps that share no name, door, cover or id', () => {
  const all = allPartners();
  expect([facilities(), trainers(), apps()].map(({ length }) => length)).toEqual([120, 8, 14]);
  // Ids and slugs go into one list because `findPartner` looks both up in the same map. Only the
  // first photo, the cover, must be unique; later ones may repeat. Numeric class ids become
  // strings to be comparable with the rest.
  expect(
    doubled([
      ...all.flatMap(({ id, slug, address, phone }) => [id, slug, address.street, phone]),
      ...all.flatMap(({ photos }) => photos.slice(0, 1)),
      ...all.flatMap(({ products, classes }) => [...products, ...classes].map(({ id }) => `${id}`)),
      ...apps().flatMap(({ id, slug, logo }) => [id, slug, logo]),
    ]),
  ).toEqual([]);
});

it('places every partner at the street of its address, and none in the river', () => {
  const streets = layout().districts.flatMap((district) => district.streets);
  const misplaced = allPartners().filter(({ address, spot }) => {
    // The street in an address starts with a house number, which is cut off before the names are
    // compared.
    const street = streets.find(({ name }) => address.street.replace(/^\d+ /, '') === name);
    return (
      !street || metresTo(street, spot) > 20 || Math.abs(spot.y - riverAt(spot.x)) < RIVER_WIDTH
    );
  });
  expect(misplaced.map(({ slug }) => slug)).toEqual([]);
});

it('holds every class at least once a week, and only while its partner is open', () => {
  // A class must fit into a single span of opening hours, end included: 60 minutes from 1260 need
  // `closes` to be at least 1320. Holidays play no part here, as `hours` is read directly and not
  // through `hoursOn`.
  const wrong = allPartners().flatMap((partner) =>
    partner.classes.filter(
      ({ timetable, minutes }) =>
        timetable.flat().length === 0 ||
        timetable.some((starts, weekday) =>
          starts.some(
            (start) =>
              !partner.hours[weekday]?.some(
                ({ opens, closes }) => opens <= start && start + minutes <= closes,
              ),
          ),
        ),
    ),
  );
  expect(wrong.map(({ id, name }) => `${id} ${name}`)).toEqual([]);
});

it('says when a partner opens next, over holidays too', () => {
  // Reads the text as UTC with offset 0, so the wall time equals what is written: 05:59 becomes
  // minute 359.
  const at = (time: string) => wallTimeAt(Date.parse(`${time}Z`), 0);
  const baths = partnerOf('harbour-baths');

  expect(neverCloses(partnerOf('ironworks-gym'))).toBe(true);
  expect(openingAt(baths, at('2026-12-24T05:59'))).toMatchObject({ state: 'closed', inDays: 0 });
  expect(openingAt(baths, at('2026-12-24T06:00')).state).toBe('open');
  // The hours of the 24th are over by 22:00 and the 25th yields none, so the search goes on to the
  // 26th.
  expect(openingAt({ ...baths, holidays: ['12-25'] }, at('2026-12-24T22:00'))).toMatchObject({
    state: 'closed',
    day: '2026-12-26',
    hours: { opens: 7 * 60 },
  });
  expect(openingAt(partnerOf('mill-street-strength'), at('2026-12-24T12:00')).state).toBe(
    'temporarily-closed',
  );
});

it('has reviews that differ and are all counted in the histogram', () => {
  const ironworks = partnerOf('ironworks-gym');
  // The known count is only an upper limit. Reaching 45 also takes enough written opinions and
  // enough room in the histogram.
  expect(reviewsOf(ironworks)).toHaveLength(45);
  expect(findSummary(summaryOf(ironworks)?.id ?? '')?.text).toContain('free weights');
  expect(reviewsOf(partnerOf('harbour-baths'))).toHaveLength(40);
  expect(reviewsOf(partnerOf('mill-street-strength'))).toEqual([]);
  expect(summaryOf(partnerOf('mill-street-strength'))).toBeNull();

  for (const partner of allPartners()) {
    const reviews = reviewsOf(partner);
    expect(doubled(reviews.map(({ text }) => text))).toEqual([]);
    partner.histogram.forEach((count, index) => {
      // Index 0 counts the ratings with score 1. A count may exceed the reviews, since a rating
      // needn't have a text.
      expect(reviews.filter(({ score }) => score === index + 1).length).toBeLessThanOrEqual(count);
    });
  }
});
