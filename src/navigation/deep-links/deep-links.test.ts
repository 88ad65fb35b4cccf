/*
 * Follows deep links through the registered routes and checks which screens and addresses come
 * out. Spies stand in for navigation, the browsers and the network, and record what they are asked
 * to open. follow clears these recordings, evaluates an address, moves the fake clock on and
 * returns what was opened. The store is shared, so a session lasts from one test to the next until
 * it is changed; tests that need a member sign in first.
 */
import { inAppBrowser } from '@/platform/in-app-browser';
import { links } from '@/platform/links';
import { openSession } from '@/session/testing';
import { loginSuccess, logoutUser } from '@/session/user';
import urlConfig, { currentConfig } from '@/shell/config';
import { NavigationService } from '@/shell/navigation-service';
import { store } from '@/store';
import { addRoutesToDeepLinking, evaluateUrl } from '.';
import { webRoot } from './home-links';

/**
 * Has the form of a UUID, which the badge and challenge handlers insist on.
 */
const id = '7d9f1f2e-0c55-4a6e-9a2b-3f1f6f0c9a11';
const { RAILS_URL, IDENTITY_URL, DEEPLINKS_KESTOVA_DOMAIN } = currentConfig;

/** A screen with its parameters, or the beginning of an outside address. */
type Result = [screen: string, params?: object] | string;

const login: Result = ['Webview', { isLogin: true }];
const explore: Result = ['Explore', { query: 'yoga', origin: 'deeplink' }];
/**
 * Takes the origin as an argument, because slot-detail passes deep_link where other handlers pass
 * deeplink.
 */
const slot = (origin: string): Result => ['ClassSlotDetails', { slotId: '5', origin }];

/** Every kind of link, with what it opens for a member and for somebody signed out. */
const everyLink: [link: string, member: Result | null, signedOut: Result | null][] = [
  ['app', ['AuthLoading'], ['AuthLoading']],
  ['apps/calm?share_id=3', ['AppPage', { slug: 'calm', shareId: '3' }], null],
  [`badge-details?id=${id}`, ['BadgeDetails', { badgeId: id }], null],
  ['badges-list', ['BadgesList'], null],
  [
    'attendance/booking?unique_attendance_identifier=9',
    ['ClassSlotDetails', { uniqueAttendanceIdentifier: '9', origin: 'deeplink' }],
    null,
  ],
  [
    'booking-paywall-checkout-feedback?slotId=5&status=success',
    ['BookingPaywallCheckoutFeedback', { slotId: '5', status: 'success' }],
    ['BookingPaywallCheckoutFeedback', { slotId: '5', status: 'success' }],
  ],
  [
    'booking-paywall-feedback?slotId=5',
    ['BookingPaywallFeedback', { slotId: '5' }],
    ['BookingPaywallFeedback', { slotId: '5' }],
  ],
  [`vantora/challenge?id=${id}`, ['ChallengePage', { challengeId: id, deeplink: true }], null],
  [
    `list-challenge-join-requests?id=${id}`,
    ['ChallengeJoinRequests', { challengeId: id, deeplink: true }],
    null,
  ],
  ['challenge-list-complete', ['ChallengeListComplete', { status: 'all' }], null],
  ['create-challenge', ['CreateChallenge', { deeplink: true }], null],
  [
    'declining-usage?partnerId=8&variant=a',
    ['Attendance', { pushDecliningUsage: { partnerId: '8', variant: 'a' } }],
    null,
  ],
  ['explore?query=yoga', explore, explore],
  [
    'explore-mkt?query=yoga%20flow&start_date=1',
    ['Explore', { query: 'yoga flow', origin: 'mkt', date: undefined }],
    ['Explore', { query: 'yoga flow', origin: 'mkt' }],
  ],
  [
    'home?initialRoute=Explore&flow=a',
    ['Mirel', { initialRoute: { screen: 'Explore', params: { flow: 'a' } } }],
    null,
  ],
  ['keycloak_authorizer?code=c', null, null],
  ['partner/12?origin=mail', ['PartnerPage', { partnerId: '12' }], null],
  ['partners/smart-fit?share_id=3', ['PartnerPage', { slug: 'smart-fit', shareId: '3' }], null],
  ['profile', ['Profile', { origin: 'deeplink' }], null],
  ['purchase', ['FindAPlan', { planId: '' }], ['FindAPlan', { planId: '' }]],
  ['ratings?partnerId=8', ['Attendance', { pushPartnerDetails: { partnerId: '8' } }], null],
  ['settings', ['Settings'], null],
  ['sign-up/link/?token=a', null, `${RAILS_URL}/sign-up/?token=a&origin=mobile_app`],
  [
    'sign-up/eligibility',
    null,
    ['Webview', { url: `${RAILS_URL}/sign-up/eligibility?origin=i2s_deeplink` }],
  ],
  [
    'sign-up/family-member?token=a',
    ['Webview', { url: `${RAILS_URL}/sign-up/family-member/?token=a&origin=mobile_app` }],
    ['Webview', { url: `${RAILS_URL}/sign-up/family-member/?token=a&origin=mobile_app` }],
  ],
  ['slot-detail?slotId=5&origin=x', slot('deep_link'), slot('deep_link')],
  ['mirel_sign_up_end', null, login],
  ['url-id-with-action-token?url-id=plan', IDENTITY_URL, IDENTITY_URL],
  [
    'redirect/?redirect_url=https://www.kestova.com/partners/1',
    ['Webview', { url: 'https://www.kestova.com/partners/1' }],
    ['Webview', { url: 'https://www.kestova.com/partners/1' }],
  ],
  ['wellness-page?slug=calm', ['AppPage', { slug: 'calm' }], ['AppPage', { slug: 'calm' }]],
  ['whats-next', ['Attendance', { pushWhatsNext: { entryType: 'PUSH' } }], null],
];

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
/**
 * Says that the app stands, so links needn't wait for it. The last test turns this off for a
 * while.
 */
