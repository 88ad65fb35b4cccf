/*
 * Tests the explore page from outside, with queries to a running backend. The tests check which
 * widgets appear and in what order, how filters narrow the partners, what an empty search falls
 * back to, and how an activation link works. They share one backend, whose clock is set once
 * before the first test. The last test adds an activation to that shared world, so a test placed
 * after it would find it there.
 */
import { startBackend } from '../../testing';
import { partnerOf } from '../../world/catalogue/partners';
import { DEFAULT_CENTRE } from '../../world/town/geo';

/**
 * The defaults let a test name just the variables it is about. Items of a type without a fragment
 * here come back with their __typename alone.
 */
const SEARCH = `query($filters: [InputFilterV2!]! = [], $searchQuery: String, $entityType: EntityType,
  $origin: ExploreRequestOrigin! = LIST, $radius: Int, $searchLocation: [Float!], $visibleMapBounds: [String],
  $metadata: ExploreInputMetadata, $lastVisitedPartnerID: String) {
  exploreWidgetsV2(filters: $filters, searchQuery: $searchQuery, entityType: $entityType, origin: $origin,
    radius: $radius, searchLocation: $searchLocation, visibleMapBounds: $visibleMapBounds, metadata: $metadata,
    lastVisitedPartnerID: $lastVisitedPartnerID) {
    widgets { id component metadata { attempt } widgetItems { __typename
      ... on ExploreWidgetFacilityV2 { name distance productPlans }
      ... on ExploreWidgetSimilarPartners { name photo }
      ... on ExploreWidgetClusterV2 { imageUrl }
      ... on ExploreWidgetStoryV2 { content { url } } } } } }`;

/**
 * The optional fields depend on the type of the item, as each fragment of the query asks for
 * different ones.
 */
interface Widget {
  id: string;
  component: string;
  metadata: { attempt: string };
  widgetItems: {
    __typename: string;
    name?: string;
    distance?: number;
    productPlans?: string[];
    photo?: string;
    imageUrl?: string;
    content?: { url: string }[];
  }[];
}

/**
 * Set in beforeAll, so it can be used inside tests and hooks but not while the module loads.
 */
let backend: Awaited<ReturnType<typeof startBackend>>;

beforeAll(async () => {
  backend = await startBackend();
  // A Wednesday before most partners open.
  const offsetMinutes = Math.round((Date.parse('2031-03-12T06:15:00Z') - Date.now()) / 60_000);
  // Has to happen before the searches, because a filter such as "open_now" depends on the time.
  await backend.send('PATCH', '/control/clock', { offsetMinutes });
});
afterAll(() => backend.close());

/**
 * The round trip through JSON leaves plain objects without undefined fields, which keeps the
 * comparisons to the data itself.
 */
const ask = async (document: string, variables?: object) =>
  JSON.parse(JSON.stringify(await backend.ask('sub', document, variables)));

/**
 * Fails on any error in the answer. A test that expects an error has to use ask instead.
 */
async function search(variables: object): Promise<Widget[]> {
  const { data, errors } = await ask(SEARCH, variables);
  expect(errors).toBeUndefined();
  return data.exploreWidgetsV2.widgets;
}

const plan = (name: string) => ({ key: 'plans', value: `plan-${name}` });
/**
 * Looks at the first widget alone and keeps its partners. An empty page gives an empty list.
 */
const partnersIn = ([list]: Widget[]) =>
  list?.widgetItems.filter(({ __typename }) => __typename === 'ExploreWidgetFacilityV2') ?? [];
const linden = partnerOf('linden-yoga-loft');
const { latitude, longitude } = DEFAULT_CENTRE;

test('the pages use all seventeen widgets', async () => {
  // The start page and six others: four for the entity types and two for texts.
  const start = await search({ filters: [plan('peak')], lastVisitedPartnerID: linden.id });
  const others = await Promise.all(
    [
      ...['facility', 'slot', 'pt', 'app'].map((entityType) => ({ entityType })),
      { searchQuery: 'yoga' },
      { searchQuery: 'coach', entityType: 'pt' },
    ].map(search),
  );
  const components = [start, ...others].flat().map(({ component }) => component);
  // The set removes repeats, so this counts different components over all seven pages. A widget
  // that is added or no longer reached changes the number.
  expect(new Set(components).size).toBe(17);
});

test.each(['linden-yoga-loft', 'willow-house', 'harbour-baths'])(
  'after a look at %s the start page shows no cover twice',
  async (slug) => {
    // The item types keep their pictures in different fields, and a story has a list of them. An
    // item without a picture gives an empty list, which flatMap drops.
    const covers = (await search({ lastVisitedPartnerID: partnerOf(slug).id }))
      .flatMap(({ widgetItems }) => widgetItems)
      .flatMap(
        ({ photo, imageUrl, content = [] }) => photo ?? imageUrl ?? content.map(({ url }) => url),
      )
      .filter((url) => url.includes('/covers/'));
    // Without a minimum, a page with no covers at all would pass the check for duplicates.
    expect(covers.length).toBeGreaterThan(6);
    expect(new Set(covers).size).toBe(covers.length);
  },
);

