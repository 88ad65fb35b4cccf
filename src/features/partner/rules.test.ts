/*
 * Tests the pure rules of the partner screens without rendering: contact links, peak hours, review
 * dates and the order of items on the ratings screen. Most cases sit on a boundary, so a changed
 * comparison shows up as one failing row.
 */
import { buildContactLinks } from './page/contact/contact-links';
import { getBoxLeftPosition, getLabelTranslationKey, hoursOf } from './page/peak-hours/chart-rules';
import { contentItemsOf, type RatedPartner, type RatingsState } from './ratings/content-items';
import { formatReviewDate } from './ratings/review-date';

describe('links into other apps', () => {
  const address = { text: 'Barnes & Co #4', url: 'https://maps.example/4' };
  const targets = { address, phone: { text: '+1 (202) 555-0112' } };
  const settings = { os: 'ios', wazeByPosition: true, wazeOnTheWeb: false } as const;

  // The & and # must be encoded as %26 and %23, or they would end the query early. The address's
  // own url passes unchanged, and the phone number is reduced to its digits.
  test('no sign in an address changes the link', () => {
    const location = { latitude: 0, longitude: 2 };
    expect(buildContactLinks({ ...targets, location }, settings)).toEqual({
      waze: 'waze://?q=Barnes%20%26%20Co%20%234',
      appleMaps: 'https://maps.apple.com/?q=Barnes%20%26%20Co%20%234',
      googleMaps: address.url,
      whatsapp: 'https://wa.me/12025550112',
    });
  });

  // The comma between the coordinates is encoded as %2C. On Android there is no Apple Maps link.
  test('a position takes the place of the address', () => {
    const location = { latitude: 1.5, longitude: -2 };
    expect(
      buildContactLinks(
        { ...targets, location },
        { ...settings, os: 'android', wazeOnTheWeb: true },
      ),
    ).toMatchObject({ waze: 'https://waze.com/ul?ll=1.5%2C-2', appleMaps: null });
  });
});

describe('busy hours', () => {
  // The limits are thirds of 90, and a value exactly on a limit belongs to the lower level: 60 is
  // medium and 30 is low.
  test.each([
    [61, 'high'],
    [60, 'medium'],
    [31, 'medium'],
    [30, 'low'],
  ])('%i of 90 is %s', (attendanceCount, level) => {
    const bars = [{ hour: 9, attendanceCount, formattedHour: '9h' }];
    expect(getLabelTranslationKey(bars, 90, 9)).toBe(`peak_hours.graph.${level}_attendance`);
  });

  // Both ends keep a distance of 20, since 390 - 120 - 20 = 250. toBeCloseTo compares to two
  // decimals, enough for 105.83.
  test.each([
    [5, 20],
    [12, 105.83],
    [22, 250],
  ])('the label of hour %i starts at %d', (hour, left) => {
    expect(getBoxLeftPosition(120, hour, 390)).toBeCloseTo(left);
  });

  // The input lists no hours at all, yet the entry at index 7 must exist with a count of 0.
  test('day 7 is Sunday, and hours without a count are empty', () => {
    const hours = hoursOf([{ dayOfWeek: 7, hours: [] }], 'sunday');
    expect(hours[7]).toEqual({ hour: 7, attendanceCount: 0, formattedHour: '7h' });
  });
});

// Now is 20 March, 10:00. The review of the 18th at 20:00 is 38 hours old, one full day but two
// midnights, hence "in_days 1". 18 February lies 30 days back and gives 4 weeks; the 17th lies 31
// back and gives the month. The times carry no zone, so they are read as local time.
test.each([
  ['2031-03-20T07:00', 'today'],
  ['2031-03-19T23:00', 'yesterday'],
  ['2031-03-18T20:00', 'in_days 1'],
  ['2031-03-13T10:00', 'in_weeks 1'],
  ['2031-02-18T10:00', 'in_weeks 4'],
  ['2031-02-17T10:00', 'Febrero de 2031'],
])('a review of %s is dated "%s"', (written, text) => {
  // Stands in for the translator: 'review_date.in_weeks' with a count of 4 becomes "in_weeks 4".
  const t = (key: string, options = {}) =>
    [key.replace('review_date.', ''), ...Object.values(options)].join(' ');
  expect(formatReviewDate(new Date(written), 'es', t, new Date('2031-03-20T10:00'))).toBe(text);
});

describe('the ratings screen', () => {
  const review = (id: string) =>
    ({ __typename: 'PartnerReview', id, createdAt: null, review: null, score: 5 }) as const;
  const summed: RatedPartner = {
    reviews: {
      __typename: 'PartnerReviews',
      reviewsSummary: { __typename: 'PartnerReviewsSummary', summary: 'Fine.' },
    },
  };
  // The state in which everything has loaded; each row below changes just the fields its name
  // speaks of.
  const settled: RatingsState = {
    partner: {},
    isRatingLoading: false,
    hasReviewsList: true,
    reviews: [review('a')],
    areReviewsLoading: false,
    haveReviewsFailed: false,
    hasMore: true,
    windowHeight: 800,
  };

  // The summary row stays when no reviews follow, but is dropped above a list if there is no
  // summary and none can come. Two reviews with the same id yield one row.
  test.each<[string, Partial<RatingsState>, string]>([
    ['reviews are off', { hasReviewsList: false }, 'details summary'],
    ['there are none', { reviews: [] }, 'details summary'],
    ['there is no summary', {}, 'details title review'],
    ['there is one', { partner: summed }, 'details summary title review'],
    ['it may still come', { isRatingLoading: true }, 'details summary title review'],
    ['pages overlap', { reviews: [review('a'), review('a')] }, 'details title review'],
    [
      'the first page loads',
      { reviews: undefined, areReviewsLoading: true },
      'details title placeholder placeholder',
    ],
  ])('when %s', (_, changes, kinds) => {
    const items = contentItemsOf({ ...settled, ...changes });
    expect(items.map(({ kind }) => kind).join(' ')).toBe(kinds);
  });
});