const hasRoute = jest.spyOn(NavigationService, 'hasRoute').mockReturnValue(true);
// Makes the open function of in-app-browser.ts hand its address to links.open, where the next spy
// records it.
jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(false);
/**
 * Waits for an address given as a promise, so that the work behind it is done and its failure
 * rejects this call too.
 */
const openOutside = jest.spyOn(links, 'open').mockImplementation(async (url) => void (await url));
/**
 * Requests fail at once but are still recorded, so a link that asks a server shows the address it
 * asked.
 */
const send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));

/**
 * Lists navigations first, then outside addresses, then requests, whatever order they happened in.
 * Addresses given as promises are left out, as they have no text to compare.
 */
const opened = () => [
  ...navigate.mock.calls.map(([{ name, params }]) => [name, params]),
  ...openOutside.mock.calls.map(([url]) => url).filter((url) => typeof url === 'string'),
  ...send.mock.calls.map(([request]) =>
    request instanceof Request ? request.url : String(request),
  ),
];

/**
 * The recordings are cleared first, so that the result belongs to this link. Moving the fake clock
 * on by 2.5 seconds lets timers and promises that the link has started run.
 */
async function follow(address: string) {
  navigate.mockClear();
  openOutside.mockClear();
  send.mockClear();
  evaluateUrl(address);
  await jest.advanceTimersByTimeAsync(2500);
  return opened();
}

/**
 * The handlers with forPlatformUsers ask for a member, which isMirel makes of this user.
 */
function signIn() {
  openSession();
  store.dispatch(loginSuccess({ isMirel: true, unique_token: 'u1' }));
}

/**
 * A text has to occur somewhere in the opened address. A screen has to match by name and carry at
 * least the given parameters, so an entry without parameters accepts any.
 */
function expected(result: Result) {
  if (typeof result === 'string') return expect.stringContaining(result);
  const [screen, params = {}] = result;
  return [screen, expect.objectContaining(params)];
}

// The fake clock must be in place before a link sets a timer.
beforeAll(() => {
  jest.useFakeTimers();
  addRoutesToDeepLinking();
});

// Follows one address twice, first as a member and then after signing out, to check both columns
// of the table.
test.each(everyLink)('%s opens what it names', async (link, forMember, forSignedOut) => {
  const address = urlConfig.deepLinkPrefix + link;
  signIn();
  const asMember = await follow(address);
  store.dispatch(logoutUser());
  const signedOut = await follow(address);

  // Looks at the first result, so a request made besides a navigation doesn't matter. For null the
  // list has to be empty.
  expect(asMember.slice(0, 1)).toEqual(forMember ? [expected(forMember)] : []);
  expect(signedOut.slice(0, 1)).toEqual(forSignedOut ? [expected(forSignedOut)] : []);
});