test('a story that has been seen three times moves down to the trainers', async () => {
  const idsAfter = async (storyWidgetImpressions: number) =>
    (await search({ metadata: { storyWidgetImpressions } })).map(({ id }) => id);
  // Two and three impressions lie on either side of the limit. At three the story isn't last but
  // second to last, just ahead of the private sessions.
  expect((await idsAfter(2))[0]).toBe('STORY');
  expect((await idsAfter(3))[0]).toBe('PLACE_COLLECTIONS');
  expect((await idsAfter(3)).slice(-2)).toEqual(['STORY', 'PRIVATE_SESSIONS']);
});

// The bounds are four strings, the north-west corner and then the south-east one. Here they form a
// box of 0.01 degrees on each side, with the town's centre at its south-west corner.
test.each([
  ['a plan', { filters: [plan('stride')] }],
  ['an activity', { filters: [{ key: 'activities', value: ['Swimming'] }] }],
  ['being open', { filters: [{ key: 'open_now', value: true }] }],
  ['being exclusive', { filters: [{ key: 'contractual', value: true }] }],
  ['a text', { searchQuery: 'boxing' }],
  ['a radius', { radius: 800 }],
  [
    'the area of the map',
    { visibleMapBounds: [latitude + 0.01, longitude, latitude, longitude + 0.01].map(String) },
  ],
])('%s narrows the partners on the map, nearest first', async (_, variables) => {
  // The unfiltered map is the baseline, so each case has to find some partners but fewer than
  // this.
  const all = partnersIn(await search({ origin: 'MAP' }));
  const distances = partnersIn(await search({ origin: 'MAP', ...variables })).map(
    ({ distance = 0 }) => distance,
  );
  expect(distances.length).toBeGreaterThan(0);
  expect(distances.length).toBeLessThan(all.length);
  // Sorts a copy, because sort works in place and the list would otherwise be compared with
  // itself.
  expect(distances).toEqual([...distances].sort((a, b) => a - b));
});

test('a search without results is widened to other plans, then to similar activities', async () => {
  // Willow House comes with the plan "summit", so the filter for "stride" excludes it. The search
  // finds it by looking in the other plans and says so in the attempt.
  const other = await search({ searchQuery: 'Willow House', filters: [plan('stride')] });
  expect(other).toMatchObject([{ metadata: { attempt: 'AVAILABLE_IN_OTHER_PLANS' } }]);
  expect(partnersIn(other)).toMatchObject([
    { name: 'Willow House', productPlans: ['plan-summit'] },
  ]);

  const akin = await search({ searchQuery: 'therapy', entityType: 'slot' });
  expect(akin).toMatchObject([{ metadata: { attempt: 'RECOMMENDED_RESULTS' } }]);

  // If widening finds nothing either, the page is an empty list and not an error. That holds for a
  // word that matches nothing and for a position without partners around it.
  expect(await search({ searchQuery: 'zzz' })).toEqual([]);
  expect(await search({ entityType: 'facility', searchLocation: [10, 10] })).toEqual([]);
});

test('closed suggestions are not sent again, and invalid map bounds are refused', async () => {
  // With the timeout reported, the page begins directly with the partners.
  const [first] = await search({ searchQuery: 'yoga', metadata: { querySuggestionTimeout: true } });
  expect(first?.id).toBe('FACILITY');
  // One bound isn't a number. This calls ask, since search would fail on the expected error.
  expect(await ask(SEARCH, { visibleMapBounds: ['1', 'x', '0', '2'] })).toHaveProperty('errors');
});

test("a story's link activates its app when it is opened, not when it is fetched", async () => {
  // Reads the count from the backend's world anew each time, so it shows the effect of the
  // requests in between.
  const activations = async () => (await backend.world()).activations.length;
  const before = await activations();
  const { data } = await ask('{ appActivationLink(activationKey: "activate-wayfoot") { url } }');
  // One extra character makes the link invalid. The count below is compared after this request, so
  // it covers both the query for the link and the refused attempt.
  expect((await fetch(`${data.appActivationLink.url}x`)).status).toBe(400);
  expect(await activations()).toBe(before);
  // Opening the unchanged link is what activates the app, and it adds exactly one activation.
  expect((await fetch(data.appActivationLink.url)).status).toBe(200);
  expect(await activations()).toBe(before + 1);
});