// Nobody signs in here, as the table above ends signed out. The same callback leads to the login
// the second time but not the first, because the sign-up link was followed in between.
test('a login that a sign-up outside the app offers leads to the login of the app', async () => {
  const callback = 'vantora://keycloak_authorizer?code=offered';
  expect(await follow(callback)).not.toContainEqual(expected(login));
  await follow(`${urlConfig.deepLinkPrefix}sign-up/link/?token=a`);
  expect(await follow(callback)).toContainEqual(expected(login));
});

const home: Result = ['Home', {}];
/**
 * Malformed, foreign and look-alike addresses; null stands for nothing opened. The id abc is no
 * UUID, and the status done is refused. The text 100% can't be decoded and is kept as it is. The
 * short link loses lang and gains kestovaLink on its way to the challenge.
 */
const oddLinks: [address: string, member: Result | null][] = [
  ['vantora://', null],
  ['https://elsewhere.example/settings', null],
  ['vantora://challenge?id=abc', null],
  ['vantora://booking-paywall-checkout-feedback?slotId=1&status=done', null],
  ['vantora://explore-mkt?query=100%&origin=x', ['Explore', { query: '100%', origin: 'x' }]],
  [
    `https://${DEEPLINKS_KESTOVA_DOMAIN}/view/challenge?id=${id}&lang=en`,
    ['ChallengePage', { challengeId: id, kestovaLink: true }],
  ],
  ['vantora://redirect/', home],
  ['vantora://redirect/?redirect_url=https://[', home],
  ['vantora://redirect/?redirect_url=https://www.kestova.com.evil.example/', home],
  ['vantora://redirect/?redirect_url=https://notkestova.com/', home],
  ['vantora://redirect/?redirect_url=https%3A%2F%2Fwww.kestova.com', home],
];

test.each(oddLinks)('%s is read with care', async (address, result) => {
  signIn();
  // Compares the whole list, so a second navigation or a stray request would fail the test.
  expect(await follow(address)).toEqual(result ? [expected(result)] : []);
});

test('a marketing link takes its first twenty parameters to the plans', async () => {
  const names = Array.from({ length: 25 }, (_, index) => `p${index + 1}`);
  const query = names.map((name) => `${name}=x`).join('&');
  await follow(`vantora://purchase?origin=mkt&campaign=c&${query}`);
  // Without a navigation there are no keys, and the comparison below fails.
  const [request] = navigate.mock.lastCall ?? [];
  const marketing = ['campaign', 'mkt_origin', 'media_source', 'af_channel'];
  // The order counts. planId comes first although the link has none, p1 to p20 follow, p21 to p25
  // are cut off, and the four marketing keys come on top of the twenty, even those the link
  // doesn't carry.
  expect(Object.keys(request?.params ?? {})).toEqual([
    'planId',
    ...names.slice(0, 20),
    ...marketing,
  ]);
});

test('the web root opens the home where its domain ends in m', () => {
  for (const path of ['m/', 'm/x/', 'e/']) {
    navigate.mockClear();
    // The handler is called without the router. The path m/x/ fits the pattern too, which just
    // asks for a slash at the end, so it shows that visit checks the path itself.
    const match = webRoot.path.exec(path);
    if (match) webRoot.callback({ scheme: 'https://www.kestova.com', path, match });
    expect(opened()).toEqual(path === 'm/' ? [['Home', {}]] : []);
  }
});

test('a link waits ten seconds for the app to stand, and no longer', async () => {
  signIn();
  // The milliseconds until the app stands, and whether the link is still followed then.
  for (const [readyAfter, isOpened] of [
    [3500, true],
    [10_500, false],
  ] as const) {
    hasRoute.mockReturnValue(false);
    expect(await follow('vantora://settings')).toEqual([]);
    // follow has used up 2500 ms already: of 3500 there are 1000 left to wait, of 10 500 there are
    // 8000.
    await jest.advanceTimersByTimeAsync(readyAfter - 2500);
    hasRoute.mockReturnValue(true);
    // Gives a waiting link one more second to notice the app. The first link has opened by 4.5
    // seconds; the second is still unopened at 11.5.
    await jest.advanceTimersByTimeAsync(1000);
    expect(opened()).toEqual(isOpened ? [['Settings', {}]] : []);
  }
});
